import { putResolve } from 'redux-saga/effects'
import type { Outcome } from '@/core/state/defineRequest'
import { fetchUncollectedCharge } from './state'
import type { UncollectedCharges } from './types'

/** An account's uncollected charges, for workflows that need them on their way; nothing when they can't be told. */
export function* getCharges({ accountNumber = '', branch = '' }: { accountNumber?: string; branch?: string }) {
  const outcome: Outcome<UncollectedCharges> = yield putResolve(fetchUncollectedCharge({ accountNumber, branch }))
  return outcome.ok ? outcome.response : undefined
}
