/*
 * Sets up sample customers for the family features, from a child with a long history to adults
 * without a child's account. `customers.give` adds data to a customer by name, and `customers.add`
 * describes a new one, with an optional setup function. The setup uses the same functions of
 * `family` as the endpoints do, so tasks, requests and goals get their ids and accounts in the
 * usual way.
 */
import type { Task } from '../../../src/features/oza/pim/shared/types'
import { customers } from '../../answering'
import { DAY } from '../../bank/numbers'
import { cardProducts, issueCard } from '../../bank/products'
import { OWN_BANK } from '../beneficiaries/directory'
import { addBeneficiary, personAt } from '../beneficiaries/list'
import { overdue } from '../identity/records'
import { askForMoney, assignTask, awaitActivation, endGoal, openGoal, primaryOf } from './family'

/** The oldest first, each with its age in days. */
const tasks: [number, Pick<Task, 'name' | 'reward'> & Partial<Task>][] = [
  [20, { name: 'Wash the car', reward: 30, taskType: 'HOUSEHOLD', status: 'APPROVED', comment: 'Inside and out!' }],
  [
    16,
    {
      name: 'Run 5 km',
      reward: 25,
      taskType: 'SPORTS',
      status: 'REJECTED',
      rejectedBy: 'TEEN',
      comment: 'My knee hurts.',
    },
  ],
  [
    12,
    {
      name: 'Water the garden',
      reward: 15,
      taskType: 'OUTDOOR',
      status: 'REJECTED',
      rejectedBy: 'PARENT',
      comment: 'Did the front.',
    },
  ],
  [9, { name: 'Sort the garage', reward: 40, taskType: 'HOUSEHOLD', status: 'DELETED' }],
  [6, { name: 'Read a whole book', reward: 35, taskType: 'ACADEMICS', status: 'COMPLETED', comment: 'All 240 pages.' }],
  [3, { name: 'Finish the science project', reward: 50, taskType: 'ACADEMICS', description: 'Model and poster.' }],
  [1, { name: 'Tidy your room', reward: 20, taskType: 'HOUSEHOLD', description: 'Under the bed too.' }],
]

customers.give(
  'zayed',
  'Has goals and tasks in every state; a finished task and a request for money wait for Hessa.',
  (zayed, bank) => {
    // `assignTask` puts each task at the front, so going from oldest to newest leaves the list
    // newest first. The last two rows give no status and therefore keep the default,
    // `IN_PROGRESS`.
    for (const [days, task] of tasks) {
      const createdOn = bank.clock() - days * DAY
      // The deadline is ten days after creation: the task from 6 days ago is due in 4 days, the
      // one from 20 days ago was due 10 days ago.
      const deadline = new Date(createdOn + 10 * DAY).toISOString().slice(0, 10)
      assignTask(bank, zayed, { ...task, createdOn, updatedOn: createdOn + DAY / 2, deadline })
    }
    askForMoney(bank, zayed, 45, 'Cinema with Khalid on Friday')

    const { facts, accounts } = bank.customer('hessa')
    const mother = personAt(OWN_BANK, 'WAVA', facts.name, accounts[0]!.number)
    addBeneficiary(zayed, { ...mother, favorite: true }, bank.clock() - 90 * DAY)

    const main = primaryOf(zayed)
    // Posted before any saving, so that it covers the transfers below. The first two goals pay
    // their 120 and 40 back when they end, and 300 + 45.5 = 345.5 stays in the open ones.
    main.post({ description: 'Eid gift from Grandma', amount: 500 })
    const save = (amount: number, aim: Parameters<typeof openGoal>[2]) => {
      const goal = openGoal(bank, zayed, aim)
      bank.transfer(main, goal, amount, `Saved for ${aim.goalName}`)
      return goal
    }
    // This goal ends as achieved, with 120 of 120 saved, and the next one as not achieved, with 40
    // of 350.
    endGoal(bank, zayed, save(120, { goalName: 'Comic box set', goalCategory: 'BOOKS', goalAmount: 120 }))
    endGoal(bank, zayed, save(40, { goalName: 'Concert ticket', goalCategory: 'ENTERTAINMENT', goalAmount: 350 }))
    // Has reached its target but stays open, as only `endGoal` sets `isAchieved`.
    save(300, { goalName: 'Headphones', goalCategory: 'ELECTRONICS', goalAmount: 300 })
    save(45.5, { goalName: 'Gift for Mum', goalCategory: 'GIFTS', goalAmount: 200 })
  },
)

customers.add(
  {
    userName: 'meera',
    name: 'Meera Hamdan Al Shamsi',
    arabicName: 'ميرة حمدان الشامسي',
    segment: 'OZA_PIM',
    born: '2013-09-02',
    employer: '',
    salary: 0,
    parent: 'hessa',
    special: 'NEW',
    note: 'Oza Pim: Hessa’s second child. Her account waits for the back office, her card for Hessa.',
  },
  (meera, bank) => {
    // The Pim account has to exist by now, or `primaryOf` refuses.
    issueCard(meera, cardProducts.ozaDebit, bank.clock, { accountNumber: primaryOf(meera).number })
    // Until the back office runs `Activate`, `activeAccountOf` refuses this child, so she can't
    // ask for money or open a goal.
    awaitActivation(bank, meera)
  },
)

customers.add({
  userName: 'moza',
  name: 'Moza Saif Al Dhaheri',
  arabicName: 'موزة سيف الظاهري',
  segment: 'OZA',
  note: 'Oza. Has no child’s account yet: open one, or decline the offer.',
})

customers.add(
  {
    userName: 'obaid',
    name: 'Obaid Rashed Al Falasi',
    arabicName: 'عبيد راشد الفلاسي',
    segment: 'OZA',
    gender: 'M',
    note: 'Oza. Has to confirm his own details before he can open a child’s account.',
  },
  overdue,
)
