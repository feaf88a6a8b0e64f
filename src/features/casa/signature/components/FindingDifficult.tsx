/*
 * Offers the photo as a way out of drawing, through a link that opens a sheet with an explanation.
 * The sheet's visibility is local state, while the link text and the errand come from the screen
 * that shows it. Confirming passes the errand on unchanged.
 */
import { useState } from 'react'
import { Link, Sheet } from '@/core/components'
import { CameraIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import type { Errand } from '../routes'

/** A link to the photo, for customers who find drawing difficult. */
export function FindingDifficult({ link, errand }: { link: string; errand: Errand }) {
  const text = useTexts('codes.oza.signatureCapture.findingDificult')
  const navigation = useNavigation()
  const [isOpen, setIsOpen] = useState(false)
  const takePhoto = () => {
    setIsOpen(false)
    // Replacing keeps the screen with the link out of the back history.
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
