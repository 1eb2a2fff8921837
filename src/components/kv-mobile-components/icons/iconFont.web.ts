export const ICON_FONT = 'kv-b2c-mapp-icons';

// In the browser build, `require` returns the URL of the file.
const file: string = require('../../../../assets/fonts/kv-b2c-mapp-icons.ttf');
// Covers all weights. Otherwise the browser would embolden icons inside bold text.
const iconFont = new FontFace(ICON_FONT, `url("${file}")`, { weight: '1 1000' });
document.fonts.add(iconFont);
// The app works without the font.
iconFont.load().catch(() => {});
