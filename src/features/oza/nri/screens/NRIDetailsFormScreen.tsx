import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { nriClickEvents } from '@/core/analytics/journeys'
import { errorFloatingMessage, Page, rules, TextField, useForm } from '@/core/components'
import { PickField } from '@/core/lists/PickList'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_NRI_REVIEW_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { indiaStates } from '../indiaStates'
import { type Branch, branchTitle, fetchNriBranches } from '../state'

const empty = {
  address: '',
  city: '',
  state: undefined as { name: string } | undefined,
  pinCode: '',
  mobile: '',
  branch: undefined as Branch | undefined,
}

export default function NRIDetailsFormScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const branches = useRead(fetchNriBranches, undefined, {
    onError: () =>
      errorFloatingMessage(dispatch, t('codes.oza.dariruzBankNRI.detailsScreen.preferredBranchError'), true),
  })
  const inEnglish = rules.matches(/^[ -~]+$/, t('codes.oza.dariruzBankNRI.detailsScreen.inEnglish'))
  const form = useForm(
    empty,
    {
      address: [rules.required(), inEnglish],
      city: [rules.required(), inEnglish],
      state: rules.required(),
      pinCode: [
        rules.required(),
        rules.matches(/^[1-9]\d{5}$/, t('codes.oza.dariruzBankNRI.detailsScreen.pinCodeRule')),
      ],
      mobile: [rules.required(), rules.matches(/^[6-9]\d{9}$/, t('codes.oza.dariruzBankNRI.detailsScreen.mobileRule'))],
      branch: rules.required(),
    },
    { keeps: CUSTOMER },
  )

  const review = form.submit(({ address, city, state, branch, ...numbers }) => {
    if (!state || !branch) return
    const application = {
      ...numbers,
      address: address.trim(),
      city: city.trim(),
      state: state.name,
      ifscCode: branch.ifscCode,
    }
    navigation.navigate(ROUTE_NRI_REVIEW_SCREEN, { application, branch })
  })

  return (
    <Page
      title={t('codes.oza.dariruzBankNRI.landingScreen.heading')}
      heading={t('codes.oza.dariruzBankNRI.detailsScreen.title')}
      action={{ label: t('common.continue'), onPress: review, analyticsId: nriClickEvents.MOBILE_NUMBER_SUBMITTED }}
    >
      <TextField label={t('codes.oza.dariruzBankNRI.detailsScreen.address')} maxLength={80} {...form.text('address')} />
      <TextField label={t('codes.oza.dariruzBankNRI.detailsScreen.city')} maxLength={35} {...form.text('city')} />
      <PickField
        label={t('codes.oza.dariruzBankNRI.detailsScreen.state')}
        items={indiaStates}
        titleOf={({ name }) => name}
        {...form.choice('state')}
      />
      <TextField
        label={t('codes.oza.dariruzBankNRI.detailsScreen.pinCode')}
        keyboardType="number-pad"
        maxLength={6}
        {...form.text('pinCode')}
      />
      <TextField
        label={t('codes.oza.dariruzBankNRI.detailsScreen.mobile')}
        prefix="+91"
        keyboardType="number-pad"
        // Cut to ten digits, a number with its country code could be another valid one.
        maxLength={14}
        {...form.text('mobile')}
      />
      <PickField
        label={t('codes.oza.dariruzBankNRI.detailsScreen.preferredBranch')}
        state={branches}
        items={branches.response}
        titleOf={branchTitle}
        textOf={({ state }) => state}
        {...form.choice('branch')}
      />
    </Page>
  )
}
