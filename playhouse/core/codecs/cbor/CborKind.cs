namespace Playhouse.Core;

/// <summary>The upper three bits of a value's first byte. The lower five hold a small number, or the size of a larger one.</summary>
internal enum CborKind
{
    Number,
    Negative,
    Bytes,
    Text,
    List,
    Table,
    Tag,
    Special,
}
