process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(require('../../settings/load')({}))
