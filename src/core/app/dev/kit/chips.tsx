import { View } from 'react-native'
import { AvatarImage } from '@/core/components/chips/AvatarImage'
import { AvatarText } from '@/core/components/chips/AvatarText'
import { BankLogoChip } from '@/core/components/chips/BankLogoChip'
import { ColourTag } from '@/core/components/chips/ColourTag'
import { FilterChips } from '@/core/components/chips/FilterChips'
import { RoundBadge } from '@/core/components/chips/RoundBadge'
import { ThemedTag } from '@/core/components/chips/ThemedTag'
import { StarIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Text } from '@/core/components/typography/Text'

const months = ['All', 'January', 'February', 'March', 'April', 'May', 'June'].map((text, key) => ({ key, text }))

export default function ChipsSection() {
  return (
    <View style={{ gap: 16, alignItems: 'flex-start' }}>
      <View style={{ flexDirection: 'row', gap: 12, alignItems: 'center' }}>
        <AvatarText label="Sara Al Mansoori" />
        <AvatarText label="سارة المنصوري" />
        <BankLogoChip />
        <RoundBadge radius={18}>
          <Text variant="caption2">SA</Text>
        </RoundBadge>
        <AvatarImage chipSize={72} isEdit isClose onEdit={() => {}} onRemove={() => {}} />
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' }}>
        <ThemedTag>See all</ThemedTag>
        <ThemedTag themeVariant="primary">New</ThemedTag>
        <ThemedTag
          bgColour="#1B7F4B"
          textColor="#1B7F4B"
          icon={
            <Icon size={12} colour="#1B7F4B">
              <StarIcon />
            </Icon>
          }
        >
          Active
        </ThemedTag>
        <ColourTag text="Pending" />
        <ColourTag />
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, maxWidth: '100%' }}>
        <ThemedTag>Waiting for the signature of the second account holder</ThemedTag>
        <ColourTag text="Refused by the beneficiary’s bank" />
      </View>
      <FilterChips filters={months} initialValueProps={months[5]} />
    </View>
  )
}
