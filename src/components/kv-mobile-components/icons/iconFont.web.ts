export const ICON_FONT = 'kv-b2c-mapp-icons';

// In a browser's build, a file that is required is its address.
const file: string = require('../../../../assets/fonts/kv-b2c-mapp-icons.ttf');
// It answers to every weight, else the browser thickens the icons inside a bold text.
const face = new FontFace(ICON_FONT, `url("${file}")`, { weight: '1 1000' });
document.fonts.add(face);
// Without the font the app works on.
face.load().catch(() => {});
