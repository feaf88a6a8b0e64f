/*
 * Keeps the top-up's result on screen while a qualifying amount is reported through
 * saveFootballFeverLead, then replaces it with a page that offers the game. The configuration and
 * the props decide whether a report is due, and the order's callbacks settle canPlayGame. Since
 * the report is secondary, the result is visible before, during and after an unsuccessful one.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LogoLoader, LogoLoaderOpacity, Page } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { spacing } from '@/core/components/spacing/Spacer'
import type { KeyIn } from '@/core/i18n/textKeys'
import { Reference } from '@/core/journey/ReceiptPage'
import { useOutcome } from '@/core/navigation/leaving'
import { backToDashboard, navigate } from '@/core/navigation/navigationService'
import { ROUTE_FOOTBALL_FEVER_STACK } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useOrder } from '@/core/state/useOrder'
import { Drawing } from '../../shared/pictures'
import { useFootballPictures } from '../pictures'
import { saveFootballFeverLead } from '../state'
import '../texts'
import { useFootBallbackTranslation, useFootBallConfiguration } from '../useFootBallConfiguration'

type Props = {
  transRefNo?: string
  mwReferenceNo?: string
  /** The teenager's primary account. */
  fromAccountNo?: string
  amount: number
  /** The result page of the top-up. */
  children: ReactNode
}

/**
 * Wraps the result of a goal's top-up. If the top-up earns a game, it is reported to the bank, and the game's page
 * replaces the result.
 */
export function FootballAfterTopUp({ transRefNo, mwReferenceNo, fromAccountNo, amount, children }: Props) {
  // The default is infinity, so a configuration without a threshold earns no game, however large
  // the top-up.
  const { canLeadSave, amountThreshold = Number.POSITIVE_INFINITY } = useFootBallConfiguration()
  // Undefined means undecided, and only in that state can a report be due. Both true and false
  // therefore prevent a second report from this mounted component.
  const [canPlayGame, setCanPlayGame] = useState<boolean>()
  // A failure only affects the game. The top-up itself was successful.
  const noGame = () => setCanPlayGame(false)
  // The loader depends on waiting alone. While the configuration is still loading, the result is
  // shown without a cover.
  const { send: onLeadSave, waiting: isLeadSaving } = useOrder(saveFootballFeverLead, {
    onSuccess: () => setCanPlayGame(true),
    onError: noGame,
    onLost: noGame,
  })
  // The threshold is inclusive: at 100, a top-up of 100 counts and 99 doesn't. Both the reference
  // and the account must be there, as the order sends them.
  const isDue =
    canPlayGame === undefined && canLeadSave && amount >= amountThreshold && !!mwReferenceNo && !!fromAccountNo
  useOnFocus(() => isDue && onLeadSave({ fromAccountNo, transactionRefNo: mwReferenceNo, amount }), isDue)

  // From here on the children are unmounted, so state kept inside the result page is lost.
  if (canPlayGame) return <PimFootballFeverTopUpSuccess transRefNo={transRefNo} />
  return (
    <>
      {children}
      {/* Semi-transparent, so that the top-up's result stays readable. */}
      {isLeadSaving && <LogoLoader backgroundOpacity={LogoLoaderOpacity.MEDIUM_OPACITY} />}
    </>
  )
}

function PimFootballFeverTopUpSuccess({ transRefNo }: { transRefNo?: string }) {
  const translate = useFootBallbackTranslation()
  // KeyIn limits the keys to this group of texts, so a misspelt one fails type checking.
  const text = (key: KeyIn<'footballFever.entryPoint.mtSuccess'>) =>
    translate(`footballFever.entryPoint.mtSuccess.${key}`)
  const { earned } = useFootballPictures()
  useBackKey(backToDashboard)
  useOutcome()
  // Going to the dashboard first takes the customer out of the top-up before the game is opened.
  // In the reverse order, the game would be left again at once.
  const play = () => {
    backToDashboard()
    navigate(ROUTE_FOOTBALL_FEVER_STACK, { isOzaPim: true })
  }
  return (
    <Page
      header={null}
      imageBgProps={{ showImageBackground: true }}
      action={{ label: text('info'), onPress: play }}
      secondary={{ label: text('primaryButton'), onPress: backToDashboard }}
    >
      <View style={styles.middle}>
        <MessageBlock centered title={text('heading')} />
        {!!transRefNo && <Reference label={text('transRefNo')} reference={transRefNo} />}
        <MessageBlock
          centered
          mark={<Drawing uri={earned} width={160} height={160} />}
          title={text('title')}
          titleVariant="heading5"
          text={text('message')}
        />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ middle: { flexGrow: 1, justifyContent: 'center', gap: spacing.md } })
