namespace Playhouse.Core;

/// <summary>The upper four bits of an object's first byte. The lower four tell its size, or which of the simple ones it is.</summary>
internal enum PlistKind
{
    Simple = 0x0,
    Whole = 0x1,
    Real = 0x2,
    Date = 0x3,
    Data = 0x4,
    Ascii = 0x5,
    Utf16 = 0x6,
    List = 0xA,
    Table = 0xD,
}
