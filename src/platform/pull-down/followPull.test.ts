import { followPull } from './followPull';

/** Moves fingers over an element and returns the calls of the listener. */
function drag(...moves: { x: number; y: number }[][]) {
  const element = new EventTarget();
  const calls: string[] = [];
  followPull(element as HTMLElement, {
    mayStart: () => true,
    onMove: (distance) => calls.push(`move ${distance}`),
    onEnd: (distance) => calls.push(`end ${distance}`),
  });
  const send = (type: string, fingers: { x: number; y: number }[]) => {
    const touches = fingers.map(({ x, y }) => ({ clientX: x, clientY: y }));
    element.dispatchEvent(Object.assign(new Event(type), { touches }));
  };
  moves.forEach((fingers, index) => send(index ? 'touchmove' : 'touchstart', fingers));
  send('touchend', []);
  return calls;
}
const at = (x: number, y: number) => [{ x, y }];

test.each([
  [
    'a finger that pulls down is reported',
    [at(0, 0), at(2, 1), at(3, 40), at(90, 60)],
    ['move 40', 'move 60', 'end 60'],
  ],
  ['a finger that first moves up is ignored', [at(0, 0), at(0, -10), at(0, 50)], []],
  ['a finger that first moves sideways is ignored', [at(0, 0), at(20, 5), at(20, 50)], []],
  [
    'two fingers are ignored',
    [
      [...at(0, 0), ...at(50, 0)],
      [...at(0, 50), ...at(50, 50)],
    ],
    [],
  ],
])('%s', (_, moves, calls) => {
  expect(drag(...moves)).toEqual(calls);
});
