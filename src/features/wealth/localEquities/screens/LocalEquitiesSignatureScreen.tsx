import { useRef, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Link } from '@/core/components'
import { SignaturePad, type SignaturePadRef } from '@/core/documents/SignaturePad'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN,
  ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { Step } from '../components/Step'
import { DOCUMENT_UPLOAD_TYPE } from '../localEquitiesConstants'
import { convertedSignature } from '../state'
import { usePostSignature } from '../usePostSignature'

export default function LocalEquitiesSignatureScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.wealthOnboarding.localEquities.signatureCapture')
  const header = useTexts('codes.wealthOnboarding.localEquities.appHeader')
  const dispatch = useDispatch()
  const { height } = useWindowDimensions()
  const pad = useRef<SignaturePadRef>(null)
  const [isSigned, setIsSigned] = useState(false)
  const unread = () => errorFloatingMessage(dispatch, text('unread'))
  const posting = usePostSignature(navigation, ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN)
  const converting = useLazyRead(convertedSignature, { onSuccess: ({ file }) => posting.send(file), onError: unread })

  const confirm = async () => {
    const base64 = await pad.current?.toPng().catch(() => undefined)
    if (!base64) return unread()
    converting.send({ base64, customerDocumentType: DOCUMENT_UPLOAD_TYPE.SIGNATURE, fileType: 'png' })
  }
  return (
    <Step
      title={header('electronicSignature')}
      progress={0.5}
      intro={text('electronicSignSubheader')}
      secondary={{ label: text('cta.captureAgain'), onPress: () => pad.current?.clear(), disabled: !isSigned }}
      action={{ label: text('cta.confirmNext'), onPress: confirm, disabled: !isSigned, loading: converting.waiting }}
    >
      {/* Small enough that the page doesn't scroll while the customer signs. */}
      <SignaturePad ref={pad} height={Math.max(180, Math.min(400, height - 440))} onChange={setIsSigned} />
      <Link
        text={text('otherWays')}
        onPress={() => navigation.navigate(ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN)}
      />
    </Step>
  )
}
