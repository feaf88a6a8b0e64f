import { useBrowser } from './app'
import { checkChoices } from './choices'

useBrowser()

checkChoices({
  'card to pay': {
    as: 'yousef',
    opens: 'ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION',
    choose: ['**** 8021 · Primary', '**** 8062 · Primary'],
    then: ['Another amount', { 'Amount to pay': ['137.11', '142.22'] }, 'Continue'],
    order: ['Pay now', 'Back to home'],
  },
})
