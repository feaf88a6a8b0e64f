import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Link, Sheet } from '@/core/components'
import { CameraIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import type { Errand } from '../routes'
import '../texts'

export const PICTURES = 'oza/AE/mobile/signatureCapture/'
export const NOTE_ICON = 40

/** A link that offers the photo to somebody who can't draw a likeness. */
export function FindingDifficult({ link, errand }: { link: string; errand: Errand }) {
  const text = useTexts('codes.oza.signatureCapture.findingDificult')
  const navigation = useNavigation()
  const [isOpen, setIsOpen] = useState(false)
  const takePhoto = () => {
    setIsOpen(false)
    navigation.replace(ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO, errand)
  }
  return (
    <>
      <Link text={link} onPress={() => setIsOpen(true)} />
      <Sheet
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        icon={<CameraIcon />}
        title={text('main')}
        text={text('des')}
        action={{ label: text('button'), onPress: takePhoto }}
      />
    </>
  )
}

export const styles = StyleSheet.create({
  lottieView: { width: '70%', aspectRatio: 1, alignSelf: 'center' },
  note: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  noteIcon: { width: NOTE_ICON },
  noteText: { flex: 1 },
  preview: { height: 180, borderWidth: 1, borderStyle: 'dashed', borderRadius: radius.md },
})
