const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
const call = 'setOkHttpClientFactory(SteadyClients(this))\n';

const steadyClients = `
/**
 * How the app and its pictures reach the network. React Native's own clients get lost between two networks, and keep answers
 * in files: the customer's orders, and the cookies that sign them in. Pictures are kept elsewhere.
 */
private class SteadyClients(app: Application) : ConnectivityManager.NetworkCallback(), OkHttpClientFactory {
  private val pictures = ConnectionPool()
  @Volatile private var connections = ConnectionPool()
  private var usedAt = 0L

  init {
    NetworkingModule.setCustomClientBuilder {
      // What isn't used for five minutes is given up, as it may have died unheard. By itself the client counts no time in
      // which the phone sleeps.
      val now = SystemClock.elapsedRealtime()
      if (now - usedAt > 300_000) connectAnew()
      usedAt = now
      // In the queue that all requests share, five to a host go at a time: as many that hang would hold up the rest.
      it.connectionPool(connections).build().dispatcher.maxRequestsPerHost = 64
    }
    // Some phones with Android 11 refuse it for no reason.
    runCatching { app.getSystemService(ConnectivityManager::class.java).registerDefaultNetworkCallback(this) }
  }

  /** Whoever walks out of the store's Wi-Fi would wait half a minute for its connections. */
  override fun onAvailable(network: Network) = connectAnew()

  /** What is under way stays, as an order may still arrive. */
  private fun connectAnew() {
    pictures.evictAll()
    connections = ConnectionPool()
  }

  override fun createNewNetworkModuleClient() =
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(pictures)
      // After the phone has left a Wi-Fi, its connections never answer again: each is asked whether it still lives. Where
      // reception is poor, the answer comes only after the pictures that are on their way.
      .pingInterval(15, TimeUnit.SECONDS)
      // One address after the other is tried, for ever. In some networks those of the newer kind lead nowhere.
      .dns(object : Dns {
        override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
      })
      .addInterceptor { chain ->
        val request = chain.request()
        val change = request.body?.let { request.newBuilder().method(request.method, SentOnce(it)).build() }
        chain.proceed(change ?: request)
      }
      // A redirect may lead to another company, which the customer's session is no business of.
      .addNetworkInterceptor { chain ->
        val request = chain.request()
        val isAtHome = getCompany(request) == getCompany(chain.call().request())
        chain.proceed(if (isAtHome) request else request.newBuilder().removeHeader("Cookie").build())
      }
      .build()

  /** The client's own "topPrivateDomain" needs a file that it doesn't always find, and then ends the app. */
  private fun getCompany(request: Request) = request.url.host.split('.').takeLast(2)
}

/** Where a connection breaks, what changes something isn't sent again: the app finds out what has become of it. */
private class SentOnce(private val body: RequestBody) : RequestBody() {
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
    if (!contents.includes(start)) throw new Error('The application begins otherwise now.');
    file.modResults.contents =
      contents.replace(start, `${start}    ${call}`).replace('\nimport ', `${imports}\nimport `) +
      steadyClients;
    return file;
  });
