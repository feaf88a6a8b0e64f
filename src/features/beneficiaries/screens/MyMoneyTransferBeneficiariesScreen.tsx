import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { ActionItem, AvatarText, Banner, BannerVariant, FilterChips, ListPage, TapToRefresh } from '@/core/components'
import type { ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { BeneficiariesOptionModal } from '../components/BeneficiariesOptionModal'
import { BENEFICIARY_KINDS, BeneficiaryFilterTypes, detailRouteOf } from '../shared/beneficiaryEnums'
import { filterBeneficiaries } from '../shared/listRules'
import { ListDescription } from '../shared/status'
import { useTransferBeneficiaries } from '../shared/useTransferBeneficiaries'

export default function MyMoneyTransferBeneficiariesScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES>) {
  const { t } = useTranslation()
  const {
    isBeneDeletedSuccessfully,
    addBeneficiary = false,
    filterKey: shownFirst = BeneficiaryFilterTypes.ALL,
  } = route.params ?? {}
  const { isActionRestricted } = useEntitlement()
  const mayAdd = ![ActionKeys.BENEFICIARY_ADD, ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD].some(isActionRestricted)
  const list = useTransferBeneficiaries()
  const [filterKey, setFilterKey] = useState(shownFirst)
  const [isChoosing, setIsChoosing] = useState(addBeneficiary && mayAdd)

  useEffect(
    () => navigation.addListener('blur', () => navigation.setParams({ isBeneDeletedSuccessfully: false })),
    [navigation],
  )

  const filters = (['ALL', ...BENEFICIARY_KINDS] as const)
    .map((kind, key) => ({ key: key as BeneficiaryFilterTypes, text: t(`moneyTransferBeneficiaries.filter.${kind}`) }))
    .filter(
      ({ key }) =>
        key !== BeneficiaryFilterTypes.QUICK_REMIT || !isActionRestricted(ActionKeys.MONEYTRANSFERS_QUICKREMIT_VIEW),
    )
  const hasAny = Boolean(list.response?.length)
  const shownKey = hasAny ? filterKey : BeneficiaryFilterTypes.ALL

  return (
    <>
      <ListPage
        title={t('moneyTransferBeneficiaries.title')}
        state={list}
        items={filterBeneficiaries(list.response ?? [], list.qrBeneficiaries, shownKey)}
        onRetry={list.retry}
        empty={{
          title: t(hasAny ? 'moneyTransferBene.youHaveNoBeneficiaries' : 'moneyTransferBene.youHaveAllBeneficiaries'),
          text: mayAdd ? t('moneyTransferBene.addonenow') : undefined,
        }}
        action={
          mayAdd && {
            label: t('moneyTransferBeneficiaries.add'),
            analyticsId: ClickEventCodes.ADD_BENEFICIARY,
            onPress: () => setIsChoosing(true),
          }
        }
        row={(beneficiary) => (
          <ActionItem
            size="sm"
            left={<AvatarText label={beneficiary.nickname || beneficiary.fullName} />}
            middleText={beneficiary.nickname || beneficiary.fullName}
            middle={<ListDescription item={beneficiary} />}
            onSelect={() => navigation.navigate(detailRouteOf(beneficiary), { beneficiary, filterKey })}
          />
        )}
      >
        <Banner
          visible={isBeneDeletedSuccessfully}
          variant={BannerVariant.SUCCESS}
          leftText={t('moneyTransferBeneficiaries.deleted')}
        />
        {(hasAny || (list.loading && !list.response)) && (
          <FilterChips
            filters={filters}
            initialValueProps={filters.find(({ key }) => key === shownFirst)}
            onFilterSelected={({ key }) => setFilterKey(key)}
          />
        )}
        {hasAny && !!list.error && <TapToRefresh onTap={list.retry} />}
      </ListPage>
      {mayAdd && <BeneficiariesOptionModal visible={isChoosing} onHide={setIsChoosing} />}
    </>
  )
}
