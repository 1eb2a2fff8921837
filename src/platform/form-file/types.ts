/** A file on this device to send with a form. */
export interface FilePart {
  name: string;
  /** The file's address, valid only on this device. */
  uri: string;
  type: string;
  /** In bytes. */
  size: number;
}

export interface FormFilePlatform {
  /** Returns the value that `FormData` accepts for a file on this platform. */
  toFormFile: (file: FilePart) => Promise<Blob>;
}
