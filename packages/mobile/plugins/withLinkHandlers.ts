import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';
import { insertAfter } from './insertAfter.ts';

/** The plugin of react-native-appsflyer searches for exactly this code. */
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
/** The end of the last method, right before the end of the class. */
const LAST_METHOD = /^ {2}}\n(?=}$)/m;

/**
 * Adds the link methods to the app delegate, because react-native-appsflyer inserts its calls there. Must be
 * listed after that package: the last plugin in the list changes the file first.
 */
const withLinkHandlers: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    delegate.modResults.contents = insertAfter(delegate.modResults.contents, LAST_METHOD, HANDLERS, MARK);
    return delegate;
  });

export default withLinkHandlers;
