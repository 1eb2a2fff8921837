import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import { activeArea } from './activeArea';

// By itself the reader would fetch its program from a public network.
const program = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
prepareZXingModule({
  overrides: {
    locateFile: (file: string, folder: string) => (file.endsWith('.wasm') ? program.uri : folder + file),
  },
});

const detector = new BarcodeDetector({
  formats: ['ean_13', 'ean_8', 'upc_a', 'upc_e', 'code_39', 'qr_code'],
});

// An image bitmap of a video can't always be had.
const canvas = document.createElement('canvas');
const pen = canvas.getContext('2d', { willReadFrequently: true })!;

/** The codes in the middle of a video that fills its place and is cut off at the edges. */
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
  pen.drawImage(video, left, top, width, height, 0, 0, width, height);
  return detector.detect(pen.getImageData(0, 0, width, height));
}
