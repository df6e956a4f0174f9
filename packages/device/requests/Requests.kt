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
 * A request body that can be written only once, which keeps OkHttp from repeating the request. By default, OkHttp sends a request
 * again if the connection breaks before the response. The server could then charge a payment twice, and the app would only know
 * of one.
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

/**
 * Size in bytes of the send buffer for a photo. A request with a larger body counts as a photo, because all other requests are
 * smaller.
 */
private const val PHOTO_BUFFER_SIZE = 64 * 1024

/**
 * Sends each photo over a connection of its own. On a slow network, sending the buffered part of a photo can take a minute. On a
 * shared connection, all other requests would have to wait for that. The regular pings that check the connection would wait as
 * well, so the connection would count as dead.
 */
private fun createPhotoInterceptor(client: OkHttpClient): Interceptor {
  val photoClient = client.newBuilder()
    .protocols(listOf(Protocol.HTTP_1_1))
    .connectionPool(ConnectionPool(0, 1, TimeUnit.SECONDS))
    // The app's requests are sent without cookies. React Native can't apply this setting to the separate client for photos, so it
    // is repeated here.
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

/**
 * Sets up the HTTP client for all requests of the app. The client has no cache, because cached responses would outlast a
 * sign-out. Only the app itself caches data.
 */
fun setUpRequests() = OkHttpClientProvider.setOkHttpClientFactory {
  val client = OkHttpClientProvider.createClientBuilder()
    .addInterceptor(oneShotInterceptor)
    // Detects connections that have died silently. Otherwise, later requests would still use such a connection, and wait for a
    // response that never comes.
    .pingInterval(15, TimeUnit.SECONDS)
    .build()
  client.newBuilder().addInterceptor(createPhotoInterceptor(client)).build()
}
