import { type ComponentProps, type ReactElement, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionItem, FilterChips, ListPage, TapToRefresh, Text } from '@/core/components'
import type { FooterProps } from '@/core/components/buttons/Footer'
import type { PageHeaderProps } from '@/core/components/layouts/Page'
import { SuspendedUserTile } from '@/core/gates/SuspendedUserTile'
import { useSession } from '@/core/session/useSession'
import { ListDescription } from '@/features/beneficiaries/shared/status'
import { shownNumber } from '../billerCodes'
import { billerName } from '../billerKits'
import { type BillFilter, getFilteredList, getFilters } from '../billerLookups'
import { useBillBeneficiaries } from '../hooks'
import { getIconInfo } from '../imageMap'
import { isPayable } from '../paymentRules'
import type { BillBeneficiary } from '../types'

type Props = PageHeaderProps &
  FooterProps &
  Pick<ComponentProps<typeof ListPage<BillBeneficiary>>, 'onViewableItemsChanged'> & {
    row: (beneficiary: BillBeneficiary) => ReactElement
    only?: (beneficiary: BillBeneficiary) => boolean
  }

/** A page of the saved billers and cards, with their filters. */
export function BillPaymentBeneficiaryList({ only = () => true, ...page }: Props) {
  const { t } = useTranslation()
  const { notActive } = useSession().sessionInfo
  const list = useBillBeneficiaries()
  const [filter, setFilter] = useState<BillFilter>()
  const all = list.response?.filter(only)
  const hasAny = Boolean(all?.length)
  return (
    <ListPage
      {...page}
      state={list}
      items={getFilteredList(all, filter)}
      empty={{
        title: t('billPaymentBeneficiaries.youHaveNoBeneficiaries'),
        text: t('billPaymentBeneficiaries.addOneNow'),
      }}
    >
      {notActive && <SuspendedUserTile extraPadding={false} />}
      {(hasAny || (list.loading && !all)) && <FilterChips filters={getFilters(t)} onFilterSelected={setFilter} />}
      {hasAny && !!list.error && <TapToRefresh onTap={list.retry} />}
    </ListPage>
  )
}

type RowProps = { beneficiary: BillBeneficiary; right?: ReactNode; onSelect: () => void }

/** Nickname and biller, and below them the number, or why the beneficiary can't be paid yet. */
export function BeneficiaryRow({ beneficiary, ...row }: RowProps) {
  const { t } = useTranslation()
  const { nickname, serviceTypeCode, serviceType } = beneficiary
  const line = (text: string) => (
    <Text variant="paragraph5" heighted grey>
      {text}
    </Text>
  )
  return (
    <ActionItem
      size="sm"
      alignRight="center"
      left={getIconInfo(serviceTypeCode)}
      middleText={nickname}
      middle={
        <>
          {line(billerName(t, serviceTypeCode, serviceType))}
          {isPayable(beneficiary) ? line(shownNumber(beneficiary)) : <ListDescription item={beneficiary} />}
        </>
      }
      {...row}
    />
  )
}
