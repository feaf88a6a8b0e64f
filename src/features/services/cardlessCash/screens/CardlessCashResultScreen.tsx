import { useTranslation } from 'react-i18next'
import { ListRow, Permission } from '@/core/components'
import { LocationIcon } from '@/core/components/icons/drawings'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_ATM_LOCATOR,
  ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
  type ROUTE_CARDLESS_CASH_RESULT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import '../texts'

export default function CardlessCashResultScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARDLESS_CASH_RESULT>) {
  const { referenceNumber, amount, accountNumber } = route.params
  const { t } = useTranslation()
  return (
    <ReceiptPage
      title={t('cardlessCash.cardlessCashCodeSent')}
      text={t('cardlessCash.beforeMidnight')}
      reference={referenceNumber}
      summary={{ amount, currency: 'AED' }}
      doneLabel={t('cardlessCash.backToCardlessCashRequests')}
      onDone={() => finishJourney(ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN, { productDetails: { accountNumber } })}
    >
      <Permission restrictKeys={[ActionKeys.SERVICES_ATMBRANCHLOCATOR_VIEW]}>
        <ListRow
          icon={<LocationIcon />}
          title={t('cardlessCash.findTheClosestATM')}
          text={t('cardlessCash.useATMLocator')}
          onPress={() => navigation.navigate(NAVIGATOR_ATM_LOCATOR)}
        />
      </Permission>
    </ReceiptPage>
  )
}
