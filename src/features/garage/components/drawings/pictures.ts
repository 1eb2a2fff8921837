import type { ImageRequireSource } from 'react-native';

export const moreActions: ImageRequireSource = require('../../../../../assets/images/garage/moreactions.png');
export const phone: ImageRequireSource = require('../../../../../assets/images/garage/phone.png');
export const phoneStreamlined: ImageRequireSource = require('../../../../../assets/images/garage/phone-streamlined.png');
