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
 * A body that can be written only once, which keeps OkHttp from repeating the request. Otherwise OkHttp sends a request again by
 * itself if the connection breaks before the response. This could repeat a payment, and the app would only hear of one.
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

/** In bytes. Only requests with a photo are larger than this. It also limits how much of a photo the phone buffers at once. */
private const val PHOTO_BUFFER_SIZE = 64 * 1024

/**
 * Sends each photo over a connection of its own. On a shared connection, all other requests would wait behind the part of the
 * photo that the phone has buffered, for a minute on a slow network. The ping would wait as well, so the connection would count
 * as dead.
 */
private fun createPhotoInterceptor(client: OkHttpClient): Interceptor {
  val photoClient = client.newBuilder()
    .protocols(listOf(Protocol.HTTP_1_1))
    .connectionPool(ConnectionPool(0, 1, TimeUnit.SECONDS))
    // The app sends its requests without cookies, but React Native only applies this to the client that it knows, not to this
    // one.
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
    // Detects connections that have died silently. Otherwise every later request would wait on them for a response that never
    // comes.
    .pingInterval(15, TimeUnit.SECONDS)
    .build()
  client.newBuilder().addInterceptor(createPhotoInterceptor(client)).build()
}
