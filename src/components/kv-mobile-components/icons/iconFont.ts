/** On a phone, the font is part of the build (app.json). */
export const ICON_FONT = 'kv-b2c-mapp-icons';
