/** A phone has nothing to load: its build carries the font (app.json). */
export const ICON_FONT = 'kv-b2c-mapp-icons';
