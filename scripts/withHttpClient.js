const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
const call = 'setOkHttpClientFactory(HttpClients(this))\n';

const httpClients = `
/**
 * The HTTP clients for the app's requests and for pictures. React Native's own clients hang after a change of the
 * network. They also cache responses in files, including orders and session cookies. Pictures have a cache of their
 * own.
 */
private class HttpClients(app: Application) : ConnectivityManager.NetworkCallback(), OkHttpClientFactory {
  private val pictures = ConnectionPool()
  @Volatile private var connections = ConnectionPool()
  private var usedAt = 0L

  init {
    NetworkingModule.setCustomClientBuilder {
      // Connections that were idle for five minutes may be dead, so they are replaced. The client's own timeout
      // doesn't count the time in which the phone sleeps.
      val now = SystemClock.elapsedRealtime()
      if (now - usedAt > 300_000) replaceConnections()
      usedAt = now
      // All requests share one queue. With the default of five at a time for each host, five that hang would block
      // all others.
      it.connectionPool(connections).build().dispatcher.maxRequestsPerHost = 64
    }
    // On some phones with Android 11, this throws for no reason.
    runCatching { app.getSystemService(ConnectivityManager::class.java).registerDefaultNetworkCallback(this) }
  }

  /** When the phone leaves a Wi-Fi network, its old connections would hang for half a minute. */
  override fun onAvailable(network: Network) = replaceConnections()

  /** Requests in flight keep their connections, because an order may still arrive. */
  private fun replaceConnections() {
    pictures.evictAll()
    connections = ConnectionPool()
  }

  override fun createNewNetworkModuleClient() =
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(pictures)
      // The ping detects connections that died with a Wi-Fi network. With poor reception, the reply may wait behind
      // pictures, so the interval is long.
      .pingInterval(15, TimeUnit.SECONDS)
      // The client tries all addresses one after the other. IPv6 addresses come last, because they don't work in some
      // networks.
      .dns(object : Dns {
        override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
      })
      .addInterceptor { chain ->
        val request = chain.request()
        val change = request.body?.let { request.newBuilder().method(request.method, OneShotBody(it)).build() }
        chain.proceed(change ?: request)
      }
      // A redirect may lead to another company's server, which must not get the session cookie.
      .addNetworkInterceptor { chain ->
        val request = chain.request()
        val isSameCompany = getCompany(request) == getCompany(chain.call().request())
        chain.proceed(if (isSameCompany) request else request.newBuilder().removeHeader("Cookie").build())
      }
      .build()

  /** The client's own topPrivateDomain crashes the app if it can't find its data file. */
  private fun getCompany(request: Request) = request.url.host.split('.').takeLast(2)
}

/**
 * Keeps the client from repeating a change after a broken connection. The app itself finds out whether the change was
 * made.
 */
private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`;
const imports = `
import android.net.ConnectivityManager
import android.net.Network
import android.os.SystemClock
import com.facebook.react.modules.network.NetworkingModule
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory
import java.net.Inet6Address
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Dns
import okhttp3.Request
import okhttp3.RequestBody
import okio.BufferedSink`;

module.exports = (config) =>
  withMainApplication(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(call)) return file;
    if (!contents.includes(start))
      throw new Error('MainApplication has changed: "super.onCreate()" is missing.');
    file.modResults.contents =
      contents.replace(start, `${start}    ${call}`).replace('\nimport ', `${imports}\nimport `) +
      httpClients;
    return file;
  });
