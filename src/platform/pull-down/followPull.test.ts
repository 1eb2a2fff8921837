import { followPull } from './followPull';

/** Draws fingers over an element, each move at its own place, and tells what was heard of them. */
function drag(...moves: { x: number; y: number }[][]) {
  const element = new EventTarget();
  const heard: string[] = [];
  followPull(element as HTMLElement, {
    mayStart: () => true,
    onMove: (distance) => heard.push(`move ${distance}`),
    onEnd: (distance) => heard.push(`end ${distance}`),
  });
  const send = (type: string, fingers: { x: number; y: number }[]) => {
    const touches = fingers.map(({ x, y }) => ({ clientX: x, clientY: y }));
    element.dispatchEvent(Object.assign(new Event(type), { touches }));
  };
  moves.forEach((fingers, index) => send(index ? 'touchmove' : 'touchstart', fingers));
  send('touchend', []);
  return heard;
}
const at = (x: number, y: number) => [{ x, y }];

test.each([
  ['a finger that pulls down', [at(0, 0), at(2, 1), at(3, 40), at(90, 60)], ['move 40', 'move 60', 'end 60']],
  ['one that first went up', [at(0, 0), at(0, -10), at(0, 50)], []],
  ['one that went aside', [at(0, 0), at(20, 5), at(20, 50)], []],
  [
    'two of them',
    [
      [...at(0, 0), ...at(50, 0)],
      [...at(0, 50), ...at(50, 50)],
    ],
    [],
  ],
])('%s', (_, moves, heard) => {
  expect(drag(...moves)).toEqual(heard);
});
