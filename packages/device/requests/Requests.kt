package quorvale.requests

import com.facebook.react.modules.network.OkHttpClientProvider
import java.net.Inet6Address
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.CookieJar
import okhttp3.Dispatcher
import okhttp3.Dns
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.RequestBody
import okio.BufferedSink

/**
 * A request body that can only be sent once. Otherwise, OkHttp would send a request again if the connection
 * breaks before the response. The server could then charge a payment twice.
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
 * Size of the send buffer for photos, in bytes. Requests with a larger body count as photos, because all
 * other requests are smaller.
 */
private const val PHOTO_BUFFER_SIZE = 64 * 1024

/**
 * Sends each photo over a connection of its own. On a shared connection, a photo could block all other
 * requests for a minute if the network is slow. It would also block the regular pings, so the connection
 * would count as dead.
 */
private fun createPhotoInterceptor(client: OkHttpClient): Interceptor {
  val photoClient = client.newBuilder()
    .protocols(listOf(Protocol.HTTP_1_1))
    .connectionPool(ConnectionPool(0, 1, TimeUnit.SECONDS))
    // Send no cookies, as in all other requests of the app. React Native can't apply this setting to the
    // client for photos.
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
 * Sorts a server's addresses so that OkHttp tries IPv4 first. Some networks offer IPv6 although it doesn't
 * work. As React Native sets no timeout for connecting, the app would take minutes to load there.
 */
private val ipv4FirstDns = object : Dns {
  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
}

/**
 * Sets up the HTTP client for all requests of the app. Don't add a cache: cached responses would still be
 * there after a sign-out.
 */
fun setUpRequests() = OkHttpClientProvider.setOkHttpClientFactory {
  val client = OkHttpClientProvider.createClientBuilder()
    .addInterceptor(oneShotInterceptor)
    // Regular pings detect connections that have died silently. Otherwise, later requests would wait for a
    // response that never comes.
    .pingInterval(15, TimeUnit.SECONDS)
    .dns(ipv4FirstDns)
    // The app sends almost 20 requests at once when it opens, but OkHttp only sends 5 at a time by default.
    // With 20 at a time, pictures would slow down the other requests.
    .dispatcher(Dispatcher().apply { maxRequestsPerHost = 10 })
    .build()
  client.newBuilder().addInterceptor(createPhotoInterceptor(client)).build()
}
