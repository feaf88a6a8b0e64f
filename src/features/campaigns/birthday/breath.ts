/** On the scale of 16-bit sound, which ends at 32,767. */
const BLOW_THRESHOLD = 15_000

export const isBlow = (samples: Int16Array) => samples.some((sample) => Math.abs(sample) > BLOW_THRESHOLD)
