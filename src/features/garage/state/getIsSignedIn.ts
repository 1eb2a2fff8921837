import { customerInfoSelector } from '@/core/session/userSlice';

type Root = Parameters<typeof customerInfoSelector>[0];

/** The garage takes whoever has an e-mail address for signed in. */
export const getIsSignedIn = (state: Root) => !!customerInfoSelector(state).email;
