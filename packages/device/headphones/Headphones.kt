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

/** The player itself has no option for it, but can be paused from the notification that it shows. */
private class PauseReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) {
    val notificationManager = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
    for (active in notificationManager.activeNotifications) {
      @Suppress("DEPRECATION") // Its successor begins with Android 13.
      val player = active.notification.extras.getParcelable<MediaSession.Token>(Notification.EXTRA_MEDIA_SESSION)
      if (player != null) MediaController(context, player).transportControls.pause()
    }
  }
}

/** Whoever pulls out their headphones, or loses them, doesn't go on with the class through the loudspeaker. */
fun pauseWithoutHeadphones(context: Context) {
  context.registerReceiver(PauseReceiver(), IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY))
}
