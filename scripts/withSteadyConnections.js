const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
const call = 'keepConnectionsSteady()\n';

const steadyConnections = `
/**
 * A phone that has left a Wi-Fi goes on using its connection, which never answers again. So every connection is asked
 * whether it is still there. And where one breaks, what changes something is never sent twice: the app finds out what has
 * become of it.
 */
private fun keepConnectionsSteady() =
  NetworkingModule.setCustomClientBuilder { client ->
    client.pingInterval(5, TimeUnit.SECONDS).addInterceptor { chain ->
      val request = chain.request()
      val change = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
      chain.proceed(change ?: request)
    }
  }

private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`;
const imports = `
import com.facebook.react.modules.network.NetworkingModule
import java.util.concurrent.TimeUnit
import okhttp3.RequestBody
import okio.BufferedSink`;

/** For the app's own requests: React Native leaves out what Android's network needs on the way from one to another. */
module.exports = (config) =>
  withMainApplication(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(call)) return file;
    if (!contents.includes(start)) throw new Error('The application begins otherwise now.');
    file.modResults.contents =
      contents.replace(start, `${start}    ${call}`).replace('\nimport ', `${imports}\nimport `) +
      steadyConnections;
    return file;
  });
