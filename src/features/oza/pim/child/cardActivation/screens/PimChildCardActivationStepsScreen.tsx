import { Page, Text } from '@/core/components'
import { IconChip } from '@/core/components/icons/IconChip'
import { useTexts } from '@/core/i18n/useTexts'
import { shareMessage } from '@/core/platform/share'
import { useTheme } from '@/core/theme/theme'
import { Drawing } from '@/features/campaigns/shared/pictures'
import { Beside } from '../../components/cards'
import { GUY_CARD_IN_HAND_IMAGE } from '../../pictures'

const TO_PARENT = `Hi! Can you please activate my Oza PIM Debit Card? Here is how to do it:

1. Log in to your Velmora Oza or Velmora Mobile App
2. Go to 'View all products' and choose my Oza PIM Account
3. Tap on the 'Oza PIM Debit Card ready to activate' section and assign a PIN for my card

Thank you!`

export default function PimChildCardActivationStepsScreen() {
  const text = useTexts('codes.oza.pim.child.cardActivationSteps')
  const accent = useTheme().get('accent')
  return (
    <Page
      title={text('title')}
      picture={<Drawing uri={GUY_CARD_IN_HAND_IMAGE} height={160} />}
      heading={text('heading')}
      intro={text('subHeading')}
      action={{ label: text('bottomCta'), onPress: () => shareMessage(TO_PARENT) }}
    >
      {[1, 2, 3].map((step) => (
        <Beside
          key={step}
          picture={
            <IconChip size={36} color={accent}>
              <Text variant="subtitle2Bold" color="#ffffff">
                {step}
              </Text>
            </IconChip>
          }
        >
          <Text>{text(`steps.${step}`)}</Text>
        </Beside>
      ))}
    </Page>
  )
}
