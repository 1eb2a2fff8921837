import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

// The libraries do the same on a phone and in a browser.

export interface JpegFile {
  /** Where it lies, which only this device understands. */
  uri: string;
  /** In bytes. */
  size: number;
  width: number;
  height: number;
}

const openPicker = { library: launchImageLibraryAsync, camera: launchCameraAsync };

/**
 * Lets the customer choose a photo, or take one, and gives its address: null when they don't want to after all,
 * undefined when nothing has come of it. The camera must be allowed before.
 */
export async function choosePhoto(from: keyof typeof openPicker): Promise<string | null | undefined> {
  const { canceled, assets } = await openPicker[from]({ mediaTypes: ['images'] });
  return canceled ? null : assets[0]?.uri;
}

const readSize = async (uri: string) => (await (await fetch(uri)).arrayBuffer()).byteLength;

/** Writes a picture anew as JPEG. The quality goes up to 100; the height follows the width. */
export async function writeJpeg(uri: string, quality: number, width?: number): Promise<JpegFile> {
  const file = await manipulateAsync(uri, width ? [{ resize: { width } }] : [], {
    format: SaveFormat.JPEG,
    compress: quality / 100,
  });
  return { uri: file.uri, width: file.width, height: file.height, size: await readSize(file.uri) };
}
