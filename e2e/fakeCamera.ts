import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

const program = createRequire(__filename).resolve('zxing-wasm/writer/zxing_writer.wasm');
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(readFileSync(program)).buffer } });

const [width, height] = [1080, 1920];
const BAR = 2;
const WHITE = 235;

/** Writes a video of a barcode. The browser plays it as its camera. */
export async function showBarcodeToCamera(path: string, format: 'UPCA' | 'Code39' | 'QRCode', text: string) {
  const { symbol, error } = await writeBarcode(text, { format, scale: 1 });
  if (error) throw new Error(error);
  const picture = Buffer.alloc(width * height, WHITE);
  const left = Math.round((width - symbol.width * BAR) / 2);
  // In the middle of the area that the app scans.
  const top = Math.round(height * 0.4 - (symbol.height * BAR) / 2);
  for (let y = 0; y < symbol.height * BAR; y++)
    for (let x = 0; x < symbol.width * BAR; x++)
      if (symbol.data[Math.floor(y / BAR) * symbol.width + Math.floor(x / BAR)] === 0)
        picture[(top + y) * width + left + x] = 16;
  const colours = Buffer.alloc((width * height) / 2, 128);
  const frame = Buffer.concat([Buffer.from('FRAME\n'), picture, colours]);
  const start = Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(path, Buffer.concat([start, frame, frame]));
}
