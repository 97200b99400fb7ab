/*
 * Writes a text in full the first time and, if it was given a number then, as that number
 * afterwards. Full texts take one byte per letter when they are ASCII, and a wider form otherwise.
 */
using System.Text;

namespace Playhouse.Core;

internal sealed partial class BinMsgWriter
{
    private void Text(string text)
    {
        if (_texts.TryGetValue(text, out var index))
        {
            KnownText(index);
            return;
        }
        // The number is the count before adding, so the first text gets 0.
        if (BinMsgCode.IsNumbered(text, _texts.Count))
            _texts.Add(text, _texts.Count);

        if (Ascii.IsValid(text))
        {
            Count(BinMsgCode.Text, text.Length);
            Encoding.ASCII.GetBytes(text, _out.Next(text.Length));
            return;
        }
        // Counts UTF-16 units, not bytes: "é" counts as 1 but takes two bytes.
        Count(BinMsgCode.WideText, text.Length);
        foreach (var unit in text)
            WideUnit(unit);
    }

    private void KnownText(int index)
    {
        if (index >= 1024)
        {
            Plain(BinMsgCode.KnownText, (ushort)index);
            return;
        }
        // Below 1024 the high part fits into two bits of the code: 700 gives 2 here and 188 in the
        // next byte.
        _out.Byte(BinMsgCode.NearText | index >> 8);
        _out.Byte(index);
    }

    /// <summary>Like UTF-8, except that the two halves of a rare letter are written one by one.</summary>
    private void WideUnit(char unit)
    {
        if (unit < 0x80)
        {
            _out.Byte(unit);
            return;
        }
        if (unit < 0x800)
            _out.Byte(0xC0 | unit >> 6);
        else
        {
            _out.Byte(0xE0 | unit >> 12);
            _out.Byte(0x80 | unit >> 6 & 0x3F);
        }
        _out.Byte(0x80 | unit & 0x3F);
    }
}
