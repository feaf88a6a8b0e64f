import { fireEvent, screen } from '@testing-library/react-native'
import { fatcaOf } from '@/features/applicant/tax/tax'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import type { AppointmentSlot } from '../slotDays'
import { bookAppointment, getAppointmentSlots, submitCasaAccount } from '../state'
import BookAppointment from './BookAppointment'

const free = (...hours: number[]) =>
  getAppointmentSlots.success([
    {
      date: '2027-01-04',
      slots: hours.map(
        (hour): AppointmentSlot => ({
          timeslotId: `${hour}`,
          timeslotStart: `${hour}:00`,
          timeslotEnd: `${hour + 1}:00`,
        }),
      ),
    },
  ])

const account = { fatca: fatcaOf(), debitCardNeeded: true }

test('after a refused appointment another time is chosen, and the account is not ordered again', async () => {
  const { sent, happens } = renderScreen(BookAppointment, { params: account })
  const orders = () => sent.map(({ type }) => type).filter((type) => /^(SUBMIT|BOOK)\w+_REQUEST$/.test(type))
  const book = () => fireEvent.press(screen.getByText('Choose this slot'))
  await happens(free(10, 11))
  fireEvent.press(screen.getByTestId('chooseSlot 0'))
  book()
  await happens(submitCasaAccount.success(account))
  await happens(bookAppointment.failure({ errorCode: 'SLOT_TAKEN' }))
  await happens(free(11))
  expect(screen.getByText('Arrange it later')).toBeTruthy()
  book()
  expect(orders()).toEqual(['SUBMIT_CASA_ACCOUNT_REQUEST', 'BOOK_APPOINTMENT_REQUEST'])

  fireEvent.press(screen.getByTestId('chooseSlot 0'))
  book()
  expect(orders().slice(2)).toEqual(['BOOK_APPOINTMENT_REQUEST'])
})

test('an account that was corrected after it was sent is sent again', async () => {
  const { sent, happens } = renderScreen(BookAppointment, {
    params: { ...account, debitCardNeeded: false },
    given: [submitCasaAccount.success(account)],
  })
  await happens(free(10))
  fireEvent.press(screen.getByTestId('chooseSlot 0'))
  fireEvent.press(screen.getByText('Choose this slot'))
  expect(sent.find(submitCasaAccount.request.match)?.payload.debitCardNeeded).toBe(false)
})

test.each([
  [['Deira', 'Deira'], /Deira/],
  [['Deira', 'Ajman'], /ask us which one/],
  [['Deira', undefined], /ask us which one/],
])('free times at %j', async (branches, message) => {
  const { happens } = renderScreen(BookAppointment, { params: account })
  const slots = branches.map((branch, at) => ({
    timeslotId: `${at}`,
    timeslotStart: '9:00',
    timeslotEnd: '9:30',
    branch,
  }))
  await happens(getAppointmentSlots.success([{ date: '2027-01-04', slots }]))
  expect(screen.getByText(message)).toBeTruthy()
  fireEvent.press(screen.getByTestId('chooseSlot 0'))
  expect(screen.getByText(/Deira/)).toBeTruthy()
})
