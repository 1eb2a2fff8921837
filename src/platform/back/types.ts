/** Answers true when it has used the press up; nobody else is asked then. */
export type BackListener = () => boolean;

export interface BackPlatform {
  /** The newest listener is asked first. Returns what removes it again. */
  addBackListener: (listener: BackListener) => () => void;
  /** Asked when no listener wants the press; answers false when there is nowhere to go back to, and the app is left. */
  setBackFallback: (goBack: BackListener) => void;
}
