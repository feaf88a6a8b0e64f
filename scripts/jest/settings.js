process.env.TEST_SETTINGS = JSON.stringify(require('../../settings/load')({}))
