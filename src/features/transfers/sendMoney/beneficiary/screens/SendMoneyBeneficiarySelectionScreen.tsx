import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { FilterChips, Icon, InlineBanner, ListPage, LogoLoader, Sheet } from '@/core/components'
import { MoreIcon, PlusIcon } from '@/core/components/icons/drawings'
import { isCardSource } from '@/core/journey/sources'
import { SearchField } from '@/core/lists/SearchField'
import {
  type ROUTE_SEND_MONEY_BENEFICIARY_SELECTION,
  ROUTE_SEND_MONEY_BENEFICIARY_VIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { isOwnAccount } from '../../moneyTransferConstants'
import type { Payee } from '../../types'
import { PayeeRow } from '../components/PayeeRow'
import { getFilteredBeneList, getFilters, nameOfPayee, ownPayee, ServiceProviderValues } from '../filters'
import { fetchBeneficiaries } from '../state'
import { useAddBeneficiary } from '../useAddBeneficiary'
import { useBeneficiaryActions } from '../useBeneficiaryActions'
import { useBeneficiaryChoice } from '../useBeneficiaryChoice'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_BENEFICIARY_SELECTION>

export default function SendMoneyBeneficiarySelectionScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { manageBeneficiaries = true, source } = route.params
  const list = useRead(fetchBeneficiaries)
  const ownAccounts = useAppSelector((state) => state.moneyTransfer.accounts.listing?.destination?.accounts)
  const [query, setQuery] = useState('')
  const [filter, setFilter] = useState<ServiceProviderValues>(ServiceProviderValues.ALL)
  const [withActions, setWithActions] = useState<Payee>()
  const choice = useBeneficiaryChoice(() => navigation.goBack())
  const actions = useBeneficiaryActions()
  const add = useAddBeneficiary()

  const isCard = Boolean(source && isCardSource(source))
  const own = manageBeneficiaries ? [] : (ownAccounts ?? []).map(ownPayee)
  const filteredBeneficiaryList = list.response
    ? getFilteredBeneList([...list.response, ...own], { query, filter, source })
    : []
  const closeActions = () => setWithActions(undefined)
  const handleBeneSelection = (payee: Payee) =>
    manageBeneficiaries
      ? navigation.navigate(ROUTE_SEND_MONEY_BENEFICIARY_VIEW, { beneficiaryData: payee })
      : choice.choose(payee)

  const row = (payee: Payee) => (
    <PayeeRow
      payee={payee}
      onPress={() => handleBeneSelection(payee)}
      end={
        !isOwnAccount(payee) && (
          <Icon
            touchable
            testID="setShowBeneficiaryActions"
            themeVariant="neutral.BlueishGray"
            aria-label={t('sendMoney.actionsFor', { name: nameOfPayee(payee) })}
            onPress={() => setWithActions(payee)}
          >
            <MoreIcon />
          </Icon>
        )
      }
    />
  )

  return (
    <>
      <ListPage
        title={t(manageBeneficiaries ? 'sendMoney.beneficiaries' : 'sendMoney.selectBeneficiary')}
        state={list}
        items={filteredBeneficiaryList}
        row={row}
        empty={{
          title: t(query ? 'sendMoney.addBeneficiary.noBene.title2' : 'sendMoney.addBeneficiary.noBene.title'),
          text: add && t('sendMoney.addBeneficiary.noBene.subtitle'),
        }}
        action={
          add && { label: t('sendMoney.addBeneficiary.title'), icon: <PlusIcon />, transparent: true, onPress: add }
        }
      >
        <View>
          <SearchField label={t('sendMoney.searchBeneficiaries')} value={query} onChangeText={setQuery} />
          <FilterChips
            key={String(manageBeneficiaries)}
            filters={getFilters(t, isCard || manageBeneficiaries)}
            onFilterSelected={({ serviceType }) => setFilter(serviceType)}
          />
        </View>
        {isCard && <InlineBanner variant="info" message={t('sendMoney.ccDiscalimer')} />}
      </ListPage>
      {withActions && (
        <Sheet title={nameOfPayee(withActions)} onDismiss={closeActions}>
          <View>{actions.rowsFor(withActions, closeActions)}</View>
        </Sheet>
      )}
      {actions.sheet}
      {choice.sheets}
      {choice.waiting && <LogoLoader />}
    </>
  )
}
