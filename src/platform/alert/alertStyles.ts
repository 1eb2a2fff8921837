/*
 * Holds the look of the browser's alert dialog as one string, which the web host renders in a
 * style element.
 */
import { SYSTEM_FONT } from '../systemFont';

/**
 * A 320px window gets a 272px wide alert. The button row's -12px margin offsets the button
 * padding, so the last label ends level with the text.
 */
export const styles = `
.alert {
  box-sizing: border-box;
  width: min(320px, calc(100vw - 48px));
  max-height: calc(100vh - 48px);
  padding: 24px 24px 12px;
  border: 0;
  border-radius: 12px;
  background: #fff;
  box-shadow: 0 8px 32px rgba(0, 0, 0, 0.24);
  color: #202124;
  font: 16px/24px ${SYSTEM_FONT};
  white-space: pre-line;
  overflow-wrap: break-word;
}
.alert::backdrop {
  background: rgba(0, 0, 0, 0.5);
}
.alert h2 {
  margin: 0 0 8px;
  font-size: 18px;
  font-weight: 700;
}
.alert p {
  margin: 0;
  color: #4d4d4d;
}
.alert div {
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0 8px;
  margin: 16px -12px 0 0;
}
.alert button {
  min-width: 64px;
  min-height: 44px;
  padding: 0 12px;
  border: 0;
  border-radius: 8px;
  background: none;
  color: #202124;
  font: inherit;
  font-weight: 700;
  cursor: pointer;
}
.alert .destructive {
  color: #b30000;
}
`;
