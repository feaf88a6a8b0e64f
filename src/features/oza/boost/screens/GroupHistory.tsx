import { Fragment, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Loaded, Page, PageFooter, Text } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { MoreIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_BOOST_GROUP_HISTORY,
  ROUTE_BOOST_MAKE_DEPOSIT_ERROR,
  ROUTE_BOOST_MAKE_DEPOSIT_LANDING,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useFreshRead } from '@/core/state/useFreshRead'
import { getFormattedDate } from '@/core/utils/dates'
import { openDeposit } from '../components/BoostDepositCard'
import { GroupCard } from '../components/GroupCard'
import { GroupHistoryFooter } from '../components/GroupHistoryFooter'
import { GroupOptions } from '../components/GroupOptions'
import { NewInterestRateBanner } from '../components/NewInterestRateBanner'
import { renderGroupHistoryAction } from '../components/historyEntries'
import { getChatHistoryDate } from '../dates'
import { isClosed, openWays, whyNoDeposit } from '../deposits'
import { inviteFriendsToBoost } from '../invitations'
import { rateText } from '../rates'
import { boostgroupHistory, ozaBoostFetchDeposits } from '../state'
import { type GroupDetails, OzaBoostGroupActionTypes } from '../types'
import { useBoostConfig } from '../useBoostConfig'

export default function GroupHistory({ route }: ScreenProps<typeof ROUTE_BOOST_GROUP_HISTORY>) {
  const { t } = useTranslation()
  const { groupCode } = route.params
  const details = useFreshRead(boostgroupHistory, groupCode, { hidesStale: true })
  const [showsOptions, setShowsOptions] = useState(false)
  const group = details.response && { ...details.response, groupCode }
  return (
    <Page
      title={group ? (group.groupName ?? groupCode) : undefined}
      headerRight={
        group && (
          <HeaderButton label={t('codes.oza.boost.groupHistory.menu.title')} onPress={() => setShowsOptions(true)}>
            <MoreIcon />
          </HeaderButton>
        )
      }
    >
      <Loaded state={details}>{(loaded) => <History group={{ ...loaded, groupCode }} />}</Loaded>
      {group && showsOptions && <GroupOptions group={group} onDismiss={() => setShowsOptions(false)} />}
    </Page>
  )
}

function History({ group }: { group: GroupDetails }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { groupCode, groupName = groupCode, memberContribution, totalAmount, expiryDate, history = [] } = group
  const config = useBoostConfig(group.slabName)
  const { minMemberInGroup, minInterestRate, maxInterestRate } = config
  const { mayDeposit, mayInvite } = openWays(config, group)
  const deposits = useFreshRead(ozaBoostFetchDeposits, undefined, { skip: !memberContribution })
  const deposit = deposits.response?.find((one) => one.groupCode === groupCode)

  // Newest first, directly below the group's figures.
  const entries = history.filter(({ action }) => action in OzaBoostGroupActionTypes).reverse()
  const lastChange = entries.find(({ action }) => action === OzaBoostGroupActionTypes.INTEREST_RATE_CHANGE)

  const makeDeposit = () => {
    if (whyNoDeposit(config, memberContribution, totalAmount))
      navigation.navigate(ROUTE_BOOST_MAKE_DEPOSIT_ERROR, {
        userContribution: memberContribution,
        currentGroupAmount: totalAmount,
      })
    else navigation.navigate(ROUTE_BOOST_MAKE_DEPOSIT_LANDING, { group })
  }

  return (
    <>
      {lastChange?.interestRate !== undefined && lastChange === entries[0] && (
        <NewInterestRateBanner
          key={entries.length}
          message={t('codes.oza.boost.groupHistory.newRate', { rate: rateText(lastChange.interestRate) })}
        />
      )}
      <GroupCard group={group} />
      {entries.map((entry, at) => (
        <Fragment key={entries.length - at}>
          {entry.date !== entries[at - 1]?.date && (
            <Text variant="paragraph5" grey align="center" role="heading">
              {getChatHistoryDate(entry.date)}
            </Text>
          )}
          {renderGroupHistoryAction(t, entry, groupName)}
          {entry === lastChange && !isClosed(group) && !!expiryDate && (
            <InfoMessageRow
              infoMessage={t('codes.oza.boost.groupHistory.info', {
                date: getFormattedDate(expiryDate),
                minMemberInGroup,
                minInterestRate,
              })}
            />
          )}
        </Fragment>
      ))}
      <PageFooter
        footer={
          <GroupHistoryFooter
            group={group}
            onViewMoreClick={deposit && (() => openDeposit(navigation, deposit))}
            onMakeDeposit={mayDeposit ? makeDeposit : undefined}
            onInviteFriends={mayInvite ? () => inviteFriendsToBoost(groupCode, maxInterestRate, group.link) : undefined}
          />
        }
      />
    </>
  )
}
