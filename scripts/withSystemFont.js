const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
// The fonts of app.json bring the import.
const addFont = 'ReactFontManager.getInstance().addCustomFont("System", android.graphics.Typeface.DEFAULT)\n';

/** Of a face that it doesn't know by name, Android draws only regular and bold: "500" and "600" would look like "400". */
module.exports = (config) =>
  withMainApplication(config, (file) => {
    const { contents } = file.modResults;
    if (!contents.includes(addFont))
      file.modResults.contents = contents.replace(start, `${start}    ${addFont}`);
    return file;
  });
