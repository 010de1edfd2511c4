package vn.tamberlow.sharesheet

import android.app.PendingIntent
import android.content.BroadcastReceiver
import android.content.ClipData
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.os.Handler
import android.os.Looper
import androidx.core.content.ContextCompat
import androidx.core.content.FileProvider
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

private const val CHOSEN = "vn.tamberlow.sharesheet.CHOSEN"

/** Whoever was chosen may have been told of only just before the app is back, in ms. */
private const val TOLD_WITHIN = 500L

/**
 * Android's share sheet for a text and a file together; the toolkit's own only takes a text. It answers whether the customer
 * has chosen somebody: who comes back without that has closed the sheet.
 */
class ShareSheetModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  /** Of the sheet that is open; touched on the main thread alone. */
  private var pending: Promise? = null

  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) = answer(true)
  }

  private fun answer(isShared: Boolean) {
    val promise = pending ?: return
    pending = null
    promise.resolve(isShared)
  }

  override fun definition() = ModuleDefinition {
    Name("ShareSheet")

    OnCreate {
      // Only this app sends it.
      val filter = IntentFilter(CHOSEN)
      ContextCompat.registerReceiver(context, receiver, filter, ContextCompat.RECEIVER_NOT_EXPORTED)
    }

    OnDestroy {
      appContext.reactContext?.unregisterReceiver(receiver)
    }

    OnActivityEntersForeground {
      val promise = pending
      if (promise != null) {
        Handler(Looper.getMainLooper()).postDelayed({ if (pending === promise) answer(false) }, TOLD_WITHIN)
      }
    }

    AsyncFunction("share") { title: String, message: String, path: String, type: String, promise: Promise ->
      // The files that may be shared are those of expo-sharing's provider.
      val file = FileProvider.getUriForFile(context, "${context.packageName}.SharingFileProvider", File(path))
      val intent = Intent(Intent.ACTION_SEND).apply {
        setTypeAndNormalize(type)
        putExtra(Intent.EXTRA_TEXT, message)
        putExtra(Intent.EXTRA_STREAM, file)
        clipData = ClipData.newRawUri(null, file)
        addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      }
      val chosen = PendingIntent.getBroadcast(
        context,
        0,
        Intent(CHOSEN).setPackage(context.packageName),
        PendingIntent.FLAG_UPDATE_CURRENT or PendingIntent.FLAG_IMMUTABLE
      )
      appContext.throwingActivity.startActivity(Intent.createChooser(intent, title, chosen.intentSender))
      answer(false)
      pending = promise
    }.runOnQueue(Queues.MAIN)
  }
}
