/*
 * Decides where the signature journey begins by reading the customer's signature status. A waiting
 * page shows while the read runs, then routeFor names the next screen from the status and the
 * journey type. If it names none, the screen stays and explains that the cheque book needs a
 * signature first.
 */
import { useState } from 'react'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { WaitingPage } from '@/core/components/layouts/WaitingPage'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_CASA_CHEQUE_BOOK_REQUEST,
  ROUTE_SIGNATURE_CPATURE_FAILED,
  ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
  ROUTE_SIGNATURE_CPATURE_SIGN_EXIST,
  ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { isCheckbookJourney, signatureExists, SignatureUploadStatus } from '../state'

type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN>

/** The next screen for a status. None if a cheque book lacks its signature: this screen explains that first. */
function routeFor(signStatus: string, isForChequeBook: boolean) {
  // A completed signature lets a cheque book request go straight on, while other journeys learn
  // that one exists.
  if (signStatus === SignatureUploadStatus.COMPLETED)
    return isForChequeBook ? ROUTE_CASA_CHEQUE_BOOK_REQUEST : ROUTE_SIGNATURE_CPATURE_SIGN_EXIST
  if (signStatus === SignatureUploadStatus.PENDING_WITH_FE) return ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS
  // Any other status means a signature has to be captured.
  return isForChequeBook ? undefined : ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO
}

export default function SignatureFirstScreen({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.firstScreen')
  const [isMissing, setIsMissing] = useState(false)
  const signatureStatus = useRead(signatureExists, undefined, {
    onSuccess: ({ signStatus }) => {
      const next = routeFor(signStatus, isCheckbookJourney(params.journeyType))
      // Replacing takes the waiting page out of the history, so going back doesn't land on it.
      if (next) navigation.replace(next, params)
      else setIsMissing(true)
    },
    // No canTryAgain is added here, so the failure screen offers just the way home.
    onError: () => navigation.replace(ROUTE_SIGNATURE_CPATURE_FAILED, params),
  })
  // Stays true after a redirect or an error too, so the warning can't flash up before the next
  // screen.
  if (!isMissing) return <WaitingPage state={signatureStatus} />
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader title={text('header')} />}
      title={text('main')}
      text={text('desc')}
      action={{
        label: text('button'),
        // Unlike the redirects this one keeps the explanation in the stack, so the customer can
        // return to it.
        onPress: () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO, params),
      }}
    />
  )
}
