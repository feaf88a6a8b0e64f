// Replaces every export of a feature (a reducer, a workflow, a screen) in a build without the features behind the
// sign-in: `FRAME_ALONE=1 expo export …`. Start-up times are compared with that build.
const anything = () => ({})
module.exports = new Proxy({}, { get: (_target, name) => name === '__esModule' || anything })
