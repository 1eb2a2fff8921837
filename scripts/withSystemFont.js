const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
// The fonts in app.json add the import for this.
const addFont = 'ReactFontManager.getInstance().addCustomFont("System", android.graphics.Typeface.DEFAULT)\n';

/**
 * Without this, Android draws the system font only in regular and bold, and the weights 500 and 600 look like 400.
 */
module.exports = (config) =>
  withMainApplication(config, (file) => {
    const { contents } = file.modResults;
    if (!contents.includes(addFont))
      file.modResults.contents = contents.replace(start, `${start}    ${addFont}`);
    return file;
  });
