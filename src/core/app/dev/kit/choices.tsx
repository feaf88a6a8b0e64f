import { useState } from 'react'
import { View } from 'react-native'
import {
  Forms,
  LabelledValueRow,
  RadioChipList,
  ReasonGroup,
  SelectSheetField,
  SelectableOptionCard,
} from '@/core/components/older'
import { Checkbox, Placement } from '@/core/components/forms/Checkbox'
import { LabelledSwitch } from '@/core/components/forms/LabelledSwitch'
import { Pins } from '@/core/components/forms/Pins'
import { Radio } from '@/core/components/forms/Radio'
import { SelectableHighlightCard } from '@/core/components/older/forms/SelectableHighlightCard'
import { Switch } from '@/core/components/forms/Switch'
import { BankIcon, CardIcon, HomeIcon } from '@/core/components/icons/drawings'
import { Datepicker } from '@/core/components/pickers/Datepicker'
import { DateRangeStrip } from '@/core/components/pickers/DateRangeStrip'

const emirates = ['Abu Dhabi', 'Dubai', 'Ajman', 'Sharjah', 'Fujairah', 'Ras Al Khaimah', 'Umm Al Quwain']
const reasons = [
  { title: 'Lost', subText: 'I can’t find my card' },
  { title: 'Stolen', subText: 'Somebody took my card' },
]

export default function ChoicesSection() {
  const [emirate, setEmirate] = useState<unknown>('')
  const [home, setHome] = useState('')
  const [kind, setKind] = useState('')
  const [yes, setYes] = useState<unknown>(null)
  const [isOn, setIsOn] = useState(true)
  return (
    <View style={{ gap: 16 }}>
      <Forms.Select
        label="Emirate"
        defaultLabel="Choose an emirate"
        showLabelInternally
        list={emirates.map((value, code) => ({ code, value }))}
        selected={emirate}
        onSelect={setEmirate}
      />
      <Forms.SelectionContainer
        label="Home emirate"
        searchViewTitle="Home emirate"
        data={emirates.map((name) => ({ name }))}
        itemKey="name"
        selection={home}
        onItemSelected={setHome}
      />
      <SelectSheetField
        labelText="Kind of home"
        modalHeadingText="Kind of home"
        value={kind}
        onValueUpdate={(value) => setKind(String(value))}
        list={[
          { value: 'Flat', icon: <BankIcon /> },
          { value: 'Villa', icon: <HomeIcon /> },
        ]}
      />
      <SelectSheetField
        withSelectContainerWithCheckboxHook
        labelText="Card"
        value={kind}
        onValueUpdate={(value) => setKind(String(value))}
        list={[{ value: 'Flat' }, { value: 'Villa' }]}
      />
      <SelectableHighlightCard
        title="Villa"
        descText="With a garden"
        checked={kind === 'Villa'}
        onSelect={() => setKind('Villa')}
      />
      <Datepicker label="Date of birth" value="" datePickerProps={{ maximumDate: new Date('2006-06-15') }} />
      <Datepicker label="Start" value="2024-03-05" editable={false} />
      <LabelledValueRow onSelect={() => {}} title="Occupation" />
      <LabelledValueRow onSelect={() => {}} title="Occupation" descText="Engineer" valueEntered />
      <LabelledValueRow onSelect={() => {}} title="Occupation" descText="Engineer" error />
      <Forms.FormTitle title="Switches and boxes" />
      <Switch aria-label="Alerts" value={isOn} onValueChange={setIsOn} />
      <LabelledSwitch label="Remember me" isSwitchOn={isOn} handleSwitch={setIsOn} />
      <LabelledSwitch label="Not for you" disabled />
      <Checkbox text="I have read the terms" checked />
      <Checkbox
        text="I agree to receive offers"
        subText="You can stop them at any time"
        boldText
        placement={Placement.RIGHT}
      />
      <Forms.FormTitle title="One of a few" />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {['neutral', 'primary', 'accent'].map((variant) => (
          <View key={variant} style={{ flexDirection: 'row', gap: 4 }}>
            <Radio themeVariant={variant} />
            <Radio themeVariant={variant} selected={false} />
          </View>
        ))}
      </View>
      <Forms.RadioGroup
        options={[{ actionLabel: 'By post', additionalInfo: '5 working days' }, { actionLabel: 'At a branch' }]}
      />
      <Forms.RadioActionItem options={[{ description: 'Monthly' }, { description: 'Every year' }]} />
      <Forms.SelectActionItem
        options={[{ description: 'Salary', leftIcon: <CardIcon /> }, { description: 'Savings' }]}
      />
      <Forms.RadioButton
        buttons={[
          { text: 'Yes', defaultEnable: true },
          { text: 'No', falseCase: true },
        ]}
      />
      <RadioChipList
        useRadio
        selected={yes}
        onSelect={({ value }) => setYes(value)}
        listOfData={[
          { value: true, text: 'Yes' },
          { value: false, text: 'No' },
        ]}
      />
      <ReasonGroup data={reasons} actionIcon />
      <SelectableOptionCard checked title="By courier" descText="2 working days" />
      <DateRangeStrip noMargin startDate="01/11/2026" endDate="05/12/2026" />
      <Pins />
    </View>
  )
}
