namespace Playhouse.Core;

/// <summary>
/// The first byte of each value in a message. From <see cref="Text"/> on, its upper three bits tell the kind and the others
/// begin a count.
/// </summary>
internal static class BinMsgCode
{
    public const byte Null = 0;
    public const byte True = 1;
    public const byte False = 2;
    public const byte Byte = 3;
    public const byte Char = 4;
    public const byte Short = 5;
    public const byte UShort = 6;
    public const byte IntOf1 = 7;
    public const byte IntOf2 = 8;
    public const byte Int = 9;
    public const byte UIntOf2 = 10;
    public const byte UInt = 11;
    public const byte Long = 12;
    public const byte ULong = 13;
    public const byte Float = 14;
    public const byte Double = 15;
    public const byte Date = 16;
    public const byte Vector2 = 17;
    public const byte Vector3 = 18;
    public const byte Vector4 = 19;
    public const byte Color = 20;
    public const byte Color32 = 21;
    public const byte Rect = 22;

    /// <summary>The next byte tells which: <see cref="Bounds"/> or <see cref="Quaternion"/>.</summary>
    public const byte Spatial = 23;
    public const byte KnownRecord = 24;
    public const byte Record = 25;
    public const byte KnownText = 27;

    /// <summary>The first of four codes up to 31, whose last two bits begin the text's index.</summary>
    public const byte NearText = 28;

    public const byte Text = 0x20;
    public const byte WideText = 0x40;
    public const byte Array = 0x60;
    public const byte List = 0x80;
    public const byte Table = 0xC0;

    public const byte Bounds = 0;
    public const byte Quaternion = 1;

    /// <summary>The size of the header: two bytes that tell roughly how many texts and records follow, and four that are unused.</summary>
    public const int HeaderSize = 6;

    /// <summary>Whether a text that is written in full gets a number, which stands for it from then on.</summary>
    /// <param name="known">How many texts have a number already.</param>
    public static bool IsNumbered(string text, int known) => text.Length is > 0 and < 256 && known < 65536;
}
