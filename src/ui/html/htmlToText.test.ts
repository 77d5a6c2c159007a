/*
 * Checks the plain text made from fragments: neighbouring block edges give one new line, typed
 * blank lines stay.
 */
import {htmlToText} from './htmlToText'

test.each([
  ['<p>Satu</p>\n <p class="a">Dua<br>Tiga</p>', 'Satu\nDua\nTiga'],
  ['Aman&nbsp;&amp; cepat; &lt;promo&gt;', 'Aman & cepat; <promo>'],
  ['Isi:<ul><li>Skin</li> <li><b>Peti</b></li></ul>Selesai', 'Isi:\n• Skin\n• Peti\nSelesai'],
  ['Satu\n\nDua', 'Satu\n\nDua'],
])('%j reads as %j', (html, text) => expect(htmlToText(html)).toBe(text))
