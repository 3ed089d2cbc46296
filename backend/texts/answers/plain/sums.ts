/**
 * Finds a sum in a question and works out a tenth of it, written the same way as the sum. Chinese
 * numerals with 万 are tried first, then digits with 万, then plain digits, so a text with both 三万
 * and 500 gives 三万, wherever each stands. The table takes a unit down by a factor of ten, and
 * needs a key for each unit that the first pattern can capture.
 */
const below: Record<string, string> = { 百万: "十万", 十万: "万", 万: "千" };

/** A sum as the question names it, and a tenth of it: 二十万 and 两万, 200,000 and 20,000. */
export function sumIn(text: string): { sum: string; tenth: string } | undefined {
  // The lookbehind leaves 20万 to the next pattern. Without it, the bare 万 would match here and
  // count as 一万. The lookahead turns down 一万五, where the number goes on after 万.
  const written = /(?<!\d)([一二两三四五六七八九])?([十百]?万)(?![一二三四五六七八九])/.exec(text);
  if (written) {
    // A bare 十万 captures no digit, so 一 stands in and the tenth comes out as 一万.
    const [sum, digit = "一", unit = ""] = written;
    // 三百万 gives 三 and 十万, so 三十万. 二万 gives 两千, because 二 is swapped for 两.
    return { sum, tenth: digit.replace("二", "两") + below[unit] };
  }
  const inTenThousands = /(\d+)万/.exec(text);
  if (inTenThousands) {
    const [sum, count] = inTenThousands;
    // Under ten 万, a tenth is less than one 万, so the unit changes and the count stays: 5万 gives
    // 5千. From ten on, the count is divided: 15万 gives 1.5万.
    return { sum, tenth: Number(count) < 10 ? `${count}千` : `${Number(count) / 10}万` };
  }
  // Takes at least two digits, so a lone 5 finds nothing. The k counts only where the word ends
  // with it: 200k is 200,000, but 300km is read as 300.
  const inDigits = /(\d[\d,]*\d)(k\b)?/.exec(text);
  if (!inDigits) return undefined;
  const [sum, digits = "", thousands] = inDigits;
  // The commas have to go first, since Number("200,000") is NaN.
  const tenth = (Number(digits.replace(/,/g, "")) * (thousands ? 1000 : 1)) / 10;
  // Small numbers are no use as sums: 50 would give 5 and is dropped, while 100 gives 10 and
  // stays.
  return tenth < 10 ? undefined : { sum, tenth: tenth.toLocaleString("en-US") };
}
