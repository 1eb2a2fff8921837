const { withMainActivity } = require('expo/config-plugins');

const start = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const endAtOnce = `  /** By itself it would end only once its successor has begun, and take along what opens the camera and the photos there. */
  override fun onDestroy() {
    super.onDestroy()
    reactDelegate?.onHostDestroy()
  }

`;

/**
 * When the text size or the language changes, Android replaces the activity in the same process. The old activity
 * must end first.
 */
module.exports = (config) =>
  withMainActivity(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(endAtOnce)) return file;
    if (!contents.includes(start)) throw new Error('MainActivity has changed: "onCreate" is missing.');
    file.modResults.contents = contents.replace(start, endAtOnce + start);
    return file;
    /*
     * By default, this runs only after the next activity has started, and then also removes that activity's launchers
     * for the camera and the photos.
     */
  });
