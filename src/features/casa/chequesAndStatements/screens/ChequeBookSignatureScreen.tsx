import { useRef, useState } from 'react'
import { EmptyState, Loaded, Page, PageFooter, Text } from '@/core/components'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { SignaturePad, type SignaturePadRef } from '@/core/documents/SignaturePad'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_CHEQUE_BOOK_SIGNATURE, ROUTE_SIGNATURE_CPATURE_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { signExists, uploadSign } from '../state'

/** Collects a signature for a cheque book order when the bank has none on file. */
export default function ChequeBookSignatureScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.otherFeatures.chequebook.checkbookSignature')
  const pad = useRef<SignaturePadRef>(null)
  const [isSigned, setIsSigned] = useState(false)
  const check = useRead(signExists)

  const showChequeBookSignatureError = () =>
    showMessage(navigation, {
      variant: 'error',
      heading: text('errorHeading'),
      subHeading: `${text('errorMessage.part1')}\n\n${text('errorMessage.part2')}`,
      btnText: text('errorButton'),
      btnText1: text('backToDashboard'),
      onBtn1Press: backToDashboard,
    })
  const { send, waiting } = useOrder(uploadSign, {
    onSuccess: () => finishJourney(ROUTE_SIGNATURE_CPATURE_SUCCESS),
    onError: showChequeBookSignatureError,
    lost: { navTo: ROUTE_CASA_CHEQUE_BOOK_SIGNATURE, btnText: text('heading') },
  })
  const upload = async () => {
    const signature = await pad.current?.toPng().catch(() => undefined)
    if (signature) send(signature)
    else showChequeBookSignatureError()
  }

  return (
    <Page title={text('heading')}>
      <Loaded state={check}>
        {({ customerSignAvailable }) =>
          customerSignAvailable ? (
            <EmptyState
              picture={<StatusPicture small variant="inProgress" />}
              title={text('onFile')}
              text={text('onFileText')}
              action={{ label: text('backToDashboard'), onPress: backToDashboard }}
            />
          ) : (
            <>
              <Text heighted>{text('intro')}</Text>
              <SignaturePad ref={pad} onChange={setIsSigned} />
              <PageFooter
                action={{ label: text('send'), onPress: upload, disabled: !isSigned, loading: waiting }}
                secondary={{ label: text('clear'), onPress: () => pad.current?.clear(), disabled: !isSigned }}
              />
            </>
          )
        }
      </Loaded>
    </Page>
  )
}
