import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

/** Set in the Podfile itself, because the SDK reads it while CocoaPods resolves the pods. */
const SWITCH = "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n";
/** The push extension depends on the whole SDK, which would add the location module again. */
const WHOLE_SDK = "pod 'OneSignalXCFramework',";
const WITHOUT_LOCATION = "pod 'OneSignalXCFramework/OneSignal',";

/** Removes the push SDK's location module, because the App Store would ask why the app needs the location. */
const withoutPushLocation: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    const { contents } = podfile.modResults;
    if (contents.includes(SWITCH)) return podfile;
    if (!contents.includes(WHOLE_SDK)) throw new Error('The Podfile has no push extension');
    podfile.modResults.contents = SWITCH + contents.replace(WHOLE_SDK, WITHOUT_LOCATION);
    return podfile;
  });

export default withoutPushLocation;
