import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Section } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BankIcon,
  BanknoteIcon,
  CardIcon,
  CardsIcon,
  CashIcon,
  GlobeIcon,
  SendIcon,
  SettingsIcon,
  TransferIcon,
} from '@/core/components/icons/drawings'
import { ROUTE_LIMIT_MANAGEMENT_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getSectionData } from '@/core/utils/sections'
import { requestLimitManagementList, type SupportedLimit } from '../state'

const icons: Record<string, ReactElement<DrawingProps> | undefined> = {
  QRIN: <SendIcon />,
  QRPK: <SendIcon />,
  QROC: <SendIcon />,
  INFT: <GlobeIcon />,
  LOCAL: <BankIcon />,
  WAVA: <TransferIcon />,
  CCP: <CardIcon />,
  PMTO: <CardsIcon />,
  'cardless-cash': <CashIcon />,
  'Card control': <SettingsIcon />,
  'Cash deposit': <BanknoteIcon />,
}

export default function LimitManagementListScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const row = ({ serviceCode = '', label, categoryCode }: SupportedLimit) => {
    const code = serviceCode || label
    const title = t(`moreScreen.limitManagement.subCategories.${code}`, { defaultValue: label })
    const open = () => navigation.navigate(ROUTE_LIMIT_MANAGEMENT_VIEW, { serviceCode, categoryCode, title })
    return <ListRow key={code} testID={code} icon={icons[code]} title={title} onPress={open} />
  }
  return (
    <Page title={t('moreScreen.limitManagement.title')}>
      <Loaded state={useRead(requestLimitManagementList)}>
        {(limits) =>
          getSectionData(limits, 'categoryCode', { groupListParams: { iteratees: ['label'], orders: ['asc'] } }).map(
            ({ sectionLabel = '', data }) => (
              <Section
                key={sectionLabel}
                title={t(`moreScreen.limitManagement.categories.${sectionLabel}`, { defaultValue: sectionLabel })}
                gap="none"
              >
                {data.map(row)}
              </Section>
            ),
          )
        }
      </Loaded>
    </Page>
  )
}
