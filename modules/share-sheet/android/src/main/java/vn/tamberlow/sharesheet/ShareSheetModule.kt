package vn.tamberlow.sharesheet

import android.content.ClipData
import android.content.Context
import android.content.Intent
import androidx.core.content.FileProvider
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

/** Android's share sheet for a text and a file together; the toolkit's own only takes a text. */
class ShareSheetModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("ShareSheet")

    AsyncFunction("share") { title: String, message: String, path: String, type: String ->
      // The files that may be shared are those of expo-sharing's provider.
      val file = FileProvider.getUriForFile(context, "${context.packageName}.SharingFileProvider", File(path))
      val intent = Intent(Intent.ACTION_SEND).apply {
        setTypeAndNormalize(type)
        putExtra(Intent.EXTRA_TEXT, message)
        putExtra(Intent.EXTRA_STREAM, file)
        clipData = ClipData.newRawUri(null, file)
        addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      }
      appContext.throwingActivity.startActivity(Intent.createChooser(intent, title))
    }
  }
}
