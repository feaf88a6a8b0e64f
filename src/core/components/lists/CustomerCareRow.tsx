import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { HeadsetIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ContactUs } from '@/core/components/products/ContactUs'
import { ContactUsTypes } from '@/core/components/products/contactTypes'
import { useTheme } from '@/core/theme/theme'
import { InfoRow, type InfoRowProps } from './InfoRow'

const headset = (
  <Icon chip themeVariant="accent">
    <HeadsetIcon />
  </Icon>
)

/** A row about customer care, with the numbers to call. */
export function CustomerCareRow(props: Omit<InfoRowProps, 'middleVariant' | 'middleColor' | 'descVariant'>) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <View>
      <InfoRow
        left={headset}
        middleText={t('customerCare.heading')}
        middleVariant="paragraph5"
        middleColor={theme.get('neutral.800')}
        descText={t('customerCare.subHeading')}
        descVariant="subtitle3"
        backgroundColor={theme.get('neutral.50')}
        {...props}
      />
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
    </View>
  )
}
