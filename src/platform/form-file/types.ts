/** A file of this device, to be sent with a form. */
export interface FilePart {
  name: string;
  /** Where it lies, which only this device understands. */
  uri: string;
  type: string;
  /** In bytes. */
  size: number;
}

export interface FormFilePlatform {
  /** What `FormData` takes for the file here. */
  toFormFile: (file: FilePart) => Promise<Blob>;
}
