import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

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
const END_OF_DELEGATE = /^}\n/m;

/**
 * Expo's app delegate has no methods for links, where react-native-appsflyer adds its calls. Listed after that
 * package: the plugin listed last changes the file first.
 */
const withLinkHandlers: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const { contents } = delegate.modResults;
    if (contents.includes('continue userActivity: NSUserActivity')) return delegate;
    if (!END_OF_DELEGATE.test(contents)) throw new Error('The app delegate has no place for link handlers');
    delegate.modResults.contents = contents.replace(END_OF_DELEGATE, (end) => `${HANDLERS}${end}`);
    return delegate;
  });

export default withLinkHandlers;
