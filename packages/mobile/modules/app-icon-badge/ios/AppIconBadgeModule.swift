import ExpoModulesCore
import UserNotifications

public class AppIconBadgeModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AppIconBadge")

    // iOS returns an error if the customer has not allowed notifications: ignore it.
    Function("setCount") { (count: Int) in
      UNUserNotificationCenter.current().setBadgeCount(count, withCompletionHandler: nil)
    }
  }
}
