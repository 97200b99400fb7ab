namespace Playhouse.Core;

/// <summary>
/// Table trees as Concise Binary Object Representation (RFC 8949). With string references a short string that comes again takes
/// one or two bytes, which only this reader understands.
/// </summary>
public static class CBOR
{
    /// <summary>What the format or this writer doesn't know is written as null. Doubles become single floats.</summary>
    public static byte[] Encode(object? o, bool stringReferences) => new CborWriter(stringReferences).Encode(o);

    /// <summary>Null for no data. Damaged data fails with an <see cref="ArgumentException"/>.</summary>
    public static object? Decode(byte[]? data) => data is { Length: > 0 } ? new CborReader(data).ReadValue() : null;
}
