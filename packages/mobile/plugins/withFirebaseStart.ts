import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';
import { insertAfter } from './insertAfter.ts';

const LAUNCH = /didFinishLaunchingWithOptions[^{]*\{\n/;
const START = '    FirebaseApp.configure()\n';

/** Starts Firebase at launch. Firebase's own plugin does not recognise the app delegate that Expo generates. */
const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    delegate.modResults.contents = insertAfter(delegate.modResults.contents, LAUNCH, START);
    return delegate;
  });

export default withFirebaseStart;
