import { showLayer } from './standIn/layers';

export type SocialProvider = 'APPLE' | 'GOOGLE' | 'KAKAO' | 'FACEBOOK' | 'LINE';

export const socialSignIn = {
  isAppleSupported: true,

  /** The provider's token, or null when the user cancels; rejects when the provider fails. */
  async requestToken(provider: SocialProvider): Promise<string | null> {
    const { SignInSheet } = await import('./standIn/SignInSheet');
    return new Promise((resolve, reject) =>
      showLayer((close) => (
        <SignInSheet
          provider={provider}
          onToken={(token) => {
            close();
            resolve(token);
          }}
          onFail={(error) => {
            close();
            reject(error);
          }}
        />
      )),
    );
  },
};
