package vn.tamberlow.mailinbox

import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Opens the inbox of the phone's mail app; a link would only open a new letter. */
class MailInboxModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("MailInbox")

    AsyncFunction("open") {
      val intent = Intent.makeMainSelectorActivity(Intent.ACTION_MAIN, Intent.CATEGORY_APP_EMAIL)
      appContext.throwingActivity.startActivity(intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
    }
  }
}
