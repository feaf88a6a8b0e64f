import { FieldBox, rules, TextField, useForm } from '@/core/components'
import { PickerField } from '@/core/lists/PickerField'
import type { ChosenPlace } from '@/core/maps/PlaceSearchPage'
import {
  ROUTE_LOAN_FIND_AREA,
  ROUTE_LOANS_ADDRESS_CAPTURE,
  ROUTE_LOANS_REFERENCE_DETAIL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ContainerWithCustomHeader } from '../../shared/ContainerWithCustomHeader'
import { useCapture } from '../../shared/journey'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { submitAddress } from '../state'
import { useApplicant } from '../../application/steps'

export default function AddressCapture({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_ADDRESS_CAPTURE>) {
  const lt = useLoanTranslation()
  const applicant = useApplicant()
  const form = useForm(
    { area: null as ChosenPlace | null, building: '', flat: '' },
    { area: rules.required(), building: rules.required(), flat: rules.required() },
    { keeps: applicant },
  )
  const { send, waiting } = useCapture(submitAddress, () => navigation.navigate(ROUTE_LOANS_REFERENCE_DETAIL))
  const { value: area, onChange, ...box } = form.choice('area')
  const next = form.submit(({ building, flat }) =>
    send({
      area: area?.description ?? '',
      geometry: area?.geometry,
      building,
      flat,
      employerName: route.params.employerName,
    }),
  )
  return (
    <ContainerWithCustomHeader
      title={lt('address.screenTitle')}
      progress={0.5}
      heading={lt('address.title')}
      action={{ label: lt('actions.continue'), onPress: next, loading: waiting }}
    >
      <FieldBox {...box}>
        <PickerField
          label={lt('labels.area')}
          placeholder={lt('labels.area')}
          showLabel
          arrowRight
          value={area?.description}
          onPress={() => navigation.navigate(ROUTE_LOAN_FIND_AREA, { onSelect: onChange })}
        />
      </FieldBox>
      <TextField label={lt('address.building')} maxLength={60} {...form.text('building')} />
      <TextField label={lt('address.flat')} maxLength={10} {...form.text('flat')} />
    </ContainerWithCustomHeader>
  )
}
