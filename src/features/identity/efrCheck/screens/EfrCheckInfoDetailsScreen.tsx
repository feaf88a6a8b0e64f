import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, Page } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { FaceIllustration } from '@/core/components/messages/illustrations'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_EFR_CHECK_IDENTITY_VERIFICATION, ROUTE_EFR_CHECK_INFO_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function EfrCheckInfoDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_EFR_CHECK_INFO_DETAILS>) {
  const { t } = useTranslation()
  return (
    <Page
      title={t('efrCheck.infoDetails.header')}
      picture={
        <SegmentPicture
          path="kyc/illustrations/{segment}/efr-explanation.svg"
          height={140}
          fallback={<FaceIllustration width={140} />}
        />
      }
      intro={t('efrCheck.infoDetails.info')}
      action={{
        label: t('efrCheck.infoDetails.buttonLabel'),
        onPress: () => navigation.navigate(ROUTE_EFR_CHECK_IDENTITY_VERIFICATION, route.params),
      }}
    >
      <View>
        {[1, 2, 3, 4].map((line) => (
          <ListRow key={line} icon={<CheckIcon />} title={t(`efrCheck.infoDetails.list.${line}`)} />
        ))}
      </View>
    </Page>
  )
}
