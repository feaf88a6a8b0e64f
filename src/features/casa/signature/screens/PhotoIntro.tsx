/*
 * Opens the capture by explaining the photo in two pictures, and lets the customer choose between
 * photo and drawing. Either button passes the errand from the params on unchanged, so the preview
 * still knows which journey it serves.
 */
import { Fragment } from 'react'
import { InfoMessageRow, Page, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import {
  ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN,
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
  ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { STAMP } from '@/core/utils/pictureUrl'
import { SIGNATURE_PICTURES } from '../pictures'

type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO>

/**
 * The step texts count from 1 while the list counts from 0, so sign-on-paper.svg goes with step1
 * and take-a-picture.svg with step2. A new picture needs its text at the same place in the order.
 */
export default function PhotoIntro({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.photoIntro')
  return (
    <Page
      title={text('header')}
      action={{ label: text('button'), onPress: () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO, params) }}
      secondary={{
        label: text('draw'),
        onPress: () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN, params),
      }}
    >
      {['sign-on-paper.svg', 'take-a-picture.svg'].map((name, at) => (
        <Fragment key={name}>
          <SegmentPicture path={`${SIGNATURE_PICTURES}icon/${name}${STAMP}`} height={130} />
          <Text variant="subtitle3" align="center">
            {text(`step${at + 1}`)}
          </Text>
        </Fragment>
      ))}
      <InfoMessageRow infoMessage={text('banner')} />
    </Page>
  )
}
