import type { ComponentType } from 'react'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BellIcon,
  BillIcon,
  CardIcon,
  CashIcon,
  ChartIcon,
  DocumentIcon,
  GiftIcon,
  HelpIcon,
  InvestmentIcon,
  LocationIcon,
  PiggyBankIcon,
  SettingsIcon,
  SparklesIcon,
  StarIcon,
  TransferIcon,
  UserPlusIcon,
  UsersIcon,
} from '@/core/components/icons/drawings'
import type { TextKey } from '@/core/i18n/textKeys'
import {
  NAVIGATOR_APP_NOTIFICATION,
  NAVIGATOR_ATM_LOCATOR,
  NAVIGATOR_BILL_PAYMENT_BENEFICIARY,
  NAVIGATOR_CARD_LIMIT_MANAGEMENT,
  NAVIGATOR_CARD_ONBOARDING_STACK,
  NAVIGATOR_CARD_SUPP_ONBOARDING_STACK,
  NAVIGATOR_FOREX_ALERT,
  NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK,
  NAVIGATOR_VELMORA_SECURITIES,
  ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
  ROUTE_CARD_CONTROL_LIST,
  ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN,
  ROUTE_CONTACTFORM_NAVIGATOR,
  ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
  ROUTE_LIMIT_MANAGEMENT_LISTING,
  ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES,
  ROUTE_REFER_AND_EARN,
  ROUTE_REWARDS_LANDING_PAGE,
  ROUTE_TRANSFERS_YOUR_SALARY,
  ROUTE_VELMORA_OFFERS,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import { routeNamed } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

type Service = {
  title: TextKey
  icon: ComponentType<DrawingProps>
  route: FreeRoute
  /** The name of the analytics event for a press. */
  event: string
}

/** The services under "More", by section. A service is hidden if the key that its route needs is restricted. */
const sections: { title: TextKey; needs?: string; services: Service[] }[] = [
  {
    title: 'moreScreen.sections.money',
    services: [
      {
        title: 'moreScreen.services.cardlessCash',
        icon: CashIcon,
        route: ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN,
        event: ClickEventCodes.MORE_CARDLESSCASH,
      },
      {
        title: 'moreScreen.services.transferBeneficiaries',
        icon: UsersIcon,
        route: ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES,
        event: ClickEventCodes.MORE_MTBENE,
      },
      {
        title: 'moreScreen.services.billBeneficiaries',
        icon: BillIcon,
        route: NAVIGATOR_BILL_PAYMENT_BENEFICIARY,
        event: ClickEventCodes.MORE_BPBENE,
      },
      {
        title: 'moreScreen.services.exchangeRates',
        icon: ChartIcon,
        route: NAVIGATOR_FOREX_ALERT,
        event: ClickEventCodes.MORE_EXCHANGERATES,
      },
      {
        title: 'moreScreen.services.transferSalary',
        icon: TransferIcon,
        route: ROUTE_TRANSFERS_YOUR_SALARY,
        event: ClickEventCodes.MORE_TRANSFERSALARY,
      },
      {
        title: 'moreScreen.services.otherInvestments',
        icon: InvestmentIcon,
        route: NAVIGATOR_VELMORA_SECURITIES,
        event: ClickEventCodes.MORE_OTHERINVESTMENTS,
      },
      {
        title: 'moreScreen.services.pimOnboarding',
        icon: PiggyBankIcon,
        route: NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK,
        event: ClickEventCodes.MORE_PIMONBOARDING,
      },
    ],
  },
  {
    title: 'moreScreen.sections.cards',
    needs: ActionKeys.CARDS_VIEW,
    services: [
      {
        title: 'moreScreen.services.cardControl',
        icon: CardIcon,
        route: ROUTE_CARD_CONTROL_LIST,
        event: ClickEventCodes.MORE_CARDCONTROL,
      },
      {
        title: 'moreScreen.services.instantCash',
        icon: SparklesIcon,
        route: ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
        event: ClickEventCodes.MORE_INSTANTCASH,
      },
      {
        title: 'moreScreen.services.cardLimit',
        icon: SettingsIcon,
        route: NAVIGATOR_CARD_LIMIT_MANAGEMENT,
        event: ClickEventCodes.MORE_CREDIT_CARD_LIMIT,
      },
      {
        title: 'moreScreen.services.newCard',
        icon: CardIcon,
        route: NAVIGATOR_CARD_ONBOARDING_STACK,
        event: ClickEventCodes.MORE_NEW_CREDIT_CARD,
      },
      {
        title: 'moreScreen.services.supplementaryCard',
        icon: UserPlusIcon,
        route: NAVIGATOR_CARD_SUPP_ONBOARDING_STACK,
        event: ClickEventCodes.MORE_SUPPLEMENTARY_CREDIT_CARD_APPLY,
      },
    ],
  },
  {
    title: 'moreScreen.sections.services',
    services: [
      {
        title: 'moreScreen.services.eStatements',
        icon: DocumentIcon,
        route: ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
        event: ClickEventCodes.MORE_ESTATEMENTS,
      },
      {
        title: 'moreScreen.services.limits',
        icon: SettingsIcon,
        route: ROUTE_LIMIT_MANAGEMENT_LISTING,
        event: ClickEventCodes.MORE_LIMIT_MANAGEMENT,
      },
      {
        title: 'moreScreen.services.notifications',
        icon: BellIcon,
        route: NAVIGATOR_APP_NOTIFICATION,
        event: ClickEventCodes.MORE_NOTIFICATIONSETTINGS,
      },
      {
        title: 'moreScreen.services.rewards',
        icon: StarIcon,
        route: ROUTE_REWARDS_LANDING_PAGE,
        event: ClickEventCodes.MORE_REWARDS,
      },
      {
        title: 'moreScreen.services.referAndEarn',
        icon: UsersIcon,
        route: ROUTE_REFER_AND_EARN,
        event: ClickEventCodes.MORE_REFERANDEARN,
      },
      {
        title: 'moreScreen.services.offers',
        icon: GiftIcon,
        route: ROUTE_VELMORA_OFFERS,
        event: ClickEventCodes.MORE_OFFERS,
      },
      {
        title: 'moreScreen.services.branches',
        icon: LocationIcon,
        route: NAVIGATOR_ATM_LOCATOR,
        event: ClickEventCodes.MORE_ATMBRANCH,
      },
      {
        title: 'moreScreen.services.help',
        icon: HelpIcon,
        route: ROUTE_CONTACTFORM_NAVIGATOR,
        event: ClickEventCodes.MORE_CONTACTUS,
      },
    ],
  },
]

/** The sections, without the services that are restricted for the customer. */
export function servicesFor(isWithheld: (key: string) => boolean) {
  const isThere = ({ route }: Service) => ![routeNamed(route)?.needs ?? []].flat().some(isWithheld)
  return sections
    .filter(({ needs }) => !needs || !isWithheld(needs))
    .map(({ title, services }) => ({ title, services: services.filter(isThere) }))
    .filter(({ services }) => services.length > 0)
}
