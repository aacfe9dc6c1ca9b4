/** Where the stand-in server is reached from a phone (with `adb reverse tcp:8080 tcp:8080` on Android). */
export const standInOrigin = process.env.EXPO_PUBLIC_STAND_IN_ORIGIN ?? 'http://localhost:8080';
