import { sumAmounts } from '@/core/utils/amounts'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import type { SowDetails, Thresholds, UploadedDocument } from './state'

const DEFAULT_THRESHOLD = 5_000_000
const DEFAULT_ASSETS_THRESHOLD = 300_000
const DEFAULT_INDIVIDUAL_THRESHOLD = 5_000_000

export const totalWealth = (sow: SowDetails) =>
  sumAmounts(Object.values(WealthInfoType).map((kind) => sow[kind]?.assetValue ?? 0))

function segmentLimits(
  { goldNetWealth, pvtNetWealth, goldTotalAssets, pvtTotalAssets }: Thresholds,
  segmentType?: string,
) {
  if (!segmentType || !goldNetWealth || !pvtNetWealth)
    return { netThreshold: DEFAULT_THRESHOLD, totalAssetsThreshold: DEFAULT_ASSETS_THRESHOLD }
  const isGold = segmentType === 'CUSTGOLD'
  return {
    netThreshold: isGold ? goldNetWealth : pvtNetWealth,
    totalAssetsThreshold: (isGold ? goldTotalAssets : pvtTotalAssets) ?? DEFAULT_ASSETS_THRESHOLD,
  }
}

/** The parts of the declared wealth that the customer has to explain. */
export function toExplain(sow: SowDetails, thresholds: Thresholds, segmentType?: string) {
  const { realEstate = DEFAULT_INDIVIDUAL_THRESHOLD, others = DEFAULT_INDIVIDUAL_THRESHOLD } = thresholds
  const { netThreshold, totalAssetsThreshold } = segmentLimits(thresholds, segmentType)
  const total = totalWealth(sow)
  const isLarge = total > totalAssetsThreshold
  return {
    properties: isLarge && (sow.REAL_ESTATE?.assetValue ?? 0) > realEstate,
    otherAsset: isLarge && (sow.OTHERS?.assetValue ?? 0) > others,
    netWealth: total > netThreshold,
  }
}

/** A free name for a new document. The bank identifies documents by name, so it must be unique. */
export function freeDocumentName(wanted: string, taken: UploadedDocument[], count = 0): string {
  const name = count ? `${wanted}_${count}` : wanted
  return taken.some(({ documentName }) => documentName === name) ? freeDocumentName(wanted, taken, count + 1) : name
}
