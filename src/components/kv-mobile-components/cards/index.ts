export { KVDivider } from './KVDivider';
export { KVPressableCard } from './KVCard';
