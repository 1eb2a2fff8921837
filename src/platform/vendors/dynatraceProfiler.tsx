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
  /** Passes that take too long aren't given up here, so this may only be false. */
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
/** The clock by which the bundler notes when the scripts started. */
const now = () => globalThis.nativePerformanceNow?.() ?? Date.now();

let booted = false;
const takeBootTime = (until: number) => {
  if (booted || typeof __BUNDLE_START_TIME__ !== 'number') return undefined;
  booted = true;
  return until - __BUNDLE_START_TIME__;
};

/** What a screen's render pass and the screens inside it know of each other. */
function createPass(started: number, setIsLoading: (isLoading: boolean) => void) {
  let isFrame = false;
  return {
    started,
    setIsLoading,
    /** A navigator's own screens report in its place. */
    isFrame: () => isFrame,
    becomeFrame: () => {
      isFrame = true;
    },
  };
}

const ReportContext = createContext<ProfilerProps['onReportPrepared']>(() => {});
const PassContext = createContext<ReturnType<typeof createPass> | undefined>(undefined);

/** Receives the reports of the profiled screens below. React's own profiler is silent in release builds. */
export const Profiler = ({ onReportPrepared, children }: ProfilerProps) => (
  <ReportContext value={onReportPrepared}>{children}</ReportContext>
);

/**
 * Goes around a screen: reports how long it took from its first line to its first frame. One that shows a placeholder
 * first reports that, and then how long it took altogether.
 */
export function ProfiledScreen({ name, children }: ProfiledScreenProps) {
  const report = useContext(ReportContext);
  const frame = useContext(PassContext);
  const [isLoading, setIsLoading] = useState(false);
  const [pass] = useState(() => createPass(frame && !frame.isFrame() ? frame.started : now(), setIsLoading));

  useEffect(() => frame?.becomeFrame(), [frame]);

  useEffect(() => {
    const request = requestAnimationFrame(() => {
      if (pass.isFrame()) return;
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

/** For placeholders: as long as one is there, the screen around it counts as loading. */
export function useLoadingPass(): void {
  const pass = useContext(PassContext);
  useLayoutEffect(() => {
    pass?.setIsLoading(true);
    return () => pass?.setIsLoading(false);
  }, [pass]);
}
