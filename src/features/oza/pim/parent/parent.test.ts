import type { Translate } from '@/core/i18n/textKeys'
import { translate } from '@/core/i18n/texts'
import { childCardsOf } from './account/childCards'
import { getCalendarProps, yearsEnd } from './transfer/pocketMoneyRules'

afterEach(() => jest.useRealTimers())

test.each([
  ['START_DATE', '2025-03-10', '2025-02-01', '2026-01-30'],
  ['END_DATE', '2025-03-10', '2025-03-17', '2026-03-09'],
  ['END_DATE', '', '2025-02-07', '2026-01-30'],
] as const)(
  'on 31 January, pocket money’s %s with the start "%s" can be chosen from %s to %s',
  (kind, start, minDate, maxDate) => {
    jest.useFakeTimers({ now: new Date(2025, 0, 31, 12) })
    expect(getCalendarProps(kind, translate as Translate, start)).toMatchObject({ minDate, maxDate })
  },
)

test('a year from a leap day ends on 27 February', () => expect(yearsEnd('2024-02-29')).toBe('2025-02-27'))

test.each([
  ['debitCard', 'LOCKED', 'Y', 0, 1],
  ['debitCard', 'PENDING_ACTIVATION', 'N', 1, 1],
  ['debitCard', 'BLOCKED', 'Y', 0, 0],
  ['debitCard', 'DIGITALLY_ACTIVE', 'YES', 1, 0],
  ['disAllowedCard', 'DIGITALLY_ACTIVE', 'N', 0, 0],
  ['crd', 'ACTIVE', 'Y', 0, 0],
])(
  'a %s that is %s and delivered "%s": %i to activate, %i to control',
  (list, cardStatus, cardDeliveryStatus, waiting, controlled) => {
    const { pendingActivationCards, debitCardList } = childCardsOf({
      products: { [list]: [{ cardStatus, cardDeliveryStatus }] },
    })
    expect([pendingActivationCards.length, debitCardList.length]).toEqual([waiting, controlled])
    expect([...pendingActivationCards, ...debitCardList].every(({ isChildCard }) => isChildCard)).toBe(true)
  },
)
