package app.sendonce;

import android.app.Application;
import android.content.Context;

import com.facebook.react.modules.network.NetworkingModule;

import java.io.IOException;
import java.util.Collections;
import java.util.List;

import expo.modules.core.interfaces.ApplicationLifecycleListener;
import expo.modules.core.interfaces.Package;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/**
 * Stops Android's HTTP client from sending a POST twice. When a connection breaks after the request was sent, OkHttp
 * sends it again and reports only the second reply, so the server may book a purchase twice. It does not repeat a body
 * that can be written only once, so every body says that it is one.
 */
public class SendOncePackage implements Package {
  /** Runs before any JavaScript. The builder then applies to every XMLHttpRequest. */
  @Override
  public List<? extends ApplicationLifecycleListener> createApplicationLifecycleListeners(Context context) {
    return Collections.singletonList(new ApplicationLifecycleListener() {
      @Override
      public void onCreate(Application application) {
        NetworkingModule.setCustomClientBuilder(
            client -> client.addInterceptor(chain -> chain.proceed(withOneShotBody(chain.request()))));
      }
    });
  }

  private static Request withOneShotBody(Request request) {
    RequestBody body = request.body();
    return body == null ? request : request.newBuilder().method(request.method(), new OneShotBody(body)).build();
  }

  private static class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public boolean isDuplex() {
      return body.isDuplex();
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
      body.writeTo(sink);
    }
  }
}
