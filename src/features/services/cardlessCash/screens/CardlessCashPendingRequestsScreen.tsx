import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Icon, ListRow, Loaded, Page, PageHeading, Section } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { CashIcon, MoreIcon, SmartphoneIcon, TasksIcon } from '@/core/components/icons/drawings'
import { OverlayActionMenu } from '@/core/components/sheets/OverlayActionMenu'
import { buildConfig } from '@/core/config/buildConfig'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import {
  type ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
  ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN,
  ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { CashWithheld } from '../components/CashWithheld'
import { isActiveRequest, RequestList } from '../components/RequestList'
import { fetchCCPendingReqsRequest } from '../state'

function CardlessCashIntro() {
  const { t } = useTranslation()
  return (
    <>
      <SegmentPicture path={`channel/${buildConfig.COUNTRY_CODE}/illustrations/{segment}/cardless-withdraw.svg`} />
      <PageHeading heading={t('cardlessCash.introTitle')} intro={t('cardlessCash.youHaveNoActiveRequests')} />
      <Section gap="none">
        <ListRow icon={<SmartphoneIcon />} title={t('cardlessCash.intro1')} />
        <ListRow icon={<CashIcon />} title={t('cardlessCash.intro2')} />
      </Section>
    </>
  )
}

type Props = ScreenProps<typeof ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN>

export default function CardlessCashPendingRequestsScreen({ navigation, route }: Props) {
  const { accountNumber } = route.params.productDetails
  const { t } = useTranslation()
  const isWithheld = useEntitlement().isActionRestricted(ActionKeys.SERVICES_CARDLESSCASH_REQUEST)
  const requests = useRead(fetchCCPendingReqsRequest, { accountNumber }, { hidesStale: true })
  const [showsMenu, setShowsMenu] = useState(false)
  const viewAll = () => {
    setShowsMenu(false)
    navigation.navigate(ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN, { accountNumber })
  }
  return (
    <Page
      title={t('global.cardlessCash')}
      headerRight={
        <HeaderButton label={t('kit.menu')} onPress={() => setShowsMenu(true)}>
          <MoreIcon />
        </HeaderButton>
      }
      action={
        !isWithheld && {
          label: t('cardlessCash.newCardlessCashRequest'),
          onPress: () => navigation.navigate(ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN, { accountNumber }),
        }
      }
    >
      <Loaded state={requests} isEmpty={() => false}>
        {(all) =>
          all.some(isActiveRequest) ? (
            <Section title={t('cardlessCash.activeRequests')}>
              <RequestList accountNumber={accountNumber} requests={all.filter(isActiveRequest)} />
            </Section>
          ) : isWithheld ? (
            <CashWithheld />
          ) : (
            <CardlessCashIntro />
          )
        }
      </Loaded>
      {showsMenu && (
        <OverlayActionMenu
          data={[
            {
              title: t('global.viewAllRequests'),
              icon: (
                <Icon chip>
                  <TasksIcon />
                </Icon>
              ),
            },
          ]}
          onItemSelected={viewAll}
          onDismiss={() => setShowsMenu(false)}
        />
      )}
    </Page>
  )
}
