import type { Translate } from '@/core/i18n/textKeys'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler'
import { Button, Icon, Text, Touchable } from '@/core/components'
import { ChevronDownIcon, ChevronUpIcon } from '@/core/components/icons/drawings'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ReviewList } from '@/core/journey/ReviewList'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { isClosed } from '../deposits'
import { rateText } from '../rates'
import type { Group } from '../types'

type Props = {
  group: Group
  onViewMoreClick?: () => void
  /** Undefined once the group is full. */
  onMakeDeposit?: () => void
  onInviteFriends?: () => void
}

const renderSlideUpContent = (
  t: Translate,
  { interestRate, depositStartDate, maturityDate }: Group,
  onViewMoreClick?: () => void,
) => (
  <>
    <ReviewList
      rows={[
        {
          label: t('codes.oza.boost.groupHistory.myInterestRate'),
          value:
            interestRate === undefined
              ? null
              : t('codes.oza.boost.dashboard.deposits.interestRate', { rate: rateText(interestRate) }),
        },
        {
          label: t('codes.oza.boost.groupHistory.myDepositStartDate'),
          value: getFormattedDate(depositStartDate),
        },
        { label: t('codes.oza.boost.makeDeposit.review.maturity'), value: getFormattedDate(maturityDate) },
      ]}
    />
    {onViewMoreClick && (
      <Button link onPress={onViewMoreClick}>
        {t('codes.oza.boost.groupHistory.viewMore')}
      </Button>
    )}
  </>
)

/** The member's actions, below a section with the member's own figures that opens on a tap or a fling. */
export function GroupHistoryFooter({ group, onViewMoreClick, onMakeDeposit, onInviteFriends }: Props) {
  const { t } = useTranslation()
  const [isOpen, setOpen] = useState(false)
  const { memberContribution } = group
  const fling = Gesture.Fling()
    .direction(Directions.UP | Directions.DOWN)
    .runOnJS(true)
    .onStart(() => setOpen(!isOpen))
  return (
    <>
      {!!memberContribution && (
        <GestureDetector gesture={fling}>
          <View collapsable={false}>
            <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.handle}>
              <Text
                wrap
                variant="subtitle3"
              >{`${t('codes.oza.boost.groupHistory.myInvest')}: ${aed(memberContribution)}`}</Text>
              <Icon>{isOpen ? <ChevronDownIcon /> : <ChevronUpIcon />}</Icon>
            </Touchable>
          </View>
        </GestureDetector>
      )}
      {isOpen && renderSlideUpContent(t, group, onViewMoreClick)}
      {!isClosed(group) && (
        <View style={styles.buttons}>
          {onMakeDeposit ? (
            <View style={styles.half}>
              <Button onPress={onMakeDeposit}>{t('codes.oza.boost.groupHistory.footerButton1')}</Button>
            </View>
          ) : (
            <Text grey style={styles.half}>
              {t('codes.oza.boost.depositError.notAccepting')}
            </Text>
          )}
          {onInviteFriends && (
            <View style={styles.half}>
              <Button transparent onPress={onInviteFriends}>
                {t('codes.oza.boost.groupHistory.footerButton2')}
              </Button>
            </View>
          )}
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  handle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: TOUCH_TARGET },
  buttons: { flexDirection: 'row', gap: spacing.sm },
  half: { flex: 1 },
})
