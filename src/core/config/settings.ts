// Only for tests. In a build, `metro.config.js` replaces this file with the build's settings.
module.exports = JSON.parse(process.env.TEST_SETTINGS ?? '{}')
