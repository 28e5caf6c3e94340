package com.tavro.http;

import android.app.Application;
import android.content.Context;
import com.facebook.react.modules.network.NetworkingModule;
import com.facebook.react.modules.network.OkHttpClientProvider;
import expo.modules.core.interfaces.ApplicationLifecycleListener;
import expo.modules.core.interfaces.Package;
import java.io.File;
import java.io.IOException;
import java.util.Collections;
import java.util.List;
import okhttp3.Cache;
import okhttp3.ConnectionPool;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * How Android's client sends the app's requests over a poor network: each that carries something once, and none over a
 * connection that others still use.
 */
public class HttpClientPackage implements Package {
  private static final ConnectionPool connections = new ConnectionPool();

  @Override
  public List<ApplicationLifecycleListener> createApplicationLifecycleListeners(Context context) {
    return Collections.singletonList(
        new ApplicationLifecycleListener() {
          @Override
          public void onCreate(Application application) {
            // Calls, pictures and earlier photos have clients of their own, and all of them are made here.
            OkHttpClientProvider.setOkHttpClientFactory(
                () ->
                    OkHttpClientProvider.createClientBuilder()
                        // Over HTTP/2 all requests share one connection: cut off by a dead spot, it would swallow each.
                        .protocols(Collections.singletonList(Protocol.HTTP_1_1))
                        .connectionPool(connections)
                        .build());
            Cache answers = new Cache(new File(application.getCacheDir(), "http-cache"), 10_000_000);
            NetworkingModule.setCustomClientBuilder(
                client -> client.cache(answers).addInterceptor(HttpClientPackage::send));
          }
        });
  }

  private static Response send(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    // Only a body can be marked, so a deletion gets an empty one.
    if (body == null && request.method().equals("DELETE")) body = RequestBody.create(new byte[0]);
    SentOnce once = body == null ? null : new SentOnce(body);
    if (once != null) {
      // On an idle connection that the server has just closed, it would be lost.
      connections.evictAll();
      request = request.newBuilder().method(request.method(), once).build();
    }
    try {
      return chain.proceed(request);
    } catch (IOException failure) {
      // A dead spot cuts off the idle ones, too, without a word: each would keep a reading until it gives up.
      connections.evictAll();
      // `platform/http.ts` knows by this text that nothing has left: no server was there, or a hotel's log-in page.
      if (once != null && !once.isBegun) throw new IOException("unsent", failure);
      throw failure;
    }
  }

  /**
   * When a connection breaks before the answer is there, the client sends the whole request again by itself, but for a
   * body like this: a consultation that has arrived would be paid for twice.
   */
  private static class SentOnce extends RequestBody {
    private final RequestBody body;
    boolean isBegun;

    SentOnce(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      isBegun = true;
      body.writeTo(sink);
    }
  }
}
