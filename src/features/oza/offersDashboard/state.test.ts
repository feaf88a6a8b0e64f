import type { UnknownAction } from 'redux'
import { combineReducers } from '@/core/state/combineReducers'
import { CMSApi } from '@/core/network/cms/cmsApi'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { OzaOffers } from './offers'
import {
  fetchAllOfferDetails,
  fetchCustomerStories,
  fetchDcOffers,
  fetchWhatsNewOffers,
  inquireInsuranceStatus,
  inquireVtcStatus,
  offersDashboardReducer,
} from './state'

jest.mock('@/core/network/makeNetworkCall')
jest.mock('@/core/network/cms/cmsApi')
const bank = jest.mocked(makeNetworkCall)
const content = jest.mocked(CMSApi)

async function stateAfter(action: UnknownAction) {
  const app = () => ({ setup: { lang: 'ar' } })
  const { after } = startStore(combineReducers({ app, offersDashboard: offersDashboardReducer }))
  return (await after(action)).offersDashboard.ozaOffers
}

const item = (type: string) => ({
  ozaOfferType: { value: type },
  benefits: [{ value: { value: 'Free' } }, { value: null }],
})
const hit = (id: string, type: string = OzaOffers.DC_OFFERS) => ({ id: `{${id}}`, item: item(type) })
const invalid = { errorCode: 'Invalid data', message: 'Invalid data' }

test('offers come once each, in the bank’s order, and only those of the section', async () => {
  content.get.mockResolvedValueOnce([hit('A'), hit('B', OzaOffers.YOUR_OFFERS), hit('C'), hit('D')])
  const dcOffersData = ['C', 'B', 'A', 'C'].map((offerId) => ({ offerCategory: OzaOffers.DC_OFFERS, offerId }))
  const { dcOffers } = await stateAfter(fetchDcOffers({ dcOffersData }))
  expect(dcOffers.response).toEqual(
    ['C', 'A'].map((id) => ({ id, ozaOfferType: OzaOffers.DC_OFFERS, benefits: ['Free', ''] })),
  )
  expect(content.get.mock.lastCall?.[0]).toContain('language: "ar"')
})

test('a text of the bank cannot change the query', async () => {
  content.getById.mockResolvedValueOnce({ id: '{A}', ...item(OzaOffers.WHATS_NEW_OFFERS) })
  const offerId = 'A") { secrets } x: item(path: "'
  const { whatsNewOffers } = await stateAfter(
    fetchWhatsNewOffers({ whatsNewOffersData: [{ offerCategory: OzaOffers.WHATS_NEW_OFFERS, offerId }] }),
  )
  expect(content.getById.mock.lastCall?.[0]).toContain(JSON.stringify(offerId))
  expect(whatsNewOffers.response).toMatchObject([{ id: 'A' }])
})

test('the newest story comes first; no stories at all are a failure', async () => {
  const stories = ['old', 'new'].map((id) => hit(id, OzaOffers.CUSTOMER_STORIES))
  content.get.mockResolvedValueOnce(stories).mockResolvedValueOnce([])
  expect((await stateAfter(fetchCustomerStories({}))).customerStories.response).toMatchObject([
    { id: 'new' },
    { id: 'old' },
  ])
  expect((await stateAfter(fetchCustomerStories({}))).customerStories).toMatchObject({
    response: null,
    error: { errorCode: 'Invalid data' },
  })
})

test('a response without data is a failure, but the list of offers is then empty', async () => {
  bank.mockResolvedValue({ data: {} } as never)
  expect((await stateAfter(fetchAllOfferDetails())).allOfferDetails.response).toEqual([])
  expect((await stateAfter(inquireInsuranceStatus())).insuranceOffers.status.error).toEqual(invalid)
  expect((await stateAfter(inquireVtcStatus())).vtcOffers.status).toMatchObject({
    response: null,
    error: expect.anything(),
  })
})
