import { inCustomersOrder } from './order'

test.each([
  [[], 'Accounts Cards Loans Deposits OrvanPoints'],
  [['Rewards', 'Deposits'], 'Accounts Cards OrvanPoints Deposits Loans'],
  [['Cards', 'Weather', 'Deposits', 'Deposits'], 'Accounts Cards Deposits Loans OrvanPoints'],
])('after choosing %j the order is %s', (titles, order) => {
  const widgets = ['Accounts', 'Cards', 'Loans', 'Deposits', 'OrvanPoints'].map((name) => ({ name }))
  expect(inCustomersOrder(widgets, titles).map(({ name }) => name)).toEqual(order.split(' '))
})
