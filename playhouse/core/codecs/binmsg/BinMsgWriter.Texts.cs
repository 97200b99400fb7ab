/*
 * Writes a text as the number of an earlier one, as plain ASCII, or in Cesu8 when other characters
 * occur.
 */
using System.Text;

namespace Playhouse.Core;

internal sealed partial class BinMsgWriter
{
    private void WriteText(string text)
    {
        if (_texts.TryGetValue(text, out var index))
        {
            WriteKnownText(index);
            return;
        }
        // The number is the count before adding, just as in the reader's list.
        if (BinMsgCode.IsNumbered(text, _texts.Count))
            _texts.Add(text, _texts.Count);

        if (Ascii.IsValid(text))
        {
            WriteCount(BinMsgCode.Text, text.Length);
            Encoding.ASCII.GetBytes(text, _out.Next(text.Length));
            return;
        }
        // Counts UTF-16 units, not bytes, as the reader fills a string of that length.
        WriteCount(BinMsgCode.WideText, text.Length);
        // Takes room for the longest outcome, then returns what was not used.
        var room = _out.Next(Cesu8.MaxBytes * text.Length);
        _out.GiveBack(room.Length - Cesu8.Write(text, room));
    }

    private void WriteKnownText(int index)
    {
        // Ten bits fit into two bytes: 1023 is 31 and 255.
        if (index >= 1024)
        {
            WritePlain(BinMsgCode.KnownText, (ushort)index);
            return;
        }
        _out.WriteByte(BinMsgCode.NearText | index >> 8);
        _out.WriteByte(index);
    }
}
