import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

const START = 'FirebaseApp.configure()';
const LAUNCH = /didFinishLaunchingWithOptions[^{]*\{\n/;

/** Firebase's own plugin does not find its place in the app delegate that Expo writes. */
const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const { contents } = delegate.modResults;
    if (contents.includes(START)) return delegate;
    if (!LAUNCH.test(contents)) throw new Error('Firebase has no place to start in the app delegate');
    delegate.modResults.contents = contents.replace(LAUNCH, (launch) => `${launch}    ${START}\n`);
    return delegate;
  });

export default withFirebaseStart;
