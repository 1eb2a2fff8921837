// The project's own rules, over samples that each break one of them.
export { default } from '../../oxlint.config.mjs';
