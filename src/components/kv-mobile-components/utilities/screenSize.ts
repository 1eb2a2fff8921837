import { Dimensions } from 'react-native';

/** As they were when the app started: turning the phone doesn't change them. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');
