import { useTranslation } from 'react-i18next'
import { ListRow, Page, Permission, ProductStatus, Section, SkeletonRows } from '@/core/components'
import { BellIcon, CardIcon, ClockIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CARD_ACTIVATION,
  ROUTE_CARD_CONTROL,
  type ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW,
  ROUTE_PIMPARENT_NOTIFICATIONS_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useFreshRead } from '@/core/state/useFreshRead'
import { maskNumber } from '@/core/utils/masks'
import { ozaPimAccounts } from '@/features/products/holdings/state'
import { getCustomerName } from '@/features/products/shared/productUtilities'
import { StatusChip } from '../../components/StatusChip'
import type { Child } from '../../routes'
import { ozaPimNotifications, pimChildCards } from '../../state'
import { getParentActionItems, OzaPimActions } from '../actions'
import { childCardsOf } from '../childCards'
import { ChildInfoCard } from '../components/ChildInfoCard'

const paying: string[] = [OzaPimActions.SCHEDULE_POCKET_MONEY, OzaPimActions.SEND_MONEY]

export default function PimParentChildAccountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW>) {
  const { t } = useTranslation()
  const opened = route.params.productDetails ?? {}
  const accounts = useFreshRead(ozaPimAccounts).response?.accounts
  const account = accounts?.find(({ accountNo }) => accountNo === opened.accountNo) ?? opened
  const { accountNo = '', customerCif = '', customerName, avatarLink, gender, status } = account
  const child: Child = { title: getCustomerName(customerName), accountNo, customerCif, avatarLink, gender }
  const notifications = useFreshRead(ozaPimNotifications, { teenCif: customerCif })
  const waiting = notifications.response?.length
  const cards = useFreshRead(pimChildCards, { teenCif: customerCif })
  const { pendingActivationCards, debitCardList } = childCardsOf(cards.response)
  const isActivated = status !== ProductStatus.PENDING_ACTIVATION

  return (
    <Page title={t('codes.oza.pim.parent.dashboard.header')}>
      <ChildInfoCard child={child} account={account} />
      {[cards, notifications].some(({ loading, response }) => loading && !response) ? (
        // Waits for both responses, because a late one would move the rows that the customer is about to press.
        <SkeletonRows count={6} />
      ) : (
        <>
          <Section gap="none">
            {isActivated ? (
              <ListRow
                icon={<BellIcon />}
                title={t('codes.oza.pim.parent.dashboard.notifications')}
                text={waiting ? t('codes.oza.pim.parent.dashboard.waiting', { count: waiting }) : undefined}
                onPress={() => navigation.navigate(ROUTE_PIMPARENT_NOTIFICATIONS_LIST, child)}
              />
            ) : (
              <ListRow
                left={
                  <StatusChip tone="warning">
                    <ClockIcon />
                  </StatusChip>
                }
                title={t('codes.oza.pim.parent.dashboard.notActivated.title')}
                text={t('codes.oza.pim.parent.dashboard.notActivated.message')}
              />
            )}
            <Permission restrictKeys={[ActionKeys.PIMPARENT_CHILDCARDCONTROL]}>
              {pendingActivationCards.map((cardDetails) => (
                <ListRow
                  key={cardDetails.encryptedCardNumber}
                  icon={<CardIcon />}
                  title={t('codes.oza.pim.parent.dashboard.activateCard')}
                  text={t('codes.oza.pim.parent.dashboard.activateCardText', {
                    number: maskNumber(cardDetails.cardNo),
                  })}
                  onPress={() => navigation.navigate(ROUTE_CARD_ACTIVATION, { cardDetails })}
                />
              ))}
            </Permission>
          </Section>
          <Section title={t('codes.oza.pim.parent.dashboard.actionsHeader', { name: child.title })} gap="none">
            {getParentActionItems(t)
              .filter(({ id }) => id !== OzaPimActions.CARD_CONTROL || debitCardList.length > 0 || cards.error)
              .map(({ id, text, icon: Drawing, route: opens, analyticsId, accessKeys }) => (
                <Permission key={id} restrictKeys={[...accessKeys]}>
                  <ListRow
                    icon={<Drawing />}
                    title={text}
                    text={id === OzaPimActions.CARD_CONTROL && cards.error ? t('common.tryAgain') : undefined}
                    analyticsId={analyticsId}
                    disabled={id === OzaPimActions.CARD_CONTROL ? cards.loading : !isActivated && paying.includes(id)}
                    onPress={() =>
                      opens !== ROUTE_CARD_CONTROL
                        ? navigation.navigate(opens, child)
                        : debitCardList[0]
                          ? navigation.navigate(opens, { cardDetails: debitCardList[0] })
                          : cards.retry()
                    }
                  />
                </Permission>
              ))}
          </Section>
        </>
      )}
    </Page>
  )
}
