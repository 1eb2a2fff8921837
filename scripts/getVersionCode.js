/** Phones only accept updates with a higher number. 25.3.0-rc.1 becomes 25030001, and its release 25030099. */
exports.getVersionCode = (/** @type {string} */ version) => {
  const [major = 0, minor = 0, patch = 0, , candidate = 99] = version.split(/[.-]/).map(Number);
  return ((major * 100 + minor) * 100 + patch) * 100 + candidate;
};
