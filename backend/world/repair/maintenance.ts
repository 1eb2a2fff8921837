/*
 * Works out which maintenance tasks fall due within a range of mileages. A fixed table gives each
 * task an interval and, where needed, a pattern of engines to skip. The function first narrows the
 * table to the vehicle's engine, then walks the range in even steps and lists at each step the
 * tasks whose interval divides the mileage. Severe conditions shrink the step and the intervals by
 * the same factor, so the two stay in line.
 */
import type { Vehicle } from '../types';

/**
 * A task without notFor applies to every engine. The patterns are tested against the engine's text
 * and are case sensitive.
 */
interface Task {
  action: string;
  label: string;
  /** The interval in miles. Severe conditions halve it. */
  every: number;
  /** Engines that don't need this task. */
  notFor?: RegExp;
}

/**
 * Each interval must be a multiple of 7500, the step that dueBetween walks in. A task with an
 * interval of 10,000 would only show up at 30,000, 60,000 and so on, where both numbers meet. As
 * the tires are due every 7500 miles for all engines, no step comes out with an empty list.
 */
const tasks: Task[] = [
  { action: 'Change', label: 'Engine oil and filter', every: 7500, notFor: /Electric/ },
  { action: 'Rotate', label: 'Tires', every: 7500 },
  { action: 'Inspect', label: 'Brake pads and rotors', every: 15_000 },
  { action: 'Replace', label: 'Cabin air filter', every: 15_000 },
  { action: 'Replace', label: 'Engine air filter', every: 30_000, notFor: /Electric/ },
  { action: 'Change', label: 'Brake fluid', every: 45_000 },
  { action: 'Replace', label: 'Spark plugs', every: 90_000, notFor: /Electric|Diesel/ },
  { action: 'Change', label: 'Coolant', every: 90_000 },
];

/** The tasks that are due at each step between two mileages. */
export const dueBetween = ({ engine }: Vehicle, lowest: number, highest: number, isSevere: boolean) => {
  // A missing pattern makes the optional call undefined, and its negation keeps the task. The
  // patterns carry no global flag, which would make test remember its position from one call to
  // the next.
  const tasksForEngine = tasks.filter(({ notFor }) => !notFor?.test(engine));
  // One half has an exact binary form, so the remainder below can be compared with 0 without
  // rounding errors.
  const factor = isSevere ? 0.5 : 1;
  const step = 7500 * factor;
  // Steps are counted from 1, because at 0 miles the remainder is 0 for every interval and all
  // tasks would seem due.
  const first = Math.max(1, Math.ceil(lowest / step));
  // Both ends of the range count. From 10,000 to 30,000 miles, first is 2 and the last step is 4,
  // which gives three entries: 15,000, 22,500 and 30,000. The outer Math.max turns a range that
  // holds no step, or one whose ends are swapped, into an empty list, where a negative length
  // would otherwise reach Array.from.
  return Array.from({ length: Math.max(0, Math.floor(highest / step) - first + 1) }, (_, index) => {
    const miles = (first + index) * step;
    // At 22,500 miles only the tasks with an interval of 7500 divide evenly. At 30,000 those of
    // 15,000 and 30,000 join them.
    return { miles, due: tasksForEngine.filter(({ every }) => miles % (every * factor) === 0) };
  });
};
