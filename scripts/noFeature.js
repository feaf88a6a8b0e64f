// Stands for whatever a feature exports (a screen, a reducer, a workflow) when the frame of the app is built alone, to
// compare start-up times with: `FRAME_ALONE=1 expo export …`.
const { createElement } = require('react')
const { Text } = require('react-native')

const anything = () => createElement(Text, null, 'No feature')
module.exports = new Proxy({}, { get: (_target, name) => name === '__esModule' || anything })
