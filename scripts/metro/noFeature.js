// Stands for whatever a feature exports (a reducer, a workflow, a screen) in a build without the features behind the
// sign-in: `FRAME_ALONE=1 expo export …`. Start-up times are compared with it.
const anything = () => ({})
module.exports = new Proxy({}, { get: (_target, name) => name === '__esModule' || anything })
