import { CheckField, Page, rules, useForm } from '@/core/components'
import { ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS, ROUTE_IPO_SUBSCRIPTION_SELECT_NIN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { inOrder } from '@/core/utils/masks'
import { isOpened } from '../../localEquities/firstStep'
import { ELIGIBILITY_ERROR_CODE } from '../../localEquities/localEquitiesConstants'
import { velmoraSecuritiesOnboardingEligibility } from '../../localEquities/state'
import { Emphasis } from '../components/Emphasis'
import { NumberedPoints } from '../components/NumberedPoints'
import { useIpoStep } from '../useIpoStep'

export default function IpoAssociatedRiskScreen({ navigation }: ScreenProps) {
  const { t, w, page, selection, giveUp } = useIpoStep('risks')
  const form = useForm({ accepted: false }, { accepted: rules.required() }, { keeps: false })
  const risks = [
    'price',
    'allotment',
    'binding',
    ...(selection.isLeverage ? (['losses', 'pledge'] as const) : []),
  ] as const

  const toNumber = () => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_SELECT_NIN)
  const toAccount = () => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS)
  const showInactive = () =>
    giveUp({
      heading: w('eligibilityError.inActiveHeader'),
      subHeading: (
        <>
          {w('eligibilityError.inActiveDesc')}{' '}
          <Emphasis>{inOrder(t('codes.wealthOnboarding.localEquities.contact.mobileNo'))}</Emphasis>{' '}
          {t('codes.wealthOnboarding.localEquities.error.or_email_us_on').trim()}{' '}
          <Emphasis>{t('codes.wealthOnboarding.localEquities.contact.emailId')}</Emphasis>
        </>
      ),
    })
  // Only the securities arm knows whether the customer has an account with it. If it can't be reached, the brokers
  // listed in the next step show that.
  const { send, waiting } = useLazyRead(velmoraSecuritiesOnboardingEligibility, {
    onSuccess: (account) => (isOpened(account) ? toNumber() : toAccount()),
    onError: ({ errorCode, isIneligible }) => {
      if (errorCode === ELIGIBILITY_ERROR_CODE.INACTIVE_ACC) showInactive()
      else if (isIneligible) toAccount()
      else toNumber()
    },
    onUnheard: toNumber,
  })

  return (
    <Page
      {...page}
      heading={w('risks.title')}
      action={{ label: t('common.continue'), onPress: form.submit(() => send()), loading: waiting }}
    >
      <NumberedPoints points={risks.map((risk) => w(`risks.${risk}`))} />
      <CheckField label={w('risks.accept')} {...form.choice('accepted')} />
    </Page>
  )
}
