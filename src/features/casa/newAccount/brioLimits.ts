export const brioLimits = { currency: 'AED', min: 500, max: 100_000, decimals: 0 }
