/*
 * Shows the text fields in their variants, then fields that clean their input, code cells and
 * switches. Most text fields keep their own text, while the later examples are controlled by the
 * state of the page, so that related ones change together.
 */
import {useState} from 'react'

import {ToggleSwitch} from '@/ui/buttons/ToggleSwitch'
import {AmountInput} from '@/ui/input/AmountInput'
import {CodeCells} from '@/ui/input/CodeCells'
import {TextInput} from '@/ui/input/TextInput'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {Specimen, Specimens} from '../Specimen'

export function Fields() {
  // Shared by the three rows of cells: a digit typed into one appears in the others, and the
  // secret rows can be compared with the plain one.
  const [code, setCode] = useState('482')
  // The type allows null beside a number, so the field can report that it holds no amount.
  const [amount, setAmount] = useState<number | null>(1_500_000)
  // The field strips whitespace from what is typed, also inside a pasted text: 'budi san toso'
  // becomes 'budisantoso'.
  const [username, setUsername] = useState('budi_santoso')
  // Drives all three switches, the second one inverted. Turning that one on sets this to false,
  // which turns the other two off.
  const [isOpen, setOpen] = useState(true)

  return (
    <Specimens>
      <Specimen title="Text fields">
        <TextInput placeholder="Email" />
        <TextInput
          label="Nama Toko"
          isMandatory
          transparent
          borderActive
          defaultValue="Toko Budi"
        />
        <TextInput placeholder="Nomor HP" countryCode borderActive keyboardType="number-pad" />
        <TextInput placeholder="Kata sandi" secureTextEntry defaultValue="rahasia" />
        <TextInput
          placeholder="Ulangi kata sandi"
          secureTextEntry
          transparent
          transparentPasswordViewer
          borderActive
        />
        <TextInput label="Email" disabled borderActive value="budi@contoh.test" />
        <TextInput placeholder="Cari" headerContainer />
        <TextInput placeholder="Kode promo" smallPadding iconRight={images.iconDiscount} />
        <TextInput
          label="Deskripsi"
          multiline
          transparent
          textAlignVertical="top"
          style={{height: spacings.space96}}
        />
      </Specimen>
      <Specimen title="Cleaned while one types: an amount, a username">
        <AmountInput borderActive aria-label="Jumlah" amount={amount} onChange={setAmount} />
        <TextInput
          borderActive
          aria-label="Username"
          clean={typed => typed.replace(/\s/g, '')}
          value={username}
          onChangeText={setUsername}
        />
      </Specimen>
      <Specimen title="Code cells: plain, secret, refused">
        <CodeCells value={code} onChangeText={setCode} />
        <CodeCells value={code} onChangeText={setCode} secure label="PIN" />
        <CodeCells value={code} onChangeText={setCode} secure hasError label="PIN salah" />
      </Specimen>
      <Specimen row title="Switch">
        <ToggleSwitch isOn={isOpen} toggle={setOpen} label="Toko" />
        <ToggleSwitch isOn={!isOpen} toggle={isOn => setOpen(!isOn)} />
        <ToggleSwitch isOn={isOpen} toggle={setOpen} isEditProfile />
      </Specimen>
    </Specimens>
  )
}
