using System.Globalization;
using System.Numerics;
using Vector2 = Stage.Vector2;
using Vector3 = Stage.Vector3;

namespace Playhouse.Games.Shapes;

/// <summary>
/// Hands out a line's values, one after another. One that is missing or isn't of the kind that is asked for reads as that kind's zero;
/// the operations that begin with "Try" tell it.
/// </summary>
public sealed partial class BlockReader(TextReader reader, char separator) : IDisposable
{
    private TextReader? _reader = reader;
    private string[] _values = [];
    private int _next;

    /// <summary>No value is left in the line.</summary>
    public bool Eob => _next >= _values.Length;

    public int BufferLength => _values.Length;

    /// <summary>False at the end of the text.</summary>
    public bool ReadBlock()
    {
        if (_reader?.ReadLine() is not { } line)
            return false;
        _next = 0;
        _values = line == "" ? [] : line.Split(separator);
        return true;
    }

    public void Dispose()
    {
        _reader = null;
        _values = [];
        _next = 0;
    }

    public bool TryReadString(out string value)
    {
        var isThere = !Eob;
        value = isThere ? _values[_next++] : "";
        return isThere;
    }

    public bool TryRead(out string value) => TryReadString(out value);

    public bool TryRead(out bool value)
    {
        value = false;
        return TryReadString(out var text) && bool.TryParse(text, out value);
    }

    /// <summary>Reads any kind of number.</summary>
    public bool TryRead<T>(out T value) where T : struct, INumberBase<T>
    {
        value = default;
        return TryReadString(out var text) && TryParse(text, out value);
    }

    public bool TryRead(out DateTime dateTime)
    {
        dateTime = DateTime.MinValue;
        return TryReadString(out var text)
            && DateTime.TryParseExact(text, DataBlock.DateTimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out dateTime);
    }

    /// <summary>Reads a vector's parts. After one that is no number it takes no more values.</summary>
    public bool TryRead(out Vector2 vector)
    {
        vector = default;
        return TryRead(out vector.X) && TryRead(out vector.Y);
    }

    /// <inheritdoc cref="TryRead(out Vector2)"/>
    public bool TryRead(out Vector3 vector)
    {
        vector = default;
        return TryRead(out vector.X) && TryRead(out vector.Y) && TryRead(out vector.Z);
    }

    /// <summary>Reads a member by its name or number. An unknown name reads as the enumeration's zero, and counts as there.</summary>
    public bool TryReadEnum<T>(out T value) where T : struct, Enum
    {
        value = default;
        if (!TryReadString(out var text))
            return false;
        Enum.TryParse(text, ignoreCase: true, out value);
        return true;
    }

    public string ReadString() => TryReadString(out var value) ? value : "";

    public bool ReadBool() => TryRead(out bool value) && value;

    public byte ReadByte() => ReadNumber<byte>();

    public short ReadShort() => ReadNumber<short>();

    public ushort ReadUShort() => ReadNumber<ushort>();

    public int ReadInt() => ReadNumber<int>();

    public uint ReadUInt() => ReadNumber<uint>();

    public long ReadLong() => ReadNumber<long>();

    public ulong ReadULong() => ReadNumber<ulong>();

    public float ReadFloat() => ReadNumber<float>();

    public double ReadDouble() => ReadNumber<double>();

    public DateTime ReadDateTime() => TryRead(out DateTime value) ? value : DateTime.MinValue;

    /// <summary>Reads a vector. It always takes two values.</summary>
    public Vector2 ReadVector2() => new(ReadFloat(), ReadFloat());

    /// <summary>Reads a vector. It always takes three values.</summary>
    public Vector3 ReadVector3() => new(ReadFloat(), ReadFloat(), ReadFloat());

    /// <exception cref="FormatException">The enumeration has no such member.</exception>
    public T ReadEnum<T>() where T : struct, Enum
    {
        if (!TryReadString(out var text))
            return default;
        return Enum.TryParse(text, ignoreCase: true, out T value) ? value
            : throw new FormatException($"{typeof(T).Name} has no member \"{text}\"");
    }

    /// <summary>Whatever has a read of its own; enumerations by their number. Any other kind is its default, and takes no value.</summary>
    public T? Read<T>()
    {
        object? value = Type.GetTypeCode(typeof(T)) switch
        {
            TypeCode.Boolean => ReadBool(),
            TypeCode.Byte => ReadByte(),
            TypeCode.Int16 => ReadShort(),
            TypeCode.UInt16 => ReadUShort(),
            TypeCode.Int32 => ReadInt(),
            TypeCode.UInt32 => ReadUInt(),
            TypeCode.Int64 => ReadLong(),
            TypeCode.UInt64 => ReadULong(),
            TypeCode.Single => ReadFloat(),
            TypeCode.Double => ReadDouble(),
            TypeCode.DateTime => ReadDateTime(),
            TypeCode.String => ReadString(),
            _ => null,
        };
        return value == null ? default : (T)(typeof(T).IsEnum ? Enum.ToObject(typeof(T), value) : value);
    }

    private static bool TryParse<T>(string text, out T value) where T : struct, INumberBase<T>
    {
        var isWhole = T.Zero is not (float or double);
        return T.TryParse(text, isWhole ? NumberStyles.Integer : NumberStyles.Float, CultureInfo.InvariantCulture, out value);
    }

    private T ReadNumber<T>() where T : struct, INumberBase<T> => TryRead(out T value) ? value : default;
}
