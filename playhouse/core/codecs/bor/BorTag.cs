namespace Playhouse.Core;

/// <summary>
/// The first byte of each value. Up to <see cref="Table"/> the top three bits tell the kind and the others a number, or how many
/// bytes of it follow.
/// </summary>
internal static class BorTag
{
    public const int Kind = 0xE0;

    public const int Positive = 0x00;
    public const int Negative = 0x20;
    public const int Ascii = 0x40;
    public const int Utf8 = 0x60;
    public const int Repeated = 0x80;
    public const int List = 0xA0;
    public const int Table = 0xC0;

    public const int Date = 0xE3;
    public const int Vector2 = 0xE4;
    public const int Vector3 = 0xE5;
    public const int Vector4 = 0xE6;
    public const int Color32 = 0xE7;
    public const int Bools = 0xE8;
    public const int Bytes = 0xE9;
    public const int Ints = 0xEA;
    public const int Floats = 0xEB;
    public const int Vector2s = 0xEC;
    public const int Vector3s = 0xED;
    public const int Vector4s = 0xEE;
    public const int Color32s = 0xEF;
    public const int Null = 0xF8;
    public const int False = 0xF9;
    public const int True = 0xFA;
    public const int Float = 0xFE;
    public const int Double = 0xFF;

    /// <summary>Numbers from here on tell how many bytes the real number takes: 1, 2, 4 or 8.</summary>
    public const int OneByte = 28;
    public const int TwoBytes = 29;
    public const int FourBytes = 30;
    public const int EightBytes = 31;
}
