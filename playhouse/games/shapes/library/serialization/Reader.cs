/*
 * Wraps an IReader for callers that don't want to check each read. The methods for single values
 * drop the success flag, so a missing item looks the same as a real zero. ReadAllStrings and
 * TryReadEnum build on the string read, while Read picks the item type of a collection and has
 * Fill repeat the matching read. Each goes on from where the buffer stands, and nothing here sets
 * it back.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Reads values where it doesn't matter whether they were there, and whole collections.</summary>
public static class Reader
{
    /// <summary>
    /// Func can't pass an out parameter, and Fill needs both the flag and the value from one call.
    /// </summary>
    private delegate bool ReadOne<T>(IReader buffer, out T value);

    /// <summary>
    /// A StringBuffer takes numbers too: "2" gives true, "0" gives false, and so does text that is
    /// neither.
    /// </summary>
    public static bool ReadBoolean(IReader buffer) => buffer.Read(out bool value) && value;

    /// <summary>
    /// Out of range counts as unreadable: "300" in a StringBuffer gives 0 and is used up, so the
    /// next read takes the item behind it.
    /// </summary>
    public static byte ReadByte(IReader buffer) => buffer.Read(out byte value) ? value : default;

    public static sbyte ReadSByte(IReader buffer) => buffer.Read(out sbyte value) ? value : default;

    public static short ReadInt16(IReader buffer) => buffer.Read(out short value) ? value : default;

    public static ushort ReadUInt16(IReader buffer) => buffer.Read(out ushort value) ? value : default;

    public static int ReadInt32(IReader buffer) => buffer.Read(out int value) ? value : default;

    public static uint ReadUInt32(IReader buffer) => buffer.Read(out uint value) ? value : default;

    public static long ReadInt64(IReader buffer) => buffer.Read(out long value) ? value : default;

    public static ulong ReadUInt64(IReader buffer) => buffer.Read(out ulong value) ? value : default;

    public static char ReadChar(IReader buffer) => buffer.Read(out char value) ? value : default;

    public static float ReadSingle(IReader buffer) => buffer.Read(out float value) ? value : default;

    public static double ReadDouble(IReader buffer) => buffer.Read(out double value) ? value : default;

    public static string ReadString(IReader buffer) => buffer.Read(out string value) ? value : "";

    public static DateTime ReadDateTime(IReader buffer) => buffer.Read(out DateTime value) ? value : default;

    /// <inheritdoc cref="TryReadEnum"/>
    /// <returns>The member.</returns>
    public static T ReadEnum<T>(IReader buffer) where T : struct, Enum => TryReadEnum<T>(buffer, out var value) ? value : default;

    /// <summary>All that is left, as one text.</summary>
    public static string ReadAllStrings(IReader buffer, char separator)
    {
        var text = "";
        // Empty text means that nothing was joined yet, which keeps a separator from the front:
        // "a" and "b" with ',' give "a,b".
        while (buffer.Read(out string item))
            text = text == "" ? item : text + separator + item;
        return text;
    }

    /// <summary>A name in whatever case, or a number. What names no member gives the member 0.</summary>
    /// <returns>Whether there was anything to read.</returns>
    public static bool TryReadEnum<T>(IReader buffer, out T value) where T : struct, Enum
    {
        var isThere = buffer.Read(out string name);
        // The result can go unused, because a failed parse sets the value to the default. A number
        // that fits the enum's underlying type is taken even if no member has it.
        Enum.TryParse(name, ignoreCase: true, out value);
        return isThere;
    }

    /// <summary>Fills a collection anew, up to the first item that isn't of its type.</summary>
    /// <returns>False without a buffer or a collection.</returns>
    public static bool Read<T>(IReader? buffer, ICollection<T>? collection) => buffer != null && collection switch
    {
        null => false,
        ICollection<bool> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<byte> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<sbyte> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<short> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<ushort> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<int> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<uint> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<long> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<ulong> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<char> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<float> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<double> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<string> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        ICollection<DateTime> values => Fill(values, buffer, (from, out value) => from.Read(out value)),
        _ => throw new NotSupportedException("Error. Serializer. Reader. Collection is trying to read unsupported type!"),
    };

    /// <summary>
    /// The type of the collection sets T, and with it the overload of IReader.Read that the lambda
    /// calls.
    /// </summary>
    private static bool Fill<T>(ICollection<T> collection, IReader buffer, ReadOne<T> read)
    {
        // Comes before the first read, so old items go even if the buffer has nothing left.
        collection.Clear();
        // The item that ends the loop isn't added, but a StringBuffer has used it up: "1;2;x;4"
        // fills an int collection with 1 and 2, and the next read gives 4.
        while (read(buffer, out var value))
            collection.Add(value);
        return true;
    }
}
