import { type ReactElement, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AvatarText, Button, Icon, LogoLoader, Page, Section, SkeletonRows, TapToRefresh } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BankIcon,
  ClockIcon,
  GlobeIcon,
  PlusIcon,
  SendIcon,
  SmartphoneIcon,
  SwapIcon,
  UsersIcon,
} from '@/core/components/icons/drawings'
import { Awaited, InTurn } from '@/core/components/loaders/InTurn'
import { backToDashboard } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  ROUTE_SEND_MONEY_BENEFICIARY_SELECTION,
  type ROUTE_SEND_MONEY_LANDING_PAGE,
  ROUTE_SEND_MONEY_MAIN_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { useFetchM2MRegistrations } from '../../../mobile/useFetchM2MRegistrations'
import { canPay, getFilteredBeneList, nameOfPayee, ownPayee, ServiceProviderValues } from '../../beneficiary/filters'
import { fetchBeneficiaries } from '../../beneficiary/state'
import { useAddBeneficiary } from '../../beneficiary/useAddBeneficiary'
import { fetchAccountsRequest } from '../../state'
import type { Payee } from '../../types'
import { AccountBeneficiaryPickerSheet } from '../components/AccountBeneficiaryPickerSheet'
import { RecentTransfers } from '../components/RecentTransfers'
import { SHORTCUT_SIZE, Shortcuts } from '../components/Shortcuts'
import { Tiles } from '../components/Tiles'

const { VLM, LOC, INT, FAV } = ServiceProviderValues
const kinds = [
  [VLM, <SwapIcon key={VLM} />],
  [LOC, <BankIcon key={LOC} />],
  [INT, <GlobeIcon key={INT} />],
] as const

/** Together with the button that adds one, they fill two rows. */
const MOST_FAVOURITES = 7

const chip = (drawing: ReactElement<DrawingProps>) => (
  <Icon chip chipSize={SHORTCUT_SIZE}>
    {drawing}
  </Icon>
)

export default function SendMoneyLandingScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_SEND_MONEY_LANDING_PAGE>) {
  const { t } = useTranslation()
  const { isActionRestricted } = useEntitlement()
  const accounts = useRead(fetchAccountsRequest)
  const beneficiaries = useRead(fetchBeneficiaries)
  const add = useAddBeneficiary()
  const [picking, setPicking] = useState<typeof VLM | typeof LOC | typeof INT>()
  const mobile = useFetchM2MRegistrations()
  const offersMobile = !isActionRestricted(ActionKeys.MONEYTRANSFER_M2M_VIEW)

  const pay = (beneficiary?: Payee) => navigation.navigate(ROUTE_SEND_MONEY_MAIN_SCREEN, { beneficiary })
  const goBack = () => {
    navigation.setParams({ enableBack: false })
    backToDashboard()
  }
  const among = (filter: ServiceProviderValues) =>
    beneficiaries.response && getFilteredBeneList(beneficiaries.response, { filter })
  const { source, destination } = accounts.response ?? {}
  const isPayable = (payee: Payee) => source?.accounts?.some((account) => canPay(account, payee))
  const own = destination?.accounts?.map(ownPayee).filter(isPayable)

  return (
    <Page title={t('sendMoney.title')} onBack={route.params?.enableBack ? goBack : false}>
      <Button icon={<SendIcon />} onPress={() => pay()}>
        {t('sendMoney.landing.newTransfer')}
      </Button>
      <Section title={t('sendMoney.landing.sendTo')}>
        <Shortcuts
          items={[
            ...kinds.map(([kind, drawing]) => ({
              label: t(`sendMoney.landing.${kind}`),
              mark: chip(drawing),
              onPress: () => setPicking(kind),
            })),
            offersMobile && {
              label: t('sendMoney.landing.mobile'),
              mark: chip(<SmartphoneIcon />),
              onPress: mobile.open,
            },
          ]}
        />
      </Section>
      <Tiles
        items={[
          {
            icon: <ClockIcon />,
            title: t('sendMoney.trackManage'),
            onPress: () => navigation.navigate(NAVIGATOR_MONEY_TRANSFER_DASHBOARD),
          },
          {
            icon: <UsersIcon />,
            title: t('sendMoney.beneficiaries'),
            onPress: () => navigation.navigate(ROUTE_SEND_MONEY_BENEFICIARY_SELECTION, { manageBeneficiaries: true }),
          },
        ]}
      />
      <Section title={t('sendMoney.favorites')}>
        <Shortcuts
          items={[
            add && { label: t('sendMoney.addBeneficiary.title'), mark: chip(<PlusIcon />), onPress: add },
            ...(among(FAV) ?? []).slice(0, MOST_FAVOURITES).map((payee) => ({
              label: nameOfPayee(payee),
              mark: <AvatarText label={payee.fullName ?? payee.nickname} size={SHORTCUT_SIZE} />,
              onPress: () => pay(payee),
            })),
          ]}
        />
        {!!beneficiaries.error && (
          <TapToRefresh title={t('sendMoney.landing.favoritesFailed')} onTap={beneficiaries.retry} />
        )}
      </Section>
      <InTurn
        meanwhile={
          <Section title={t('sendMoney.landing.recent')} gap="none">
            <SkeletonRows count={3} />
          </Section>
        }
      >
        <>
          {/* The favourites above may fill a second row. */}
          {beneficiaries.loading && <Awaited />}
          <RecentTransfers />
        </>
      </InTurn>
      {picking && (
        <AccountBeneficiaryPickerSheet
          title={t(`sendMoney.landing.${picking}`)}
          state={picking === VLM ? accounts : beneficiaries}
          items={picking === VLM ? own : among(picking)}
          onSelect={pay}
          onAdd={picking === VLM ? undefined : add}
          onDismiss={() => setPicking(undefined)}
        />
      )}
      {mobile.waiting && <LogoLoader />}
    </Page>
  )
}
