import { PickerPage } from '../components/PickerPage'

const AddBillerBeneficiaryScreen = () => <PickerPage screenType="Add" />

export default AddBillerBeneficiaryScreen
