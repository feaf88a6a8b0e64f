import type { TextKey, TextsOf } from './textKeys'
import { useSegmentBasedTranslation } from './useSegmentBasedTranslation'

/** `useTexts` in the wording of the customer's segment. */
export function useSegmentTexts<Section extends string>(section: Section): TextsOf<Section> {
  const segmentText = useSegmentBasedTranslation()
  return (key: string, values?: Record<string, unknown>) => segmentText(`${section}.${key}` as TextKey, values)
}
