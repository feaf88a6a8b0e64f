import { CheckField, InfoMessageRow, Page, PageHeading, RadioField, rules, useForm } from '@/core/components'
import { BankIcon, WalletIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import {
  ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK,
  ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS,
  ROUTE_IPO_SUBSCRIPTION_SELECT_NIN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import { isOpened } from '../../localEquities/firstStep'
import { ELIGIBILITY_ERROR_CODE } from '../../localEquities/localEquitiesConstants'
import { velmoraSecuritiesOnboardingEligibility } from '../../localEquities/state'
import { Emphasis } from '../components/Emphasis'
import { NumberedPoints } from '../components/NumberedPoints'
import { useIpoStep } from '../useIpoStep'
import '../../localEquities/texts'

export function IpoLeverageScreen({ navigation }: ScreenProps) {
  const { t, w, page, details, selection, choose } = useIpoStep('leverage')
  const leverage = details?.leverage
  const { isLeverage = false } = selection
  const next = () => {
    choose({ isLeverage })
    navigation.navigate(ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK)
  }
  return (
    <Page {...page} heading={w('leverage.title')} action={{ label: t('kit.continue'), onPress: next }}>
      <RadioField
        value={isLeverage}
        onChange={(value) => choose({ isLeverage: value })}
        options={[
          {
            value: false,
            label: w('leverage.without'),
            text: w('leverage.withoutText'),
            icon: (
              <Icon chip>
                <WalletIcon />
              </Icon>
            ),
          },
          {
            value: true,
            label: w('leverage.with'),
            text: leverage
              ? w('leverage.withText', { ratio: leverage.ratio, fee: leverage.feePercent })
              : w('leverage.unavailable'),
            icon: (
              <Icon chip>
                <BankIcon />
              </Icon>
            ),
            disabled: !leverage,
          },
        ]}
      />
    </Page>
  )
}

export function IpoAssociatedRiskScreen({ navigation }: ScreenProps) {
  const { t, w, page, selection, giveUp } = useIpoStep('risks')
  const form = useForm({ accepted: false }, { accepted: rules.required() })
  const risks = ['price', 'allotment', 'binding', ...(selection.isLeverage ? ['losses', 'pledge'] : [])]

  const toNumber = () => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_SELECT_NIN)
  const toAccount = () => navigation.navigate(ROUTE_IPO_SUBSCRIPTION_NO_NIN_VS)
  const tellInactive = () =>
    giveUp({
      heading: w('eligibilityError.inActiveHeader'),
      subHeading: (
        <>
          {w('eligibilityError.inActiveDesc')}{' '}
          <Emphasis>{t('codes.wealthOnboarding.localEquities.contact.mobileNo')}</Emphasis>{' '}
          {t('codes.wealthOnboarding.localEquities.error.or_email_us_on').trim()}{' '}
          <Emphasis>{t('codes.wealthOnboarding.localEquities.contact.emailId')}</Emphasis>
        </>
      ),
    })
  // Only the securities arm knows its accounts. When it can't be asked, the number's brokers tell as much.
  const { send, waiting } = useAsk(velmoraSecuritiesOnboardingEligibility, {
    onSuccess: (account) => (isOpened(account) ? toNumber() : toAccount()),
    onError: ({ errorCode, isIneligible }) => {
      if (errorCode === ELIGIBILITY_ERROR_CODE.INACTIVE_ACC) tellInactive()
      else if (isIneligible) toAccount()
      else toNumber()
    },
  })

  return (
    <Page
      {...page}
      heading={w('risks.title')}
      action={{ label: t('kit.continue'), onPress: form.submit(() => send()), loading: waiting }}
    >
      <NumberedPoints points={risks.map((risk) => w(`risks.${risk}`))} />
      <CheckField label={w('risks.accept')} {...form.choice('accepted')} />
    </Page>
  )
}

export function IpoNoNinScreen({ navigation }: ScreenProps) {
  const { w, choose, details, openSecuritiesAccount } = useIpoStep('nin')
  const openAccount = () => {
    choose({ isLeverage: Boolean(details?.leverage) })
    openSecuritiesAccount()
  }
  const goOnWithout = () => {
    choose({ isLeverage: false })
    navigation.navigate(ROUTE_IPO_SUBSCRIPTION_SELECT_NIN)
  }
  return (
    <Page
      title={w('appHeader.noNinOrVs')}
      action={{ label: w('noNinOrVs.primaryLable'), onPress: openAccount }}
      secondary={{ label: w('noNinOrVs.secondaryLable'), onPress: goOnWithout }}
    >
      <InfoMessageRow infoMessage={w('noNinOrVs.infoMsg')} />
      <PageHeading heading={w('noNinOrVs.title')} intro={w('noNinOrVs.subtitle')} />
    </Page>
  )
}
