/*
 * Feeds `HtmlView` four kinds of input: ordinary markup, markup with a rendering rule from the
 * caller, markup that carries scripts, and a long text. The samples are constants; the one piece
 * of state decides whether the long text is drawn.
 */
import {useState} from 'react'

import {TextLink} from '@/ui/buttons/TextLink'
import {HtmlView, type RenderNode} from '@/ui/html/HtmlView'
import {Text} from '@/ui/Text'

import {Specimen, Specimens} from '../Specimen'

/**
 * Mixes a heading, entities, inline styles, both kinds of list, a link and a styled paragraph. The
 * long sample repeats it 30 times, so an edit here changes that one too.
 */
const GUIDE = `<h3>Cara trading</h3>
<p>Diamond masuk <b>1&ndash;5 menit</b> setelah <i>pembayaran</i>. <s>Rp 25.000</s> <u>Rp 19.000</u></p>
<ol>
  <li>Masukkan User ID &amp; Zone ID</li>
  <li>Baca <a href="https://contoh.test/syarat">syarat dan ketentuan</a></li>
</ol>
<ul><li>Legal</li><li>Bergaransi</li></ul>
<p style="text-align: center; color: black">Terima kasih<br>Selamat bermain</p>`

/**
 * Script comes in through event attributes, a link address, a script element and a frame. The
 * visible sentence states the expected result: this text alone, with no link.
 */
const HOSTILE = `<p onclick="alert(1)">Hanya kalimat ini yang tampil,
<a href="javascript:alert(1)">tanpa tautan</a>.</p>
<script>alert(1)</script><img src="x" onerror="alert(1)"><iframe src="/"></iframe>`

/**
 * Answers for spans and returns undefined for any other name. In the sample, '2 x 24 jam' gets the
 * red text and the surrounding div gets no rule.
 */
const redSpans: RenderNode = ({name}, children) =>
  name === 'span' ? <Text type="fs16fw400PureRed">{children}</Text> : undefined

export function HtmlTexts() {
  // Starts false so that opening the gallery doesn't pay for drawing 30 copies; it stays true once
  // pressed.
  const [isLongShown, setLongShown] = useState(false)

  return (
    <Specimens>
      <Specimen title="Allowed tags">
        <HtmlView html={GUIDE} />
      </Specimen>
      <Specimen title="With a rule of the caller's">
        <HtmlView
          html="<div>Saldo ditahan <span>2 x 24 jam</span> setelah pesanan selesai.</div>"
          type="fs16fw400DarkGrey"
          renderNode={redSpans}
        />
      </Specimen>
      <Specimen title="Scripts, frames and events">
        <HtmlView html={HOSTILE} />
      </Specimen>
      <Specimen title="A long description">
        {isLongShown ? (
          <HtmlView html={`<div>${GUIDE.repeat(30)}</div>`} />
        ) : (
          <TextLink text="Draw 5,000 characters" onPress={() => setLongShown(true)} />
        )}
      </Specimen>
    </Specimens>
  )
}
