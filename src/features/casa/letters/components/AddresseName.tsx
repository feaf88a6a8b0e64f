import { Section, TextField } from '@/core/components'
import type { Translate } from '@/core/i18n/textKeys'

type NameProps = {
  text: Translate<'toWhom' | 'addresseeName'>
  addresseeName: string
  setAddresseeName: (name: string) => void
}

export const AddresseName = ({ text, addresseeName, setAddresseeName }: NameProps) => (
  <Section title={text('toWhom')}>
    <TextField
      label={text('addresseeName')}
      maxLength={22}
      returnKeyType="done"
      value={addresseeName}
      onChangeText={setAddresseeName}
    />
  </Section>
)
