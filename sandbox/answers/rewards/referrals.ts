import { Endpoints } from '../../../src/core/network/endpoints'
import type { Referral, ReferralSummary } from '../../../src/features/rewards/referral/state'
import { answers, controls, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'

const REWARD = 100
const MOST_OPEN = 5
const VALID_FOR = 30 * DAY
const FUNDED = 'ACCOUNT_OPENED_AND_FUNDED'

type Friend = { name: string; mobile: string; status: string; at: number }

const friendsOf = remember((_customer: Customer): Friend[] => [])

const statusOf = (bank: Bank, { status, at }: Friend) =>
  status === 'REFERRED' && at + VALID_FOR < bank.clock() ? 'EXPIRED' : status
const isOpen = (bank: Bank, friend: Friend) => ![FUNDED, 'EXPIRED'].includes(statusOf(bank, friend))
const isSame = (one: string, other: string) => one.replace(/\D/g, '').slice(-9) === other.replace(/\D/g, '').slice(-9)

const referralOf = (bank: Bank, friend: Friend): Referral => ({
  referralName: friend.name,
  referralMobileNo: friend.mobile,
  referralStatus: statusOf(bank, friend),
})

answers.on('GET', Endpoints.GET_REFERRAL_LIST, [], ({ bank, customer }): ReferralSummary => {
  const friends = friendsOf(customer)
  if (!friends.length) refuse('E_REFERRAL_USER_DATA_NOT_FOUND')
  return {
    totalReferralAmount: REWARD * friends.filter(({ status }) => status === FUNDED).length,
    referralResponseDto: friends.map((friend) => referralOf(bank, friend)),
  }
})

answers.on('POST', Endpoints.ADD_NEW_REFERRAL, [], ({ bank, customer, body }): Referral => {
  body.assumed('name', 'mobileNo', 'email')
  const friend = { name: body.text('name'), mobile: body.text('mobileNo'), status: 'REFERRED', at: bank.clock() }
  if (!/5\d{8}$/.test(customer.facts.mobile)) refuse('E_REFERRAL_INVALID_REGISTERED_MOBILE_NO')
  if (bank.customers.some(({ facts }) => isSame(facts.mobile, friend.mobile)))
    refuse('E_REFERRAL_USER_ALREADY_HAVE_ACCOUNT')
  if (
    bank.customers
      .flatMap(friendsOf)
      .some((one) => isSame(one.mobile, friend.mobile) && statusOf(bank, one) !== 'EXPIRED')
  )
    refuse('E_REFERRAL_USER_ALREADY_REFERRED')
  if (friendsOf(customer).filter((one) => isOpen(bank, one)).length >= MOST_OPEN)
    refuse('E_REFERRAL_USER_REFERRAL_REACHED_LIMIT')
  friendsOf(customer).unshift(friend)
  return referralOf(bank, friend)
})

controls.button('Referred friends take their next step', (bank) => {
  for (const customer of bank.customers)
    for (const friend of friendsOf(customer).filter((one) => isOpen(bank, one))) {
      friend.status = friend.status === 'REFERRED' ? 'ACCOUNT_OPENED' : FUNDED
      if (friend.status === FUNDED)
        customer.accounts
          .find(({ currency }) => currency === 'AED')
          ?.post({ description: 'Referral reward', amount: REWARD })
    }
})

customers.give('sara', 'Has referred friends, one in each status.', (sara, bank) => {
  const daysAgo = (days: number) => bank.clock() - days * DAY
  friendsOf(sara).push(
    { name: 'Mona Darwish', mobile: '+971558820417', status: 'REFERRED', at: daysAgo(3) },
    { name: 'Karim Fawzi', mobile: '+971529930528', status: 'ACCOUNT_OPENED', at: daysAgo(12) },
    { name: 'Anita Rao', mobile: '+971567740639', status: FUNDED, at: daysAgo(40) },
    { name: 'Peter Lang', mobile: '+971546650741', status: 'REFERRED', at: daysAgo(70) },
  )
})
