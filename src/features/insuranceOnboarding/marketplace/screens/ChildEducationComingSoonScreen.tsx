import { InfoMessageRow, Page } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { Picture, Points } from '../../shared/components/pieces'
import { backToMarketplace } from '../backToMarketplace'
import { marketplacePictures } from '../products'

export default function ChildEducationComingSoonScreen() {
  const w = useTexts('codes.insuranceOnboarding')
  const text = (name: KeyIn<'codes.insuranceOnboarding.marketPlace.childEduc'>) => w(`marketPlace.childEduc.${name}`)
  return (
    <Page
      title={text('title')}
      picture={<Picture path={marketplacePictures.educationBanner} height={200} fills />}
      heading={text('heading')}
      intro={text('description')}
      action={{ label: w('okButton'), onPress: backToMarketplace }}
    >
      <Points points={[{ title: text('sub1') }, { title: text('sub2') }]} />
      <InfoMessageRow infoMessage={text('comingSoon')} />
    </Page>
  )
}
