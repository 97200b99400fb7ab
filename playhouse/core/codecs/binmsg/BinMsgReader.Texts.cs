using System.Text;

namespace Playhouse.Core;

internal sealed partial class BinMsgReader
{
    private string Text(int length) => Met(Encoding.Latin1.GetString(_in.Take(length)));

    private string WideText(int length) => Met(string.Create(_in.Room(length), _in, static (units, data) =>
    {
        foreach (ref var unit in units)
            unit = WideUnit(data);
    }));

    private string Met(string text)
    {
        if (BinMsgCode.IsNumbered(text, _texts.Count))
            _texts.Add(text);
        return text;
    }

    private static char WideUnit(ByteReader data)
    {
        int first = data.Byte();
        return (char)(first switch
        {
            < 0x80 => first,
            < 0xE0 => (first & 0x3F) << 6 | data.Byte() & 0x3F,
            _ => (first & 0x0F) << 12 | (data.Byte() & 0x3F) << 6 | data.Byte() & 0x3F,
        });
    }
}
