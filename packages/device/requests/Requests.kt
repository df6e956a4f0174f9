package quorvale.requests

import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.CookieJar
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.RequestBody
import okio.BufferedSink

/**
 * When the line breaks before the answer, OkHttp sends a request again by itself, a payment too, and the app hears of one
 * success. It doesn't where the body can be written only once.
 */
private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentLength() = body.contentLength()
  override fun contentType() = body.contentType()
  override fun isOneShot() = true
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

private val oneShotInterceptor = Interceptor { chain ->
  val request = chain.request()
  val body = request.body?.let(::OneShotBody)
  chain.proceed(request.newBuilder().method(request.method, body).build())
}

/** Only photos are larger, and of a photo the phone takes no more than this at once. Bytes. */
private const val PHOTO_BUFFER_SIZE = 64 * 1024

/**
 * Sends a photo over a connection of its own. Otherwise all other requests would wait behind what the phone has taken of it,
 * on a slow line for a minute, and so would the ping: the connection would count as dead.
 */
private fun createPhotoInterceptor(client: OkHttpClient): Interceptor {
  val photoClient = client.newBuilder()
    .protocols(listOf(Protocol.HTTP_1_1))
    .connectionPool(ConnectionPool(0, 1, TimeUnit.SECONDS))
    // The app asks without them, but tells only the client that it knows.
    .cookieJar(CookieJar.NO_COOKIES)
    .callTimeout(5, TimeUnit.MINUTES)
    .addNetworkInterceptor { chain ->
      chain.connection()?.socket()?.sendBufferSize = PHOTO_BUFFER_SIZE
      chain.proceed(chain.request())
    }
    .build()
  return Interceptor { chain ->
    val request = chain.request()
    val isPhoto = (request.body?.contentLength() ?: 0) > PHOTO_BUFFER_SIZE
    if (isPhoto) photoClient.newCall(request).execute() else chain.proceed(request)
  }
}

/** For all requests of the app. Answers are kept by the app alone, so that they don't outlast a sign-out. */
fun setUpRequests() = OkHttpClientProvider.setOkHttpClientFactory {
  val client = OkHttpClientProvider.createClientBuilder()
    .addInterceptor(oneShotInterceptor)
    // Finds out that a connection has died without a word. Otherwise each later request would wait for it in vain.
    .pingInterval(15, TimeUnit.SECONDS)
    .build()
  client.newBuilder().addInterceptor(createPhotoInterceptor(client)).build()
}
