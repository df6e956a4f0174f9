package quorvale.requests

import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.Interceptor
import okhttp3.RequestBody
import okio.BufferedSink

/**
 * When the line breaks before the answer, OkHttp sends a request again by itself, a payment too, and the app hears of one
 * success. It doesn't where the body can be written only once.
 */
private class BodyForOneRequest(private val body: RequestBody) : RequestBody() {
  override fun contentLength() = body.contentLength()
  override fun contentType() = body.contentType()
  override fun isOneShot() = true
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

private val sendOnce = Interceptor { chain ->
  val request = chain.request()
  val body = request.body?.let(::BodyForOneRequest)
  chain.proceed(request.newBuilder().method(request.method, body).build())
}

/** For all requests of the app. Answers are kept by the app alone, so that they don't outlast a sign-out. */
fun setUpRequests() = OkHttpClientProvider.setOkHttpClientFactory {
  OkHttpClientProvider.createClientBuilder()
    .addInterceptor(sendOnce)
    // Finds out that a connection has died without a word. Otherwise each later request would wait for it in vain.
    .pingInterval(15, TimeUnit.SECONDS)
    .build()
}
