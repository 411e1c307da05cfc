import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';
import { insertAfter } from './insertAfter.ts';

const LAUNCH = /didFinishLaunchingWithOptions[^{]*\{\n/;
const START = '    FirebaseApp.configure()\n';

/** Firebase's own plugin does not find its place in the app delegate that Expo writes. */
const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    delegate.modResults.contents = insertAfter(delegate.modResults.contents, LAUNCH, START);
    return delegate;
  });

export default withFirebaseStart;
