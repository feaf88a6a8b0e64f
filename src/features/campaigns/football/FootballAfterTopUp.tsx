/*
 * Holds back the result of a top-up until it's known whether a game comes with it. The decision
 * sits in canPlayGame: undefined while open, true once saveFootballFeverLead succeeds, false if
 * that order fails or gets lost. Only true swaps the children for the success page, so a failed
 * report leaves the customer with the normal result.
 */
import { type ReactNode, useState } from 'react'
import { LogoLoader, LogoLoaderOpacity, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Reference } from '@/core/journey/ReceiptPage'
import { backToDashboard, navigate } from '@/core/navigation/navigationService'
import { ROUTE_FOOTBALL_FEVER_STACK } from '@/core/navigation/routeNames'
import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useOrder } from '@/core/state/useOrder'
import { Drawing } from '../shared/pictures'
import { useFootballPictures } from './pictures'
import { saveFootballFeverLead } from './state'
import { useFootBallbackTranslation, useFootBallConfiguration } from './useFootBallConfiguration'
import './texts'

type Props = {
  transRefNo?: string
  mwReferenceNo?: string
  /** The teenager's primary account. */
  fromAccountNo?: string
  amount: number
  /** The top-up's own result. */
  children: ReactNode
}

/** Around the result of a goal's top-up. One that earns a game is told to the bank, and the game is offered in its place. */
export function FootballAfterTopUp({ transRefNo, mwReferenceNo, fromAccountNo, amount, children }: Props) {
  // Without a configured threshold, no finite amount reaches infinity, so no game is reported.
  const { canLeadSave, amountThreshold = Number.POSITIVE_INFINITY, loading } = useFootBallConfiguration()
  const [canPlayGame, setCanPlayGame] = useState<boolean>()
  // The top-up has gone through, whatever becomes of the game.
  const noGame = () => setCanPlayGame(false)
  const { send } = useOrder(saveFootballFeverLead, {
    onSuccess: () => setCanPlayGame(true),
    onError: noGame,
    onLost: noGame,
  })
  // With a threshold of 100, a top-up of 100 is due and one of 99 isn't. The value stays true
  // while the order runs, because canPlayGame is set only when it settles. That keeps the opaque
  // loader over the result.
  const isDue =
    canPlayGame === undefined && canLeadSave && amount >= amountThreshold && !!mwReferenceNo && !!fromAccountNo
  useOnVisit(() => isDue && send({ fromAccountNo, transactionRefNo: mwReferenceNo, amount }), isDue)

  if (canPlayGame) return <PimFootballFeverTopUpSuccess transRefNo={transRefNo} />
  return (
    <>
      {children}
      {(loading || isDue) && <LogoLoader backgroundOpacity={LogoLoaderOpacity.OPAQUE} />}
    </>
  )
}

function PimFootballFeverTopUpSuccess({ transRefNo }: { transRefNo?: string }) {
  const translate = useFootBallbackTranslation()
  const text = (key: string) => translate(`footballFever.entryPoint.mtSuccess.${key}`)
  const { earned } = useFootballPictures()
  useBackKey(backToDashboard)
  // The dashboard comes first, so the game is opened from there and not on top of the finished
  // top-up.
  const play = () => {
    backToDashboard()
    navigate(ROUTE_FOOTBALL_FEVER_STACK, { isOzaPim: true })
  }
  return (
    <ResultPage
      picture={<Drawing uri={earned} width={180} height={180} />}
      title={`${text('heading')}\n${text('title')}`}
      text={text('message')}
      action={{ label: text('info'), onPress: play }}
      secondary={{ label: text('primaryButton'), onPress: backToDashboard }}
    >
      {!!transRefNo && <Reference label={text('transRefNo')} reference={transRefNo} />}
    </ResultPage>
  )
}
