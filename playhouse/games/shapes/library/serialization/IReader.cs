namespace Playhouse.Games.Shapes;

/// <summary>Gives one value after the other. What is missing or unreadable gives false, and the zero of its type.</summary>
public interface IReader
{
    bool Read(out bool value);

    bool Read(out byte value);

    bool Read(out sbyte value);

    bool Read(out short value);

    bool Read(out ushort value);

    bool Read(out int value);

    bool Read(out uint value);

    bool Read(out long value);

    bool Read(out ulong value);

    bool Read(out char value);

    bool Read(out double value);

    bool Read(out float value);

    bool Read(out string value);

    bool Read(out DateTime value);
}
