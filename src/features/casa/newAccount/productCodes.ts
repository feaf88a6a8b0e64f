/*
 * Finds the class code under which a product is opened for a customer's segment. The table holds
 * the exceptions by segment, and productCodeOf falls back from the exact segment to the Islamic
 * default and then to `any`.
 */
import { isIslamicSegment } from '../shared/casaConstants'

/** A product's class by segment. `islamic` is the default for Islamic segments. */
type Classes = { any: string; islamic?: string; [segment: string]: string | undefined }

/**
 * `satisfies` demands an `any` in every group yet keeps the group names, from which ProductGroup
 * is derived.
 */
export const casaProductCodeGroups = {
  KAVO_SAVING: { any: 'VLMKVO' },
  VANTA_MULTIPLIER: { any: 'VMPSAV' },
  BASIC_SAVING: {
    ISL_GOLD: 'IMGCOB',
    ISLAMIC_GOLD: 'IMGCOB',
    ISL_PVT: 'IMDPVT',
    ISLAMIC_PRIVATE: 'IMDPVT',
    ISLAMIC: 'IMDCOB',
    CONV_GOLD: 'SAGCOB',
    CONV_PRIVATE: 'PVTSAV',
    any: 'SAVCOB',
  },
  WISP_SAVER: { any: 'VSGOAL' },
  BRIO_SAVER: { any: 'TMSPRD' },
  SOLEN_SAVING: { CONV_GOLD: 'DIAVLG', CONV_PRIVATE: 'DIAPRB', any: 'DIAPAB' },
  TAMSA_SAVER: { islamic: 'INESRT', any: 'TMSSAV' },
  TAMSA_SAVER_PLUS: { ISLAMIC_GOLD: 'INEPLU', ISLAMIC_PRIVATE: 'INEPLU_PVT', any: 'TMSPER' },
  FOREIGN_CURRENCY: { islamic: 'ICRQRT_FCY', any: 'SAVFCY' },
  DRIFT: { CONV_GOLD: 'GCRDEP', any: 'CURDEP' },
  GOLD_CREST: { any: 'GOLDAC' },
} satisfies Record<string, Classes>

export type ProductGroup = keyof typeof casaProductCodeGroups

/**
 * For TAMSA_SAVER, an Islamic segment gives INESRT and others TMSSAV. BASIC_SAVING has no
 * `islamic`, so an unlisted Islamic segment gets SAVCOB.
 */
export function productCodeOf(group: ProductGroup, segment: string) {
  const classes: Classes = casaProductCodeGroups[group]
  return classes[segment] ?? (isIslamicSegment(segment) ? classes.islamic : undefined) ?? classes.any
}
