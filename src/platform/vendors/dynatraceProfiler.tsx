import { createContext, type ReactNode, useContext, useEffect, useLayoutEffect, useState } from 'react';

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
  /** Only false is supported: render passes never time out here. */
  useRenderTimeouts?: false;
  children: ReactNode;
}

interface ProfiledScreenProps {
  name: string;
  children: ReactNode;
}

declare global {
  var nativePerformanceNow: (() => number) | undefined;
}
/** The same clock as that of `__BUNDLE_START_TIME__`. */
const now = () => globalThis.nativePerformanceNow?.() ?? Date.now();

let booted = false;
const takeBootTime = (endTime: number) => {
  if (booted || typeof __BUNDLE_START_TIME__ !== 'number') return undefined;
  booted = true;
  return endTime - __BUNDLE_START_TIME__;
};

/** The state that a screen shares with the screens inside it. */
function createPass(started: number, setIsLoading: (isLoading: boolean) => void) {
  let isNavigator = false;
  return {
    started,
    setIsLoading,
    /** A navigator doesn't report, as the screens inside it do. */
    isNavigator: () => isNavigator,
    markAsNavigator: () => {
      isNavigator = true;
    },
  };
}

const ReportContext = createContext<ProfilerProps['onReportPrepared']>(() => {});
const PassContext = createContext<ReturnType<typeof createPass> | undefined>(undefined);

/** Receives the reports of the profiled screens inside it. React's own profiler doesn't work in release builds. */
export const Profiler = ({ onReportPrepared, children }: ProfilerProps) => (
  <ReportContext value={onReportPrepared}>{children}</ReportContext>
);

/**
 * Wraps a screen and reports the time from its first render to its first frame. A screen that starts with a placeholder
 * reports that first, then the total time.
 */
export function ProfiledScreen({ name, children }: ProfiledScreenProps) {
  const report = useContext(ReportContext);
  const parent = useContext(PassContext);
  const [isLoading, setIsLoading] = useState(false);
  const [pass] = useState(() =>
    createPass(parent && !parent.isNavigator() ? parent.started : now(), setIsLoading),
  );

  useEffect(() => parent?.markAsNavigator(), [parent]);

  useEffect(() => {
    const request = requestAnimationFrame(() => {
      if (pass.isNavigator()) return;
      report({
        destinationScreen: name,
        timeToRenderMillis: now() - pass.started,
        timeToBootJsMillis: takeBootTime(pass.started),
        interactive: !isLoading,
      });
    });
    return () => cancelAnimationFrame(request);
  }, [isLoading, name, pass, report]);

  return <PassContext value={pass}>{children}</PassContext>;
}

/** For placeholders: while one is mounted, the screen around it counts as loading. */
export function useLoadingPass(): void {
  const pass = useContext(PassContext);
  useLayoutEffect(() => {
    pass?.setIsLoading(true);
    return () => pass?.setIsLoading(false);
  }, [pass]);
}
