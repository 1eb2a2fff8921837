import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

export interface RenderPassReport {
  destinationScreen: string;
  timeToRenderMillis?: number;
  /** From the start of the app's scripts to its first screen. Only the first report has it. */
  timeToBootJsMillis?: number;
  /** False when the screen was still loading. */
  interactive: boolean;
}

interface ProfilerProps {
  onReportPrepared: (report: RenderPassReport) => void;
  /** Passes that take too long aren't given up here, so this may only be false. */
  useRenderTimeouts?: false;
  children: ReactNode;
}

interface ProfiledScreenProps {
  name: string;
  interactive?: boolean;
  children: ReactNode;
}

declare global {
  var nativePerformanceNow: (() => number) | undefined;
}
/** The clock by which the bundler notes when the scripts started. */
const now = () => globalThis.nativePerformanceNow?.() ?? Date.now();

let booted = false;
const takeBootTime = (until: number) => {
  if (booted || typeof __BUNDLE_START_TIME__ !== 'number') return undefined;
  booted = true;
  return until - __BUNDLE_START_TIME__;
};

const ReportContext = createContext<ProfilerProps['onReportPrepared']>(() => {});

/** Receives the reports of the profiled screens below. React's own profiler is silent in release builds. */
export const Profiler = ({ onReportPrepared, children }: ProfilerProps) => (
  <ReportContext value={onReportPrepared}>{children}</ReportContext>
);

/** Goes around a screen: reports how long it took from its first line to its first frame. */
export function ProfiledScreen({ name, interactive = true, children }: ProfiledScreenProps) {
  const report = useContext(ReportContext);
  const [started] = useState(now);

  useEffect(() => {
    const frame = requestAnimationFrame(() =>
      report({
        destinationScreen: name,
        timeToRenderMillis: now() - started,
        timeToBootJsMillis: takeBootTime(started),
        interactive,
      }),
    );
    return () => cancelAnimationFrame(frame);
    // oxlint-disable-next-line react/exhaustive-deps -- one report for each time that the screen opens
  }, []);

  return children;
}
