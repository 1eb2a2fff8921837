// Expo without its telemetry. Not every system's shell takes "NAME=1 command".
process.env.EXPO_NO_TELEMETRY = '1';
require('expo/bin/cli');
