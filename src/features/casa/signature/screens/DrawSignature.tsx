/*
 * Collects a drawn signature and sends it to the preview as a PNG. The pad owns the strokes and is
 * reached through a ref, while the screen only knows whether there is anything to export or clear.
 * The errand from the params goes along on both outcomes.
 */
import { useRef, useState } from 'react'
import { Page } from '@/core/components'
import { SignaturePad, type SignaturePadRef } from '@/core/documents/SignaturePad'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_SIGNATURE_CPATURE_FAILED,
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
  ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FindingDifficult } from '../components/FindingDifficult'

type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO>

export default function DrawSignature({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.drawSignature')
  const pad = useRef<SignaturePadRef>(null)
  const [isSigned, setIsSigned] = useState(false)
  const goOn = async () => {
    // No pad or a failed export gives undefined, so both reach the failure branch below.
    const signature = await pad.current?.toPng().catch(() => undefined)
    // After a failure canTryAgain makes the failure screen offer a way back to this pad.
    if (signature)
      navigation.navigate(ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE, { ...params, signature, isFromTakePhoto: false })
    else navigation.navigate(ROUTE_SIGNATURE_CPATURE_FAILED, { ...params, canTryAgain: true })
  }
  return (
    <Page
      title={text('header')}
      action={{ label: text('button'), onPress: goOn, disabled: !isSigned }}
      secondary={{ label: text('secondaryButton'), onPress: () => pad.current?.clear(), disabled: !isSigned }}
    >
      <SignaturePad ref={pad} hint={text('desc')} onChange={setIsSigned} />
      <FindingDifficult link={text('modalLink')} errand={params} />
    </Page>
  )
}
