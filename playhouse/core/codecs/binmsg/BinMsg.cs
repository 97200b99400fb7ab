namespace Playhouse.Core;

/// <summary>
/// The game's compact binary form of one value: tables, lists, arrays, texts, numbers, vectors, colors and dates. All saved
/// stores are written in it, so what it writes today must be readable for good.
/// </summary>
public static class BinMsg
{
    private const int AverageSize = 6144;

    private static readonly PerRun<Dictionary<string, BinMsgRecord>> _records = new(() => []);

    /// <param name="estimateSize">Spares copying when it is about right.</param>
    public static byte[] Encode(object? o, int estimateSize = AverageSize) =>
        new BinMsgWriter(_records.Value, estimateSize).EncodeValue(o);

    /// <summary><see cref="Encode"/> for a thread that can't look up which classes are registered.</summary>
    public static Func<object?, byte[]> EncoderForWorker(int estimateSize)
    {
        var records = _records.Value;
        return value => new BinMsgWriter(records, estimateSize).EncodeValue(value);
    }

    /// <summary>Null for no data at all. Damaged data fails with an <see cref="ArgumentException"/>.</summary>
    public static object? Decode(byte[]? data) => data == null ? null : new BinMsgReader(data).DecodeValue();

    /// <summary>
    /// Lets objects of this very class stand in messages, by their public fields. All others are written, and read, as null.
    /// Must be done when the app begins: a store that is loaded earlier loses such objects with its next save.
    /// </summary>
    public static void Register<T>() where T : class, new() =>
        _records.Value[typeof(T).FullName!] = new BinMsgRecord(typeof(T));

    internal static BinMsgRecord? RecordOf(string typeName) => _records.Value.GetValueOrDefault(typeName);
}
