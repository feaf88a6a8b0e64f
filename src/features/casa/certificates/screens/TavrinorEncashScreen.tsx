import { View } from 'react-native'
import { Page, Section, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList, SummaryAmount } from '@/core/journey/ReviewList'
import {
  ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE,
  ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { getFormattedDate } from '@/core/utils/dates'
import { type CertificateGroup, isHeld, valueOf } from '../state'
import { useCounted } from '../useCounted'

export default function TavrinorEncashScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_TAVRINOR_ENCASH_CERTIFICATES>) {
  const text = useTexts('codes.casa.tavrinor.encashCertificates')
  const counted = useCounted()
  const { item = {} } = route.params
  return (
    <Page
      title={text('heading')}
      action={{
        label: text('encashCertificates'),
        onPress: () => navigation.navigate(ROUTE_CASA_TAVRINOR_BOOK_CERTIFICATE, { encashItemData: item }),
        disabled: !isHeld(item),
      }}
    >
      <View>
        <SummaryAmount caption={text('certVal')} amount={valueOf(item)} currency="AED" />
        <Text grey align="center">{`${text('youHave')} ${counted(item.noOfCertificates)}`}</Text>
      </View>
      <CertificateDetailsCard itemData={item} />
    </Page>
  )
}

function CertificateDetailsCard({ itemData: item }: { itemData: CertificateGroup }) {
  const text = useTexts('codes.casa.tavrinor.encashCertificates')
  const { fullName } = useSession().sessionInfo
  return (
    <Section title={text('certDetails')}>
      <ReviewList
        rows={[
          {
            label: text('certRange'),
            value: [item.certificateStartNum, item.certificateEndNum].filter(Boolean).join(' - '),
          },
          { label: text('certHolderName'), value: fullName },
          { label: text('status'), value: text(isHeld(item) ? 'active' : 'notActive'), positive: isHeld(item) },
          { label: text('noOfCertificates'), value: item.noOfCertificates },
          { label: text('issueDate'), value: getFormattedDate(item.issueDate) },
        ]}
      />
    </Section>
  )
}
