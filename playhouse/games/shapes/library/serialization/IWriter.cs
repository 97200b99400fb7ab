/*
 * Mirrors IReader type by type, so that values can be read back in the order they were written;
 * StringBuffer does both, with one text item per value.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Takes one value after the other.</summary>
public interface IWriter
{
    bool Write(bool value);

    bool Write(byte value);

    bool Write(sbyte value);

    bool Write(short value);

    bool Write(ushort value);

    bool Write(int value);

    bool Write(uint value);

    bool Write(long value);

    bool Write(ulong value);

    bool Write(char value);

    bool Write(double value);

    bool Write(float value);

    bool Write(string? value);

    bool Write(DateTime value);
}
