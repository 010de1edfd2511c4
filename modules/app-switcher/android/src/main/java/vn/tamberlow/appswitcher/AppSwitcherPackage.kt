package vn.tamberlow.appswitcher

import android.app.Activity
import android.content.Context
import android.os.Build.VERSION.SDK_INT
import android.os.Build.VERSION_CODES.TIRAMISU
import android.os.Bundle
import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** Keeps balances out of the picture that Android's app switcher shows. Screenshots stay possible. */
private object PictureHider : ReactActivityLifecycleListener {
  override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
    if (SDK_INT >= TIRAMISU) activity.setRecentsScreenshotEnabled(false)
  }

  // Android before 13 takes the picture when the app has paused, and leaves out what is secure then.
  override fun onPause(activity: Activity) {
    if (SDK_INT < TIRAMISU) activity.window.addFlags(FLAG_SECURE)
  }

  override fun onResume(activity: Activity) {
    if (SDK_INT < TIRAMISU) activity.window.clearFlags(FLAG_SECURE)
  }
}

class AppSwitcherPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context?): List<ReactActivityLifecycleListener> =
    listOf(PictureHider)
}
