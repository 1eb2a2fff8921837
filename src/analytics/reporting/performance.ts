/*
 * Turns the times of a render pass into a performance event for App Center, named after the
 * environment. Times are rounded to steps of 50 ms and sent as text.
 */
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import type { RenderPassReport } from '@/platform/vendors/dynatraceProfiler';
import { AppCenterTracker } from './appCenterTracker';

/** Rounds to the nearest multiple of `step`. Undefined without a value. */
export const round = (value?: number, step = 50) => (value ? Math.round(value / step) * step : undefined);

export function reportPerformance(report: RenderPassReport) {
  // A time of 0 counts as missing; one time is enough to send the report.
  if (!report.timeToRenderMillis && !report.timeToBootJsMillis) return;
  // A missing time becomes the text "undefined", while 20 ms becomes "0".
  const msToInteraction = String(round(report.timeToRenderMillis));
  AppCenterTracker.trackEvent(`performance-report-${ServiceModuleBridge.env}`, {
    msToInteraction,
    msToBootJS: String(round(report.timeToBootJsMillis)),
    destinationScreen: report.destinationScreen,
    didShowLoadingScreen: String(!report.interactive),
    msToInteractionDetailed: `ms: ${msToInteraction} interactive: ${report.interactive}`,
  });
}
