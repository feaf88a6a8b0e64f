/** Positions on a slider with steps, in per cent of its rail. */

type Range = { minValue: number; maxValue: number; step: number }

/** Rounds to the nearest step. Half a step is rounded up. */
export function roundNearest(value: number, step: number): number {
  const rest = value % step
  return value - rest + (rest >= step / 2 ? step : 0)
}

export const getStepPercent = ({ minValue, maxValue, step }: Range) => (100 / (maxValue - minValue)) * step

export const getPercentByValue = (value: number, max: number, min: number) => ((value - min) / (max - min)) * 100

/** Both ends can be reached, even when the last step is a short one. */
function stepped(percent: number, stepPercent: number) {
  if (percent <= 0) return 0
  return percent >= 100 ? 100 : roundNearest(percent, stepPercent)
}

type Touch = { positionX: number; sliderWidth: number; stepPercent: number }

export const getPercentByPositionX = ({ positionX, sliderWidth, stepPercent }: Touch) =>
  stepped((positionX / sliderWidth) * 100, stepPercent)

export const getNearestPercentByValue = ({ value, ...range }: Range & { value: number }) =>
  stepped(getPercentByValue(value, range.maxValue, range.minValue), getStepPercent(range))

type Stand = { percent: number; stepPercent: number; step: number; minValue: number }

export const getStepValueByPercent = ({ percent, stepPercent, step, minValue }: Stand) =>
  percent === 0 ? minValue : minValue + (percent / stepPercent) * step
