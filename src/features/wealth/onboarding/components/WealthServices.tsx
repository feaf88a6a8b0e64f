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
import { type RouteName, useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { CurrencyItem } from '../../shared/CurrencyItem'
import { useWealthTexts } from '../../shared/useWealthTexts'
import { investorOverview } from '../state'
import type { OnboardingStatus } from '../types'
import '../texts'

type Service = {
  route: RouteName
  params?: object
  icon: ReactElement<DrawingProps>
  title: string
  text: string
  needs?: string
}
type Texts = ReturnType<typeof useWealthTexts>

function servicesOf(status: OnboardingStatus, t: Texts): (Service | false | undefined)[] {
  const { accounts, onboardable, riskProfile, clientClassification, isCoolingOff } = status
  const worded = (key: string) => ({ title: t(`${key}.title`), text: t(`${key}.subTitle`) })
  if (!accounts?.length)
    return [
      onboardable && {
        route: NAVIGATOR_WEALTH_ONBOARDING,
        icon: <InvestmentIcon />,
        title: t('openInvestAccount'),
        text: t('newIvtAccount.entrypoint.subTitle'),
      },
    ]
  const riskRating = riskProfile?.isExpired === false && riskProfile.riskRating
  const rating = riskRating && t(`confirmation.riskRating.${riskRating}.classification`)
  return [
    { route: NAVIGATOR_WEALTH_ADDNEWACCOUNT, icon: <PlusIcon />, ...worded('newIvtAccount.entrypoint') },
    isCoolingOff && {
      route: NAVIGATOR_COOLING_OFFPERIOD,
      icon: <ClockIcon />,
      needs: ActionKeys.INVESTMENT_COOLING_OFFPERIOD,
      ...worded('services.coolingOff'),
    },
    {
      route: NAVIGATOR_WEALTH_CPRARENEW,
      icon: <ScaleIcon />,
      title: t('entrypoint.riskRatingRenew'),
      text: rating ? `${t('entrypoint.riskRating')} ${rating}` : t('refusals.expiredProfile.title'),
    },
    {
      route: NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION,
      params: { isClientClassificationRemediation: !clientClassification },
      icon: <UserIcon />,
      title: t('services.classification.title'),
      text: t(`services.classification.${clientClassification ?? 'none'}`),
    },
    {
      route: NAVIGATOR_WEALTH_LOMBARD,
      icon: <VaultIcon />,
      needs: ActionKeys.INVESTMENT_SECURE_LOAN_VIEW,
      ...worded('services.securedLoan'),
    },
  ]
}

/** The customer's investment accounts and what goes with them, for the page of investments. */
export function WealthServices() {
  const t = useWealthTexts()
  const navigation = useNavigation()
  const { isActionRestricted } = useEntitlement()
  const skip = isActionRestricted(ActionKeys.INVESTMENT_ON_BOARDING_VIEW)
  const overview = useRead(investorOverview, undefined, { skip })
  if (skip) return null

  return (
    <Loaded state={overview}>
      {(status) => {
        const services = servicesOf(status, t)
          .filter((service) => !!service)
          .filter(({ needs }) => !(needs && isActionRestricted(needs)))
        if (!services.length) return null
        return (
          <Section title={t('title')} gap="none">
            {status.accounts?.map(({ accountNumber, currency }) => (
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
