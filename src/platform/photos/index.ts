import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

// The libraries work the same on a phone and in a browser.

export interface JpegFile {
  /** The file's address, valid only on this device. */
  uri: string;
  /** In bytes. */
  size: number;
  width: number;
  height: number;
}

const openPicker = { library: launchImageLibraryAsync, camera: launchCameraAsync };

/**
 * Lets the customer choose or take a photo, and resolves with its URI: null when they cancel, undefined when the picker
 * returns no photo. The camera permission must be granted before.
 */
export async function choosePhoto(from: keyof typeof openPicker): Promise<string | null | undefined> {
  const { canceled, assets } = await openPicker[from]({ mediaTypes: ['images'] });
  return canceled ? null : assets[0]?.uri;
}

const readSize = async (uri: string) => (await (await fetch(uri)).arrayBuffer()).byteLength;

/** Saves a picture as a new JPEG file. The highest quality is 100; the height follows from the width. */
export async function writeJpeg(uri: string, quality: number, width?: number): Promise<JpegFile> {
  const file = await manipulateAsync(uri, width ? [{ resize: { width } }] : [], {
    format: SaveFormat.JPEG,
    compress: quality / 100,
  });
  return { uri: file.uri, width: file.width, height: file.height, size: await readSize(file.uri) };
}
