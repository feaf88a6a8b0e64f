// For tests. In a build `metro.config.js` puts the build's settings in this file's place.
module.exports = JSON.parse(process.env.TEST_SETTINGS ?? '{}')
