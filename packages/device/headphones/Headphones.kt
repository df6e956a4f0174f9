package quorvale.headphones

import android.app.Notification
import android.app.NotificationManager
import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.media.AudioManager
import android.media.session.MediaController
import android.media.session.MediaSession

/**
 * Pauses the video player when the headphones are disconnected. The player has no option for this. So this
 * class finds the player's notification, and does the same as its pause button.
 */
private class PauseReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    val notificationManager = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
    for (active in notificationManager.activeNotifications) {
      @Suppress("DEPRECATION") // The newer `getParcelable` needs Android 13.
      val player = active.notification.extras.getParcelable<MediaSession.Token>(Notification.EXTRA_MEDIA_SESSION)
      if (player != null) MediaController(context, player).transportControls.pause()
    }
  }
}

/**
 * Makes a fitness class pause when the headphones are disconnected. Otherwise, its sound would continue
 * through the loudspeaker.
 */
fun pauseWithoutHeadphones(context: Context) {
  context.registerReceiver(PauseReceiver(), IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY))
}
