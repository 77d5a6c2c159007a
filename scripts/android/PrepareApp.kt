package com.nuvexa.apps

import androidx.appcompat.app.AppCompatDelegate
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * Has to run before the first window opens and the first request is sent.
 * `withMainApplication.js` copies this file into the Android project and adds the call.
 */
fun prepareApp() {
  // Expo sets the dark mode too, but only after the window has chosen the colour of its system bars.
  // On a phone in light mode, that would be white.
  AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_YES)

  // Creates the HTTP clients of `XMLHttpRequest` and `fetch`. They cache nothing: answers of the API
  // must be new, and pictures have a cache of their own.
  OkHttpClientProvider.setOkHttpClientFactory {
    val connections = ConnectionPool()
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(connections)
      .addInterceptor(SendBodiesOnce(connections))
      .build()
  }
}

/**
 * When a connection breaks before any answer, the HTTP client sends the request again by itself, and
 * a payment would be made twice. It only refrains if the request's body can't be written a second time.
 */
private class SendBodiesOnce(private val connections: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)

    // Makes the request open a new connection. The server may have closed an idle one meanwhile, and
    // then the request would fail, since it is not sent again.
    connections.evictAll()
    return chain.proceed(request.newBuilder().method(request.method, OneShotBody(body)).build())
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
