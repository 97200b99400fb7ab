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
        if (BinMsgCode.IsNumbered(text, _texts.Count))
            _texts.Add(text, _texts.Count);

        if (Ascii.IsValid(text))
        {
            Count(BinMsgCode.Text, text.Length);
            Encoding.ASCII.GetBytes(text, _out.Next(text.Length));
            return;
        }
        Count(BinMsgCode.WideText, text.Length);
        var room = _out.Next(Cesu8.MaxBytes * text.Length);
        _out.GiveBack(room.Length - Cesu8.Write(text, room));
    }

    private void KnownText(int index)
    {
        if (index >= 1024)
        {
            Plain(BinMsgCode.KnownText, (ushort)index);
            return;
        }
        _out.Byte(BinMsgCode.NearText | index >> 8);
        _out.Byte(index);
    }
}
