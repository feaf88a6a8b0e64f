import { textsIn, translate } from '@/core/i18n/texts'

// The question whether the customer wants a debit card. It has no default answer.

export function getDebitCardChoices() {
  const text = textsIn('codes.casa.onboarding.debitCard.screen1')
  return [
    { value: true, label: text('debitCardYes') },
    { value: false, label: text('debitCardNo') },
  ]
}

export const debitCardRules = {
  isWanted: (answer?: boolean) => answer === undefined && translate('kit.required'),
}
