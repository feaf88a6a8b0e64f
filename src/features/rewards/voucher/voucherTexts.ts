import { type CmsChild, getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import type { ApiFailure } from '@/core/state/requestState'
import { formatNumber } from '@/core/utils/amounts'
import { RewardFeatureTypes } from '../shared/content'
import type { VoucherRate } from '../shared/types'

export const worthOf = ({ amount, currency = 'AED' }: VoucherRate) => `${currency}\u00a0${formatNumber(amount)}`

export const termsOf = (content: { voucherTermsCmsKey: string; children?: CmsChild[] }) => ({
  voucherTermsCmsKey: content.voucherTermsCmsKey,
  childrenCmsId: getCMSidByFeature(content.children, RewardFeatureTypes.terms),
})

const failureTexts: Record<string, string | undefined> = {
  MW_TIMEOUT: 'mwTimeout',
  NOT_ENOUGH_POINTS: 'notEnoughPoints',
  VOUCHER_FINISHED: 'voucherFinished',
  SYSTEM_ERROR_DEBITED: 'systemErrorDebited',
  SYSTEM_ERROR: 'generalError',
}
/** Failures that have a text of their own. They end the journey. */
export const failureTextOf = ({ errorCode }: Pick<ApiFailure, 'errorCode'>) => failureTexts[errorCode ?? '']
