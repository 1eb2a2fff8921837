// Starts Expo without telemetry. It sets the variable here, because "NAME=1 command" doesn't work in every system's
// shell.
process.env.EXPO_NO_TELEMETRY = '1';
require('expo/bin/cli');
