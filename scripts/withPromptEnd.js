const { withMainActivity } = require('expo/config-plugins');

const start = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const endAtOnce = `  /** By itself it would end only once its successor has begun, and take along what opens the camera and the photos there. */
  override fun onDestroy() {
    super.onDestroy()
    reactDelegate?.onHostDestroy()
  }

`;

/** Where the size of texts or the language changes, Android has another activity draw the app, in the same process. */
module.exports = (config) =>
  withMainActivity(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(endAtOnce)) return file;
    if (!contents.includes(start)) throw new Error('The activity begins otherwise now.');
    file.modResults.contents = contents.replace(start, endAtOnce + start);
    return file;
  });
