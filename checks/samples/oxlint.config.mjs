// The project's own rules, for samples that each break one of them.
export { default } from '../../oxlint.config.mjs';
