/*
 * Draws the card at the top of a goal: its animation, the saved balance, a progress bar, the
 * remaining and target amounts, and a share button. The bar and the remaining amount are worked
 * out from the same balance and target, so they change together when the goal does.
 */
import { StyleSheet, View } from 'react-native'
import { Balance, Icon, ProgressBar, Text, Touchable } from '@/core/components'
import { ShareIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { aed } from '@/core/utils/amounts'
import { Film } from '@/features/campaigns/shared/pictures'
import { onShare } from '@/features/oza/pim/child/onShare'
import { Fact } from '../../../shared/Fact'
import { progressOf, remainingOf } from '../../../shared/goalProgress'
import type { Goal } from '../../../shared/types'
import { Tile } from '../../components/cards'

/**
 * Only the two amounts are needed from the goal. The animation and share addresses come from the
 * caller, which chooses them by category and status.
 */
type Props = { goalDetails: Pick<Goal, 'goalAmount' | 'availableBalance'>; animationUrl: string; shareUrl: string }

export function PimChildGoalAmountCard({
  goalDetails: { goalAmount, availableBalance },
  animationUrl,
  shareUrl,
}: Props) {
  const text = useTexts('codes.oza.pim.child.goals.view.goalAmountCard')
  // The film is keyed by its address, so a different animation is mounted anew instead of reusing
  // the old player, and it plays without looping.
  return (
    <Tile>
      <Film key={animationUrl} url={animationUrl} loop={false} width={140} height={140} />
      <View style={styles.middle}>
        <Text grey>{text('savings')}</Text>
        <Balance centered size="page" currency="AED" amount={availableBalance} />
      </View>
      <ProgressBar progress={progressOf(availableBalance, goalAmount)} height={8} />
      <Fact label={text('remainingAmount')} value={aed(remainingOf(availableBalance, goalAmount))} />
      <Fact label={text('goalAmount')} value={aed(goalAmount)} />
      <Touchable
        aria-label={text('share')}
        onPress={() => onShare({ url: shareUrl, message: text('shareMessage') })}
        style={styles.share}
      >
        <Icon themeVariant="neutral.BlueishGray">
          <ShareIcon />
        </Icon>
      </Touchable>
    </Tile>
  )
}

/**
 * The share button is taken out of the layout flow and pinned to the top corner. Using end instead
 * of right puts it on the left in right-to-left languages, and the padding enlarges the touch area
 * around the icon.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center' },
  share: { position: 'absolute', top: 0, end: 0, padding: spacing.md },
})
