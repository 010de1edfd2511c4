package vn.tamberlow.smscode

import android.app.Activity
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import androidx.core.content.ContextCompat
import androidx.core.content.IntentCompat
import com.google.android.gms.auth.api.phone.SmsRetriever
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val CONSENT_CODE = 4160
private const val ON_MESSAGE = "onMessage"

/** While somebody listens, hands over an SMS with a code once the customer has allowed it in Android's own dialog. */
class SmsCodeModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      // There is no request to show when the wait has timed out.
      val request = IntentCompat.getParcelableExtra(intent, SmsRetriever.EXTRA_CONSENT_INTENT, Intent::class.java)
      if (request != null) appContext.currentActivity?.startActivityForResult(request, CONSENT_CODE)
    }
  }

  override fun definition() = ModuleDefinition {
    Name("SmsCode")

    Events(ON_MESSAGE)

    OnStartObserving(ON_MESSAGE) {
      ContextCompat.registerReceiver(
        context,
        receiver,
        IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
        // Only the phone's own service may send it.
        SmsRetriever.SEND_PERMISSION,
        null,
        ContextCompat.RECEIVER_EXPORTED
      )
      SmsRetriever.getClient(context).startSmsUserConsent(null)
    }

    OnStopObserving(ON_MESSAGE) {
      context.unregisterReceiver(receiver)
    }

    OnActivityResult { _, (requestCode, resultCode, data) ->
      if (requestCode != CONSENT_CODE || resultCode != Activity.RESULT_OK) {
        return@OnActivityResult
      }
      sendEvent(ON_MESSAGE, mapOf("text" to data?.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)))
    }
  }
}
