/** All that stands between the app and the travel assistant's SDK. No SDK is connected: the answers are fixed. */
export const VibeSdk = {
  auth: {
    /** Whether the device has an active sign-in at the assistant's service. */
    isRegistered: async (): Promise<boolean> => false,
    /** The signed-in device's anonymous id. */
    getVid: async (): Promise<string> => 'temp_vid',
    /** Tells whether the sign-out has succeeded. */
    logout: async (): Promise<boolean> => true,
    /** Gives the new id. */
    anonymousLogin: async (): Promise<string> => 'temp_vid',
  },
  profile: {
    /** Takes the text of the web dashboard's QR code, and tells whether that session is now signed in. */
    authenticateUserDashboardSession: async (_sessionToken: string): Promise<boolean> => false,
    getUserDashboardUrl: async (): Promise<string> => 'temp_url',
  },
};
