/*
 * Gives the garage's bitmap images names to import. Metro resolves each require while bundling, so
 * the paths must stay literal strings, and a moved file breaks the bundle instead of a screen.
 */
import type { ImageRequireSource } from 'react-native';

export const moreActions: ImageRequireSource = require('../../../../../assets/images/garage/moreactions.png');
export const phone: ImageRequireSource = require('../../../../../assets/images/garage/phone.png');
export const phoneStreamlined: ImageRequireSource = require('../../../../../assets/images/garage/phone-streamlined.png');
export const blogImage: ImageRequireSource = require('../../../../../assets/images/garage/blog-image.png');
export const howTo: ImageRequireSource = require('../../../../../assets/images/garage/how-to.png');
export const advice: ImageRequireSource = require('../../../../../assets/images/garage/advice.png');
