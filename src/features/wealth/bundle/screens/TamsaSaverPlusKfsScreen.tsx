import { PdfPage } from '@/core/documents/PdfPage'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { useWealthTexts } from '../../shared/useWealthTexts'
import '../texts'

export default function TamsaSaverPlusKfsScreen({ navigation }: ScreenProps) {
  const w = useWealthTexts('bundlePreposition.initiateWealthJourney')
  return (
    <PdfPage
      title={w('kfsTitle')}
      url={pictureUrl('wealth/common/tamsaSaverPlus/KFS-Conv-Gold.pdf')}
      secondary={{ label: w('kfsFooter'), onPress: () => navigation.goBack() }}
    />
  )
}
