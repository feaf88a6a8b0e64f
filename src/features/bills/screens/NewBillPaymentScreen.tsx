import { PickerPage } from '../components/PickerPage'

const NewBillPaymentScreen = () => <PickerPage screenType="AdHoc" />

export default NewBillPaymentScreen
