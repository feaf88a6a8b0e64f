import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { displayStatusOf, phase1EntryOf, phase2EntryOf } from './progress'
import { nriBankPrecheck, type Phase1Eligibility, type Phase2Account, type Phase2Eligibility } from './state'

jest.mock('@/core/network/makeNetworkCall')

test.each([
  ['', undefined],
  [{ status: 'success' }, undefined],
  [{ data: { status: 'DONE' } }, undefined],
  [{ data: { errorCode: 'NRI_VISA_EXPIRY' } }, 'NRI_VISA_EXPIRY'],
])('checks with the response %j fail with %s', async (data, errorCode) => {
  jest.mocked(makeNetworkCall).mockResolvedValueOnce({ data } as never)
  const { error } = await startStore(nriBankPrecheck.reducer).after(nriBankPrecheck.request())
  expect(error?.errorCode).toBe(errorCode)
})

test.each<[Phase1Eligibility, string | undefined]>([
  [{ eligible: true, account: {} }, 'tile'],
  [{ eligible: false, account: { status: 'EXPIRED', number: '1' } }, 'tile'],
  [{ eligible: true, account: { status: 'INITIATED', number: '1' } }, 'tracker'],
  [{ eligible: true, account: { status: 'INITIATED' } }, undefined],
  [{ eligible: false, account: { status: 'ACTIVATED', number: '1' } }, undefined],
])('with the form, %j shows the %s', (answer, entry) => {
  expect(phase1EntryOf(answer)).toBe(entry)
})

test.each<[Phase2Eligibility, string | undefined]>([
  [{ eligible: true }, 'tile'],
  [{ eligible: false, account: [{}] }, 'tile'],
  [{ eligible: false, account: [] }, undefined],
  [{ eligible: true, account: [{ customerStatus: 'API_CALLED' }] }, 'tracker'],
])('with the video call, %j shows the %s', (answer, entry) => {
  expect(phase2EntryOf(answer)).toBe(entry)
})

test.each<[Phase2Account, string]>([
  [{ customerStatus: 'ACTIVE', accountStatus: 'ACTIVE' }, 'ACTIVATED'],
  [{ customerStatus: 'ACTIVE' }, 'ACTIVE'],
  [{ customerStatus: 'AGENT_VERIFIED' }, 'CREATED'],
  [{ customerStatus: 'ONBOARDING_STARTED', accountStatus: 'FAILED' }, 'REJECTED'],
  [{ customerStatus: 'ONBOARDING_FINISHED' }, 'INITIATED'],
])('%j is shown as %s', (account, status) => {
  expect(displayStatusOf(account)).toBe(status)
})
