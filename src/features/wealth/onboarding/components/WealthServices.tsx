import type { ReactElement } from 'react'
import { ListRow, Loaded, Section } from '@/core/components'
import { ClockIcon, InvestmentIcon, PlusIcon, ScaleIcon, UserIcon, VaultIcon } from '@/core/components/icons/drawings'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  NAVIGATOR_COOLING_OFFPERIOD,
  NAVIGATOR_WEALTH_ADDNEWACCOUNT,
  NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION,
  NAVIGATOR_WEALTH_CPRARENEW,
  NAVIGATOR_WEALTH_LOMBARD,
  NAVIGATOR_WEALTH_ONBOARDING,
} from '@/core/navigation/routeNames'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { type Target, useNavigation } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useCoolingOffPeriod } from '../../coolingOff/useCoolingOffPeriod'
import { useWealthLombard } from '../../securedLoan/useWealthLombard'
import { CurrencyItem } from '../../shared/CurrencyItem'
import { isProfileExpired, mayBeInvestor, ratingOf } from '../investor'
import { investorOverview } from '../state'
import type { Investor, RiskResult } from '../types'
import { useInvestor } from '../useInvestor'
import '../texts'
import '../../shared/texts'

type Service = Target & {
  icon: ReactElement<DrawingProps>
  title: string
  text: string
  needs?: string
}
type Texts = TextsOf<'codes.wealthOnboarding'>

function statusOf(profile: RiskResult, t: Texts) {
  const rating = ratingOf(profile)
  if (isProfileExpired(profile)) return t('refusals.expiredProfile.title')
  return rating
    ? `${t('entrypoint.riskRating')} ${t(`confirmation.riskRating.${rating}.classification`)}`
    : t('stepper.risk_profiling_desc')
}

function servicesOf(
  investor: Investor,
  mayCoolOff: boolean,
  mayBorrow: boolean,
  t: Texts,
): (Service | false | undefined)[] {
  const { onboardable, riskProfile = {}, clientClassification } = investor
  const worded = (key: string) => ({ title: t(`${key}.title`), text: t(`${key}.subTitle`) })
  if (!mayBeInvestor(investor))
    return [
      onboardable !== false && {
        route: NAVIGATOR_WEALTH_ONBOARDING,
        icon: <InvestmentIcon />,
        title: t('openInvestAccount'),
        text: t('newIvtAccount.entrypoint.subTitle'),
      },
    ]
  const needs = ActionKeys.INVESTMENT_ON_BOARDING_VIEW
  return [
    { route: NAVIGATOR_WEALTH_ADDNEWACCOUNT, icon: <PlusIcon />, needs, ...worded('newIvtAccount.entrypoint') },
    mayCoolOff && {
      route: NAVIGATOR_COOLING_OFFPERIOD,
      icon: <ClockIcon />,
      needs: ActionKeys.INVESTMENT_COOLING_OFFPERIOD,
      ...worded('services.coolingOff'),
    },
    {
      route: NAVIGATOR_WEALTH_CPRARENEW,
      icon: <ScaleIcon />,
      needs,
      title: t('entrypoint.riskRatingRenew'),
      text: statusOf(riskProfile, t),
    },
    {
      ...linkTo(NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION, {
        // Without the criteria it isn't known whether there is a classification.
        isClientClassificationRemediation: onboardable !== undefined && !clientClassification,
      }),
      icon: <UserIcon />,
      needs,
      title: t('services.classification.title'),
      text: t(`services.classification.${clientClassification ?? 'none'}`, { defaultValue: '' }),
    },
    mayBorrow && {
      route: NAVIGATOR_WEALTH_LOMBARD,
      icon: <VaultIcon />,
      needs: ActionKeys.INVESTMENT_SECURE_LOAN_VIEW,
      ...worded('services.securedLoan'),
    },
  ]
}

/** The customer's investment accounts and related services, for the investments page. */
export function WealthServices() {
  const t = useTexts('codes.wealthOnboarding')
  const navigation = useNavigation()
  const { isActionRestricted } = useEntitlement()
  const skip = isActionRestricted(ActionKeys.INVESTMENT_ON_BOARDING_VIEW)
  const fetched = useInvestor(investorOverview, { skip })
  // The cooling-off period and the secured loan don't depend on this key. Their own checks tell who can get them.
  const overview = skip ? { response: {} as Investor } : fetched
  const coolingOff = useCoolingOffPeriod(Boolean(overview.response && mayBeInvestor(overview.response)))
  const mayCoolOff = !coolingOff.loading && coolingOff.data?.data?.eligible !== false
  const loan = useWealthLombard(skip)
  const mayBorrow = !loan.loading && loan.data.isValid !== false

  return (
    <Loaded state={overview}>
      {(investor) => {
        const services = servicesOf(investor, mayCoolOff, mayBorrow, t)
          .filter((service) => !!service)
          .filter(({ needs }) => !(needs && isActionRestricted(needs)))
        if (!services.length) return null
        return (
          <Section title={t('title')} gap="none">
            {investor.accounts?.map(({ accountNumber, currency }) => (
              <CurrencyItem
                key={currency}
                noRight
                boldMiddle
                currencyCode={currency}
                title={t('services.account', { currency })}
                name={accountNumber}
              />
            ))}
            {services.map(({ route, params, icon, title, text }) => (
              <ListRow key={route} {...{ icon, title, text }} onPress={() => navigation.navigate(route, params)} />
            ))}
          </Section>
        )
      }}
    </Loaded>
  )
}
