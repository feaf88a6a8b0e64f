import type { TextsOf } from './textKeys'
import { useSegmentBasedTranslation } from './useSegmentBasedTranslation'

/** `useTexts` in the wording of the customer's segment. */
export function useSegmentTexts<Section extends string>(section: Section): TextsOf<Section> {
  const segmentText = useSegmentBasedTranslation()
  const start: string = section
  return (key: string, values?: Record<string, unknown>) => segmentText(`${start}.${key}`, values)
}
