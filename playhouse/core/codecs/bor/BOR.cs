namespace Playhouse.Core;

/// <summary>The compact binary form of a table tree, in which books and cached objects are stored.</summary>
public static class BOR
{
    /// <summary>What the format has no form for, like a 64-bit number, becomes null.</summary>
    public static byte[] Encode(object? o) => new BorWriter().Write(o);

    /// <summary>
    /// Null when there is no data. Data that ends too early, nests too deep or has too many values is an
    /// <see cref="ArgumentOutOfRangeException"/>, a table with keys that are neither strings nor whole numbers an
    /// <see cref="ArgumentException"/>.
    /// </summary>
    public static object? Decode(byte[]? data) => data is { Length: > 0 } ? new BorReader(data).Read() : null;
}
