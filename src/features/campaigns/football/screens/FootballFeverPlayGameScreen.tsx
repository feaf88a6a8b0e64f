/*
 * Runs the game for one transaction and trades its end for a prize. Misses go to the store under
 * the transaction's reference, and the end of the game sends issueFootballFeverCoupon, whether or
 * not a goal was scored. A voucher leads to the success screen, a failure to a message that
 * returns to the dashboard.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_FOOTBALL_FEVER_PLAY_GAME, ROUTE_FOOTBALL_FEVER_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { FootballGame } from '../game/FootballGame'
import { GAME_STATUS } from '../game/shots'
import { issueFootballFeverCoupon, shotMissed } from '../state'

export default function FootballFeverPlayGameScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_FOOTBALL_FEVER_PLAY_GAME>) {
  // What remains in rules are the thresholds and the number of tries, which go to the game
  // unchanged.
  const { transactionRefNo = '', isOzaPim, amountThreshold, validityDays, ...rules } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  // Kept in the store per transaction, so leaving and reopening the screen doesn't bring back used
  // tries.
  const missed = useAppSelector(({ footballFever }) => footballFever.misses[transactionRefNo] ?? 0)
  const { send, waiting } = useOrder(issueFootballFeverCoupon, {
    // The bank returns a prize only once, so the customer can't retry.
    lost: {
      heading: t('codes.oza.footballFever.game.lost.heading'),
      subHeading: t('codes.oza.footballFever.game.lost.message'),
      btnText: t('common.backToHome'),
      customerCare: true,
    },
    // The order of the fields matters: an amount in the voucher replaces the threshold, while
    // validityDays and isOzaPim replace whatever the voucher holds.
    onSuccess: (voucher) =>
      finishJourney(ROUTE_FOOTBALL_FEVER_SUCCESS, { amount: amountThreshold, ...voucher, validityDays, isOzaPim }),
    onError: () =>
      showMessage(navigation, {
        variant: 'error',
        closing: true,
        heading: t('codes.oza.footballFever.game.error.heading'),
        subHeading: t('codes.oza.footballFever.game.error.message'),
        btnText: t('codes.oza.footballFever.game.error.bottomCta'),
        navTo: backToDashboard,
      }),
  })
  // While the order is waiting, the game's button shows that it's busy.
  return (
    <Page title={t('codes.oza.footballFever.landing.header')}>
      <FootballGame
        {...rules}
        missed={missed}
        onMiss={() => dispatch(shotMissed(transactionRefNo))}
        isBusy={waiting}
        onEnd={({ gameStatus }) =>
          send({
            transactionRefNo,
            goal: gameStatus === GAME_STATUS.GOAL_SCORED,
            transactionType: 'INT_MONEY_TRANSFER',
          })
        }
      />
    </Page>
  )
}
