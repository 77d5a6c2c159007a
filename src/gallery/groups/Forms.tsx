/*
 * Exercises form fields, a date range, a single date and a panel that unfolds inside a scrolling
 * column. The text fields keep their values in a cell and are checked by one pure function, while
 * the three smaller parts below them hold their own local state. Submitting the PIN and pressing
 * the button both call `showProblems`, so either way leads to the same check.
 */
import {useState} from 'react'

import {toDate, type Day} from '@/core/format/dates'
import {cell} from '@/core/state/cells'
import {Button} from '@/ui/buttons/Button'
import {DatePicker} from '@/ui/date/DatePicker'
import {RangeDateField} from '@/ui/date/RangeDateField'
import {ChoiceRow} from '@/ui/filter/ChoiceRow'
import {FormColumn} from '@/ui/form/FormColumn'
import {EmailField, FormField, PasswordField, PinField} from '@/ui/form/FormField'
import {Revealed} from '@/ui/form/RevealingScroll'
import {useForm} from '@/ui/form/useForm'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {Specimen} from '../Specimen'

const EMPTY_FORM = {name: '', email: '', password: '', pin: ''}
/**
 * Created once at module level, so the form's values are held outside the component. EMPTY_FORM
 * also provides the type that `problemsOf` reads, so a new field starts there.
 */
const aSampleForm = cell('@gallery/form', EMPTY_FORM)

/**
 * Undefined means that a field has no problem. A password of 5 characters is refused and one of 6
 * passes; an email needs no more than an '@' somewhere. The PIN has no rule here, so it can't hold
 * the form back.
 */
const problemsOf = ({name, email, password}: typeof EMPTY_FORM) => ({
  name: name ? undefined : 'Nama wajib diisi',
  email: email.includes('@') ? undefined : 'Masukkan alamat email yang lengkap',
  password: password.length > 5 ? undefined : 'Kata sandi minimal 6 karakter',
})

export function Forms() {
  // The names given as `next` chain the fields: name, email, password, then PIN, which has no next
  // and shows the problems on submit instead. Keep the chain in step with the order on screen.
  const {field, showProblems} = useForm(aSampleForm, {problemsOf})

  return (
    <FormColumn picture="padlock3">
      <Specimen title="A field says what is wrong once it is left">
        <FormField {...field('name', {next: 'email'})} label="Nama" isMandatory />
        <EmailField {...field('email', {next: 'password'})} placeholder="Alamat Email" />
        <PasswordField {...field('password', {next: 'pin'})} isNew placeholder="Kata Sandi" />
        <PinField {...field('pin')} placeholder="PIN" onSubmit={showProblems} />
        <Button text="Periksa" onPress={showProblems} />
      </Specimen>
      <DateRange />
      <Birthday />
      <Choices />
    </FormColumn>
  )
}

function DateRange() {
  // While this is null, the end field gets a refusal text and no minimum date. Once a start is
  // chosen, the refusal disappears and the start becomes the earliest date offered to the end
  // field.
  const [start, setStart] = useState<Day | null>(null)
  const [end, setEnd] = useState<Day | null>(null)

  return (
    <Specimen title="A range, whose end waits for its start">
      <View row gap={spacings.space12}>
        <RangeDateField label="Dari" date={start} chooseCallback={setStart} />
        <RangeDateField
          label="Sampai"
          date={end}
          minimumDate={start ?? undefined}
          refusal={start ? undefined : 'Pilih tanggal mulai dahulu'}
          chooseCallback={setEnd}
        />
      </View>
    </Specimen>
  )
}

function Birthday() {
  const [date, setDate] = useState<Day | null>(null)
  const [isPicking, setPicking] = useState(false)

  // Stores the day and unmounts the picker in one go. Dismissing it takes the other path, which
  // closes the picker and leaves the earlier date as it was.
  function choose(chosen: Day) {
    setDate(chosen)
    setPicking(false)
  }

  // `toDate` is called with null until a day is chosen, and the button falls back to its label
  // when the result is empty.
  return (
    <Specimen title="A day long ago">
      <Button
        preset="button40darkGreyBorder"
        text={toDate(date) || 'Tanggal Lahir'}
        onPress={() => setPicking(true)}
      />
      {isPicking && (
        <DatePicker
          asksForMonth
          date={date}
          onChoose={choose}
          onDismiss={() => setPicking(false)}
        />
      )}
    </Specimen>
  )
}

const CITIES = ['Bandung', 'Denpasar', 'Jakarta', 'Makassar', 'Medan']

function Choices() {
  const [city, setCity] = useState('Jakarta')
  const [isOpen, setOpen] = useState(false)

  // Choosing a city leaves the panel open; the button alone folds it. The rows are mounted just
  // while it is open, so `Revealed` mounts afresh at each unfolding.
  return (
    <Specimen title="A panel that scrolls into sight">
      <Button preset="button40darkGreyBorder" text={city} onPress={() => setOpen(!isOpen)} />
      {isOpen && (
        <Revealed>
          {CITIES.map(name => (
            <ChoiceRow
              key={name}
              text={name}
              type="fs16fw600White"
              isChosen={name === city}
              onPress={() => setCity(name)}
            />
          ))}
        </Revealed>
      )}
    </Specimen>
  )
}
