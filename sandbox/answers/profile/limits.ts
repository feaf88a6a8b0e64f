import { Endpoints } from '../../../src/core/network/endpoints'
import type { LimitDetail, SupportedLimit } from '../../../src/features/services/limits/state'
import { answers, refuse } from '../../answering'
import { isLimited, type LimitedService, limitOf } from '../../bank/limits'

const categories: Record<string, Partial<Record<LimitedService, string>>> = {
  'Money transfers': {
    WAVA: 'Bank’s own accounts',
    LOCAL: 'Domestic transfers',
    INFT: 'International transfers',
    QRIN: 'Quick remit India',
    QRPK: 'Quick remit Pakistan',
    QROC: 'Quick remit other countries',
  },
  Cards: { CCP: 'Credit card payments', PMTO: 'Other banks’ cards' },
  Cash: { 'cardless-cash': 'Cardless cash' },
}

answers.on('GET', Endpoints.LIMITS_MANAGEMENT_LIST, [], (): { supportedLimits: SupportedLimit[] } => ({
  supportedLimits: Object.entries(categories).flatMap(([categoryCode, services]) =>
    Object.entries(services).map(([serviceCode, label]) => ({ categoryCode, serviceCode, label })),
  ),
}))

answers.on(
  'GET',
  Endpoints.LIMITS_MANAGEMENT_VIEW('serviceCode'),
  ['serviceCode'],
  ({ bank, customer, params }): LimitDetail => {
    const { serviceCode } = params
    if (!isLimited(serviceCode)) return refuse('INVALID_REQUEST', 'This service has no limit.')
    return { ...limitOf(customer, serviceCode, bank.clock()), limitType: 'D', currency: 'AED' }
  },
)
