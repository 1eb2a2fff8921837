/*
 * Renders the examples that the `.gallery.tsx` files under `src` export by default, one test per
 * file, inside the app's store and a navigation container. An example that throws while it renders
 * fails its file's test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';

const root = join(__dirname, '../src');
const files = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter((file) =>
  file.endsWith('.gallery.tsx'),
);

async function draw(example: ReactNode) {
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer>{example}</NavigationContainer>
    </Provider>,
  );
  // An empty async act lets effects and resolved promises finish before the example unmounts.
  await act(async () => {});
  unmount();
}

test.each(files)('every example of %s renders', async (file) => {
  const examples: ReactNode[] = Object.values(require(join(root, file)).default);
  for (const example of examples) await expect(draw(example)).resolves.toBeUndefined();
});
