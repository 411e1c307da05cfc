import ExpoModulesCore
import UserNotifications

public class AppIconBadgeModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AppIconBadge")

    // Without the permission for notifications the system shows no number, which is no fault of ours.
    Function("setCount") { (count: Int) in
      UNUserNotificationCenter.current().setBadgeCount(count, withCompletionHandler: nil)
    }
  }
}
