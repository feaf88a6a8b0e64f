import { PdfPage } from '@/core/documents/PdfPage'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'

export default function TamsaSaverPlusKfsScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.initiateWealthJourney')
  return (
    <PdfPage
      title={w('kfsTitle')}
      url={pictureUrl('wealth/common/tamsaSaverPlus/KFS-Conv-Gold.pdf')}
      secondary={{ label: w('kfsFooter'), onPress: () => navigation.goBack() }}
    />
  )
}
