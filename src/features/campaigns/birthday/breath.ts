/** In units of 16-bit sound, whose maximum is 32,767. */
const BLOW_THRESHOLD = 15_000

export const isBlow = (samples: Int16Array) => samples.some((sample) => Math.abs(sample) > BLOW_THRESHOLD)
