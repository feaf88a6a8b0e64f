import { displayStatusOf, phase1EntryOf, phase2EntryOf } from './progress'
import type { Phase1Eligibility, Phase2Account, Phase2Eligibility } from './state'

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
])('%j is told as %s', (account, status) => {
  expect(displayStatusOf(account)).toBe(status)
})
