package com.nuvexa.apps

import androidx.appcompat.app.AppCompatDelegate
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * What has to be settled before the first window opens and the first request leaves.
 * `withMainApplication.js` copies this file into the project and adds the call.
 */
fun prepareApp() {
  // Expo sets the mode too, but only after the window has chosen the colour of its system bar: white,
  // on a phone in light mode.
  AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_YES)

  // The clients of `XMLHttpRequest` and `fetch` are made here. They have no cache: the API is always
  // asked anew, and pictures have a cache of their own.
  OkHttpClientProvider.setOkHttpClientFactory {
    val connections = ConnectionPool()
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(connections)
      .addInterceptor(SendBodiesOnce(connections))
      .build()
  }
}

/**
 * When a connection breaks before any answer, the client sends the request again by itself, and a
 * payment would be made twice. Only a body that can't be written again stops it.
 */
private class SendBodiesOnce(private val connections: ConnectionPool) : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)

    // The server may have closed an idle connection meanwhile, and there is no second try.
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
