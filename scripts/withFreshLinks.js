const { withMainActivity } = require('expo/config-plugins');

const start = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const takeNewLink = `  /** A link may come before there is a JavaScript to hear of it. That will ask what the activity was started with. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;
const forgetOldLink = `    // Where Android has ended the app meanwhile, it starts it with the same link again, be that a week old.
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)
`;

/** Opens each link once. */
module.exports = (config) =>
  withMainActivity(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(takeNewLink)) return file;
    if (!contents.includes(start)) throw new Error('The activity begins otherwise now.');
    file.modResults.contents = contents
      .replace(start, takeNewLink + start + forgetOldLink)
      .replace('\nimport ', '\nimport android.content.Intent\nimport ');
    return file;
  });
