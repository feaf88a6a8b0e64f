import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import {
  birthdayEligibility,
  birthdayEligibilityActionDontShowInSession,
  BirthdayProgramEligibilityCategory,
} from './state'

export function useBirthdayProgram() {
  const dispatch = useDispatch()
  const birthday = useAppSelector((state) => state.birthday.eligibility)
  const record = birthday.response.response
  return {
    birthday,
    record,
    isElite: record?.customerCategory === BirthdayProgramEligibilityCategory.ELITE,
    birthdayProgramRequest: () => dispatch(birthdayEligibility.request()),
    dontShowBirthdayProgramInSession: () => dispatch(birthdayEligibilityActionDontShowInSession()),
  }
}
