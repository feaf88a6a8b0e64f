/*
 * Tells whether a segment is a key of ISLAMIC_TYPES.
 */
import { ISLAMIC_TYPES } from './casaConstants'

export const isIslamicSegment = (segment: string) => segment in ISLAMIC_TYPES
