import { Button, ContactUs, ContactUsTypes, ListRow, Page } from '@/core/components'
import { ShieldIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { pageUrl } from '@/core/utils/pageUrl'
import { CardIllustration } from '../../shared/pictures'
import { openLink } from '../documents'
import { getIcon } from '../getIcon'

export default function PayProtectPage() {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.payProtectPage')
  return (
    <Page title={text('pageTitle')} picture={<CardIllustration sign={<ShieldIcon />} />} intro={text('intro')}>
      {['shield', 'cash', 'document'].map((icon, at) => (
        <ListRow key={icon} icon={getIcon(icon)} title={text(`step${at + 1}`)} text={text(`step${at + 1}Desc`)} />
      ))}
      <Button link onPress={() => openLink(text('stepsProccessUrlTitle'), pageUrl('PAY_PROTECT_URL'))}>
        {text('stepsProccessUrlTitle')}
      </Button>
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
    </Page>
  )
}
