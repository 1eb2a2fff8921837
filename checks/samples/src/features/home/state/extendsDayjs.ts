/*
 * Breaks `no-restricted-imports`, because a feature imports a dayjs plugin itself.
 */
import relativeTime from 'dayjs/plugin/relativeTime';

export const plugin = relativeTime;
