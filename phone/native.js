// Replaces the native side of a phone in Node. The whole app needs this in addition to test/native.js.
const { readFileSync } = require('node:fs');
const http = require('node:http');
const path = require('node:path');
const ReactNative = require('react-native');

const { DeviceEventEmitter, NativeModules } = ReactNative;

const size = { width: 412, height: 915, scale: 2, fontScale: 1 };
DeviceEventEmitter.emit('didUpdateDimensions', { window: size, screen: size });

// Views have no native handles here, but the sheet library and scroll animations ask for them.
for (const module of [ReactNative, require('react-native/Libraries/ReactNative/RendererProxy')])
  Object.defineProperty(module, 'findNodeHandle', { value: () => 1 });

// React Native's XMLHttpRequest uses this module.
const running = new Map();
const emit = (event, ...args) => DeviceEventEmitter.emit(event, args);
const finish = (id, error = null, isTimeout = false) => {
  if (running.delete(id)) emit('didCompleteNetworkResponse', id, error, isTimeout);
};

/** On a phone, the network has its own thread. Here, it has to wait while the app and the back end are busy. */
const TIMEOUT_FACTOR = 4;

/** Follows redirects with the same headers, as Android's HTTP client does. */
function send(id, method, url, headers, body, timeout) {
  const length = body && { 'Content-Length': Buffer.byteLength(body) };
  const options = { method, timeout: timeout * TIMEOUT_FACTOR, headers: { ...headers, ...length } };
  const request = http.request(url, options);
  running.set(id, request);
  request.on('error', ({ message }) => finish(id, message));
  request.on('timeout', () => {
    finish(id, 'timeout', true);
    request.destroy();
  });
  request.on('response', async (response) => {
    const { location } = response.headers;
    if (location && [301, 302, 303].includes(response.statusCode)) {
      response.resume();
      return send(id, 'GET', new URL(location, url).href, headers, undefined, timeout);
    }
    // Repeated headers are joined into one text.
    const joined = Object.entries(response.headers).map(([name, value]) => [name, [value].flat().join(', ')]);
    emit('didReceiveNetworkResponse', id, response.statusCode, Object.fromEntries(joined), url);
    const parts = await response.toArray().catch(() => []);
    if (running.has(id)) emit('didReceiveNetworkData', id, Buffer.concat(parts).toString());
    finish(id);
  });
  request.end(body);
}

const readFile = (uri) => readFileSync(uri.slice('file://'.length));

/** The native side reads the files of a form. */
function writeForm(parts) {
  const end = '\r\n';
  const content = parts.flatMap(({ headers, string, uri }) => {
    const head = headers.map(([name, value]) => `${name}: ${value}${end}`).join('');
    return [`--part${end}${head}${end}`, uri ? readFile(uri) : string, end];
  });
  return Buffer.concat([...content, `--part--${end}`].map((one) => Buffer.from(one)));
}

Object.assign(NativeModules.Networking, {
  sendRequest(method, url, id, headers, { string, formData }, _type, _incremental, timeout) {
    if (formData) headers.push(['Content-Type', 'multipart/form-data; boundary=part']);
    const body = formData ? writeForm(formData) : string;
    send(id, method, url, Object.fromEntries(headers), body, timeout);
  },
  abortRequest: (id) => {
    const request = running.get(id);
    running.delete(id);
    request?.destroy();
  },
});

// React Native sets these globals when it starts, but its Jest preset doesn't.
global.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;
global.FormData = require('react-native/Libraries/Network/FormData').default;

// Expo's `fetch` replaces React Native's, and uses these classes.
const { SharedObject } = globalThis.expo;
class NativeResponse extends SharedObject {
  get status() {
    return this.reply.statusCode;
  }
  get _rawHeaders() {
    return Object.entries(this.reply.headers);
  }
  async text() {
    return this.content.toString();
  }
  async arrayBuffer() {
    return new Uint8Array(this.content).buffer;
  }
}
class NativeRequest extends SharedObject {
  constructor(response) {
    super();
    this.response = response;
  }
  async start(url, { method, headers }, body) {
    if (url.startsWith('file://')) {
      Object.assign(this.response, { reply: { statusCode: 200, headers: {} }, content: readFile(url) });
      return;
    }
    await new Promise((resolve, reject) => {
      const request = http.request(url, { method, headers: Object.fromEntries(headers) });
      request.on('error', reject);
      request.on('response', async (reply) => {
        Object.assign(this.response, { reply, content: Buffer.concat(await reply.toArray()) });
        resolve();
      });
      request.end(body);
    });
  }
}
globalThis.expo.modules.ExpoFetchModule = { NativeRequest, NativeResponse };

// Called when nothing in the app handles the Back key.
NativeModules.DeviceEventManager = { invokeDefaultBackPressHandler: jest.fn() };

NativeModules.DialogManagerAndroid = {
  getConstants: () => ({
    buttonClicked: 'buttonClicked',
    dismissed: 'dismissed',
    buttonPositive: -1,
    buttonNegative: -2,
    buttonNeutral: -3,
  }),
  showAlert: jest.fn(),
};

const secrets = new Map();
globalThis.expo.modules.ExpoSecureStore = {
  getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
  setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
  deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
};

// The customer always chooses the same photo, and resizing returns it unchanged.
const photo = {
  uri: `file://${path.join(__dirname, '../assets/images/splash-icon.png')}`,
  width: 288,
  height: 288,
};
const picture = { saveAsync: async () => photo, release() {} };
globalThis.expo.modules.ExponentImagePicker = {
  launchImageLibraryAsync: async () => ({ canceled: false, assets: [photo] }),
};
globalThis.expo.modules.ExpoImageManipulator = {
  manipulate: () => ({ resize() {}, renderAsync: async () => picture, release() {} }),
};

globalThis.expo.modules.ExpoCamera = {
  requestCameraPermissionsAsync: async () => ({ granted: true }),
};

jest.mock('expo-screen-capture', () => ({
  addScreenshotListener: () => ({ remove() {} }),
  preventScreenCaptureAsync: jest.fn(async () => {}),
  allowScreenCaptureAsync: jest.fn(async () => {}),
}));
