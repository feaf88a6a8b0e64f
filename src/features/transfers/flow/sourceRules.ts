import { translate } from '@/core/i18n/texts'
import { availableOf, type Source, unlessActive, type WhyNot } from '@/core/journey/sources'

export const unlessFunded: WhyNot<Source> = (source) =>
  unlessActive(source) || (!(Number(availableOf(source)) > 0) && translate('moneyTransfer.account.noFunds'))
