import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

/** Read while the pods are chosen, so it must be set by the Podfile itself. */
const SWITCH = "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n";
/** In the push extension's target. It would bring back what the switch leaves out of the app. */
const WHOLE_SDK = "pod 'OneSignalXCFramework',";
const WITHOUT_LOCATION = "pod 'OneSignalXCFramework/OneSignal',";

/** With the push SDK's location module, the App Store asks why the app needs the customer's location. */
const withoutPushLocation: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    const { contents } = podfile.modResults;
    if (contents.includes(SWITCH)) return podfile;
    if (!contents.includes(WHOLE_SDK)) throw new Error('The Podfile has no push extension');
    podfile.modResults.contents = SWITCH + contents.replace(WHOLE_SDK, WITHOUT_LOCATION);
    return podfile;
  });

export default withoutPushLocation;
