/*
 * Lets the applicant tick their other sources of monthly income. The ticks live in local state
 * until the button is pressed, which stores them and goes back, so leaving any other way drops the
 * changes.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Checklist } from '@/features/applicant/Checklist'
import { MonthlyIncomeList } from '../employmentRules'
import { employmentInfoSelector, setEmploymentMonthlyIncome } from '../state'

export default function MonthlyIncomeDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.casa.onboarding.employmentInfo.monthlyIncome')
  const dispatch = useDispatch()
  // The stored list only seeds the state on the first render. Later changes in the store don't
  // touch the ticks.
  const [ticked, setTicked] = useState(useAppSelector(employmentInfoSelector).otherMonthlyIncomeList)
  // The ticks replace the whole stored list, so a source that was unticked disappears from it.
  const keep = () => {
    dispatch(setEmploymentMonthlyIncome(ticked))
    navigation.goBack()
  }
  // An option without a subTitle gets no text. A missing selection becomes [], which keeps
  // ticked.length valid and disables the button.
  return (
    <Page
      title={t('codes.casa.onboarding.employmentInfo.MonthlyIncomeDetailsHeader')}
      progress={0.3}
      intro={t('codes.casa.onboarding.employmentInfo.MonthlyIncomeDetailsSubHeader')}
      action={{
        label: t('codes.casa.onboarding.employmentInfo.nextButtonLabel'),
        onPress: keep,
        disabled: !ticked.length,
      }}
    >
      <Checklist
        options={MonthlyIncomeList.map(({ id, subTitle }) => ({
          value: id,
          label: text(id),
          text: subTitle && text(subTitle),
        }))}
        value={ticked}
        onChange={(ids) => setTicked(ids ?? [])}
      />
    </Page>
  )
}
