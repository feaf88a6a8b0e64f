/*
 * Checks which account actions are offered, which are disabled, and what the shared account text
 * looks like.
 */
import { ACTION_OPTIONS } from '../shared/productActions'
import { getAccountsActionItems, getAccountsActions, getAccountShareData } from './accountProductActions'

// The tests need nothing from the share module, so an empty object stands in for it.
jest.mock('@/core/platform/share', () => ({}))

/**
 * Returns the key itself, so no translations have to be loaded.
 */
const t = (key: string) => key

test.each([
  ['an AED account that the bank allows it', { currency: 'AED', actionList: ['CARDLESS_CASH'] }, true],
  ['an AED account that it does not', { currency: 'AED' }, false],
  ['a dollar account', { currency: 'USD', actionList: ['CARDLESS_CASH'] }, false],
])('cash without a card for %s', (_, account, isOffered) =>
  expect(getAccountsActions(account).includes(ACTION_OPTIONS.CARDLESS_CASH)).toBe(isOffered),
)

// `at(-1)` also pins the order: closing comes last in what is offered.
test('a savings goal has its own action for closing it', () => {
  expect(getAccountsActions({ category: 'WISP_SAVER' }).at(-1)).toBe(ACTION_OPTIONS.CLOSE_WISP_SAVER_ACCOUNT)
  expect(getAccountsActions({}).at(-1)).toBe(ACTION_OPTIONS.CLOSE_ACCOUNT)
})

/**
 * The expected lists below follow the order of the action table.
 */
const { SEND_MONEY, CHECK_BOOK, CARDLESS_CASH, CLOSE_WISP_SAVER_ACCOUNT, CLOSE_ACCOUNT } = ACTION_OPTIONS
// The balance limit is 100: '99.99' as a string is too low, exactly 100 is enough, and a missing
// balance counts as 0.
test.each([
  [
    { status: 'DORMANT', availableBalance: 500 },
    [SEND_MONEY, CHECK_BOOK, CARDLESS_CASH, CLOSE_WISP_SAVER_ACCOUNT, CLOSE_ACCOUNT],
  ],
  [{ status: 'ACTIVE', availableBalance: '99.99' }, [CARDLESS_CASH]],
  [{ status: 'ACTIVE', availableBalance: 100 }, []],
  [{ status: 'ACTIVE' }, [CARDLESS_CASH]],
])('the disabled actions of an account with %j', (account, disabled) => {
  // Items also cover actions the account is not offered, hence both closing actions for the
  // dormant one.
  const items = getAccountsActionItems(account, t).filter(({ disabledAction }) => disabledAction)
  expect(items.map(({ key }) => key)).toEqual(disabled)
})

test('the shared text has a line for everything that a payer needs, also for a holder without a name', () =>
  expect(getAccountShareData({ accountNumber: '10123', iban: 'AE07' })).toBe(
    'Account Holder Name: \nBank Name: Velmora Bank\nAccount Number: 10123\nIBAN: AE07\n',
  ))
