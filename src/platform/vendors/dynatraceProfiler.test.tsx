import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Profiler, ProfiledScreen, type RenderPassReport, useLoadingPass } from './dynatraceProfiler';

function Placeholder() {
  useLoadingPass();
  return null;
}

const reports: RenderPassReport[] = [];
const onReportPrepared = (report: RenderPassReport) => reports.push(report);
const createScreen = (content: ReactNode) => (
  <Profiler useRenderTimeouts={false} onReportPrepared={onReportPrepared}>
    <ProfiledScreen name="Cart">{content}</ProfiledScreen>
  </Profiler>
);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
beforeEach(() => void reports.splice(0));

test('a screen reports its first frame, and reports again when its placeholder is gone', () => {
  const { rerender } = render(createScreen(<Placeholder />));
  wait(300);
  rerender(createScreen(null));
  rerender(createScreen(null));
  wait(300);
  expect(reports).toMatchObject([
    { destinationScreen: 'Cart', interactive: false },
    { destinationScreen: 'Cart', interactive: true },
  ]);
  expect(reports[1]!.timeToRenderMillis).toBeGreaterThanOrEqual(300);
});

test('only the screens inside a navigator report, and the first one includes its loading time', () => {
  const { rerender } = render(createScreen(<Placeholder />));
  wait(300);
  rerender(createScreen(<ProfiledScreen name="Items">{null}</ProfiledScreen>));
  wait(300);
  expect(reports.map(({ destinationScreen }) => destinationScreen)).toEqual(['Cart', 'Items']);
  expect(reports[1]!.timeToRenderMillis).toBeGreaterThanOrEqual(300);
});
