import type { Translate } from '@/core/i18n/textKeys'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, OutlinedCard, Text } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  ArrowDownIcon,
  ArrowUpIcon,
  FlagIcon,
  LogOutIcon,
  PiggyBankIcon,
  UserPlusIcon,
} from '@/core/components/icons/drawings'
import { fitLine } from '@/core/components/cards/fitLine'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf, tintOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { aed } from '@/core/utils/amounts'
import { rateText } from '../rates'
import { type HistoryEntry, OzaBoostGroupActionTypes } from '../types'

type EntryProps = { memberName: string; des?: string; icon: ReactElement<DrawingProps>; isYou?: boolean }
type CardProps = EntryProps & { middle: string; isBank?: boolean; isDeposit?: boolean }

function GroupHistoryMessageCard({ memberName, des, middle, icon, isYou, isBank, isDeposit }: CardProps) {
  const theme = useTheme()
  return (
    <View accessible style={[styles.bubble, isYou && styles.own]}>
      <Text variant="caption2" grey={!isBank} color={isBank ? inkOf(theme, 'action') : undefined}>
        {memberName}
      </Text>
      <OutlinedCard row style={isYou && { backgroundColor: tintOf(theme.get('action')) }}>
        <View style={styles.words}>
          {!!des && <Text variant={isBank ? 'subtitle2Bold' : 'paragraph5'}>{des}</Text>}
          <Text {...(isDeposit && fitLine)} variant={isDeposit ? 'subtitle1Bold' : 'paragraph4'}>
            {middle}
          </Text>
        </View>
        <Icon chip>{icon}</Icon>
      </OutlinedCard>
    </View>
  )
}

const GroupHistoryMemberRow = ({ memberName, des, icon, isYou }: EntryProps) => (
  <View accessible style={[styles.line, isYou && styles.own]}>
    <Icon themeVariant="neutral.BlueishGray">{icon}</Icon>
    <Text wrap variant="subtitle3">
      {memberName} <Text grey>{des}</Text>
    </Text>
  </View>
)

/** Renders one entry of a group's history. Skips unknown kinds, and rate changes without the new rate. */
export function renderGroupHistoryAction(t: Translate, entry: HistoryEntry, name: string) {
  const { isYou, amount = 0, interestRate, prevInterestRate = 0 } = entry
  const memberName = isYou
    ? t('codes.oza.boost.groupHistory.you')
    : entry.memberName || t('codes.oza.boost.groupHistory.member')
  const who = { memberName, isYou }
  switch (entry.action) {
    case OzaBoostGroupActionTypes.CREATED:
      return (
        <GroupHistoryMessageCard
          {...who}
          icon={<FlagIcon />}
          middle={`${t('codes.oza.boost.groupHistory.createDes', { name })} ${t('codes.oza.boost.groupHistory.createMiddle')}`}
        />
      )
    case OzaBoostGroupActionTypes.JOINED:
      return (
        <GroupHistoryMemberRow
          {...who}
          icon={<UserPlusIcon />}
          des={t(isYou ? 'codes.oza.boost.groupHistory.youJoinDes' : 'codes.oza.boost.groupHistory.joinDes')}
        />
      )
    case OzaBoostGroupActionTypes.LEFT:
      return (
        <GroupHistoryMemberRow
          {...who}
          icon={<LogOutIcon />}
          des={t(isYou ? 'codes.oza.boost.groupHistory.youLeftDes' : 'codes.oza.boost.groupHistory.leftDes')}
        />
      )
    case OzaBoostGroupActionTypes.MONEY_ADDED:
      return (
        <GroupHistoryMessageCard
          {...who}
          isDeposit
          icon={<PiggyBankIcon />}
          des={t('codes.oza.boost.groupHistory.depositeMiddle')}
          middle={aed(amount)}
        />
      )
    case OzaBoostGroupActionTypes.INTEREST_RATE_CHANGE:
      if (interestRate === undefined) return null
      return (
        <GroupHistoryMessageCard
          isBank
          memberName={t('codes.oza.boost.groupHistory.velmoraBank')}
          icon={interestRate > prevInterestRate ? <ArrowUpIcon /> : <ArrowDownIcon />}
          des={t('codes.oza.boost.groupHistory.interestFromTo', {
            pimInterest: rateText(interestRate),
            prevInterestRate: rateText(prevInterestRate),
          })}
          middle={t('codes.oza.boost.groupHistory.revisedInterest')}
        />
      )
    default:
      return null
  }
}

const styles = StyleSheet.create({
  bubble: { width: '85%', gap: spacing.xs },
  own: { alignSelf: 'flex-end' },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
})
