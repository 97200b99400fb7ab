using System.Collections;
using System.Globalization;
using System.Text;

namespace Playhouse.Games.Shapes;

/// <summary>Puts values side by side into a line. It escapes nothing: texts must be free of separators and line breaks.</summary>
public sealed class BlockWriter(TextWriter writer, char separator) : IDisposable
{
    private readonly StringBuilder _line = new();
    private TextWriter? _writer = writer;
    private int _count;

    public bool Write(string? value)
    {
        if (_count++ > 0)
            _line.Append(separator);
        _line.Append(value);
        return true;
    }

    public bool Write(float value) => Write(value.ToString("G7", CultureInfo.InvariantCulture));

    public bool Write(double value) => Write(value.ToString("G15", CultureInfo.InvariantCulture));

    /// <summary>Writes a time to the minute.</summary>
    public bool Write(DateTime dateTime) => Write(dateTime.ToString(DataBlock.DateTimeFormat, CultureInfo.InvariantCulture));

    /// <summary>Writes a vector as two values.</summary>
    public bool Write(Vector2 vector) => Write(vector.X) && Write(vector.Y);

    /// <summary>Writes a vector as three values.</summary>
    public bool Write(Vector3 vector) => Write(vector.X) && Write(vector.Y) && Write(vector.Z);

    public bool Write<T>(T value) => Write(TextOf(value));

    public bool WriteFormat(string format, params object?[] values) => Write(string.Format(CultureInfo.InvariantCulture, format, values));

    /// <summary>Writes bits as one value of ones and zeros.</summary>
    public bool WriteBitArray(BitArray bits) => WriteArray(bits.Cast<bool>().Select(bit => bit ? 1 : 0));

    /// <summary>Writes a list as one value.</summary>
    public bool WriteArray<T>(IEnumerable<T> values) => Write(string.Join(DataBlock.ArraySeparator, values.Select(TextOf)));

    /// <summary>Writes the number of records, then the values of each.</summary>
    public bool WriteCollection<T>(ICollection<T> records) where T : DataBlock
    {
        Write(records.Count);
        foreach (var record in records)
            record.WriteData(this);
        return true;
    }

    /// <summary>Ends the line; false once the writer is disposed.</summary>
    public bool WriteBlock()
    {
        if (_writer == null)
            return false;
        _writer.WriteLine(_line);
        Clear();
        return true;
    }

    public void Dispose()
    {
        _writer = null;
        Clear();
    }

    private static string? TextOf<T>(T value) => Convert.ToString(value, CultureInfo.InvariantCulture);

    private void Clear()
    {
        _line.Clear();
        _count = 0;
    }
}
