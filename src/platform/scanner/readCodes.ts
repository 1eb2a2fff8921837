import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import { activeArea } from './activeArea';

// By default, the library would load its WebAssembly file from a public network.
const wasm = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
prepareZXingModule({
  overrides: {
    locateFile: (file: string, folder: string) => (file.endsWith('.wasm') ? wasm.uri : folder + file),
  },
});

const detector = new BarcodeDetector({
  formats: ['ean_13', 'ean_8', 'upc_a', 'upc_e', 'code_39', 'qr_code'],
});

// Uses a canvas, as not every browser can create an image bitmap from a video.
const canvas = document.createElement('canvas');
const context = canvas.getContext('2d', { willReadFrequently: true })!;

/** Reads the codes in the active area of a video that fills its view and is cropped at the edges. */
export async function readCodes(video: HTMLVideoElement) {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  if (!videoWidth || !clientWidth || video.readyState < video.HAVE_CURRENT_DATA) return [];
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  const width = Math.round((activeArea.width * clientWidth) / scale);
  const height = Math.round((activeArea.height * clientHeight) / scale);
  const left = videoWidth / 2 + ((activeArea.left - 0.5) * clientWidth) / scale;
  const top = videoHeight / 2 + ((activeArea.top - 0.5) * clientHeight) / scale;
  canvas.width = width;
  canvas.height = height;
  context.drawImage(video, left, top, width, height, 0, 0, width, height);
  return detector.detect(context.getImageData(0, 0, width, height));
}
