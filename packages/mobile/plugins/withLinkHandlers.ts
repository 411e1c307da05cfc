import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';
import { insertAfter } from './insertAfter.ts';

/** Written exactly as the plugin of react-native-appsflyer looks for them. */
const HANDLERS = `
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    return super.application(app, open: url, options: options)
  }

  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }
`;
const MARK = 'continue userActivity: NSUserActivity';
/** The end of the last method, followed by that of the class. */
const LAST_METHOD = /^ {2}}\n(?=}$)/m;

/**
 * Expo's app delegate has no methods for links, where react-native-appsflyer adds its calls. Listed after that
 * package: the plugin listed last changes the file first.
 */
const withLinkHandlers: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    delegate.modResults.contents = insertAfter(delegate.modResults.contents, LAST_METHOD, HANDLERS, MARK);
    return delegate;
  });

export default withLinkHandlers;
