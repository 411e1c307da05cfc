import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';
import { insertAfter } from './insertAfter.ts';

const IMPORTS = /import android\.os\.Bundle\n/;
const INTENT = 'import android.content.Intent\n';

const CLASS_START = /class MainActivity : ReactActivity\(\) \{\n/;
const ON_NEW_INTENT = `  override fun onNewIntent(intent: Intent) {
    // React Native drops a link that arrives while it starts, but reads the activity's intent afterwards.
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

const ON_CREATE = /override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/;
const FORGET_OLD_LINK = `    // Android keeps the intent that first started the app, and uses it again when it restores the app.
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null

`;

/**
 * Stops an old link from opening again when the customer returns to the app from the recent apps. A link that is tapped
 * again still opens: it arrives as a new intent.
 */
const withLinksFollowedOnce: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    const insertions: [place: RegExp, text: string][] = [
      [IMPORTS, INTENT],
      [CLASS_START, ON_NEW_INTENT],
      [ON_CREATE, FORGET_OLD_LINK],
    ];
    for (const [place, text] of insertions)
      activity.modResults.contents = insertAfter(activity.modResults.contents, place, text);
    return activity;
  });

export default withLinksFollowedOnce;
