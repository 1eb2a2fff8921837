const { withMainActivity } = require('expo/config-plugins');

const start = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const takeNewLink = `  /** A link may come before there is a JavaScript to hear of it. That will ask what the activity was started with. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;
const forgetOldLink = `    // If Android ended the app, it restarts it with the same intent, even a week later. The old link must not open again.
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)
`;

/** Opens each link exactly once. */
module.exports = (config) =>
  withMainActivity(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(takeNewLink)) return file;
    if (!contents.includes(start)) throw new Error('MainActivity has changed: "onCreate" is missing.');
    file.modResults.contents = contents
      .replace(start, takeNewLink + start + forgetOldLink)
      .replace('\nimport ', '\nimport android.content.Intent\nimport ');
    return file;
    /*
     * A link may arrive before the JavaScript code listens for links. That code later reads the link from the
     * activity's intent.
     */
  });
