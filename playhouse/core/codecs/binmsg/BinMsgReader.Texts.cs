/*
 * Reads a text's characters, from one byte each or from up to three, and numbers the text by the
 * rule that BinMsgWriter.WriteText follows, so that later references find it.
 */
using System.Text;

namespace Playhouse.Core;

internal sealed partial class BinMsgReader
{
    private string ReadText(int length) => Remember(Encoding.Latin1.GetString(_in.Take(length)));

    private string ReadWideText(int length) => Remember(string.Create(_in.Room(length), _in, static (units, data) =>
    {
        foreach (ref var unit in units)
            unit = ReadWideUnit(data);
    }));

    private string Remember(string text)
    {
        if (BinMsgCode.IsNumbered(text, _texts.Count))
            _texts.Add(text);
        return text;
    }

    /// <summary>
    /// Gives one UTF-16 unit, not a whole character: the bytes C3 A9 become 3 &lt;&lt; 6 | 0x29,
    /// which is 0xE9.
    /// </summary>
    private static char ReadWideUnit(ByteReader data)
    {
        int first = data.ReadByte();
        return (char)(first switch
        {
            < 0x80 => first,
            < 0xE0 => (first & 0x3F) << 6 | data.ReadByte() & 0x3F,
            _ => (first & 0x0F) << 12 | (data.ReadByte() & 0x3F) << 6 | data.ReadByte() & 0x3F,
        });
    }
}
