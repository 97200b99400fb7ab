using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Playhouse.Core;

/// <summary>
/// Compares keys of tables. All get a hash that nobody can foresee, as strings have anyway: data from outside could choose many
/// that meet in one place, and take minutes to read.
/// </summary>
internal sealed class TableKeyComparer : IEqualityComparer<object>
{
    public static readonly TableKeyComparer Instance = new();

    public new bool Equals(object? one, object? other) => object.Equals(one, other);

    public int GetHashCode(object key) => key switch
    {
        string text => text.GetHashCode(),
        // Their own hashes fold 64 bits into 32, so that any number of them share one.
        long number => HashOf([number]),
        ulong number => HashOf([number]),
        double number when number != 0 && !double.IsNaN(number) => HashOf([number]),
        DateTime date => HashOf([date.Ticks]),
        Vector2 vector => HashOfFloats(key, vector),
        Vector3 vector => HashOfFloats(key, vector),
        Vector4 vector => HashOfFloats(key, vector),
        Quaternion turn => HashOfFloats(key, turn),
        Color color => HashOfFloats(key, color),
        Rect rect => HashOfFloats(key, rect),
        Bounds bounds => HashOfFloats(key, bounds),
        _ => HashOf([key.GetHashCode()]),
    };

    private static int HashOfFloats<T>(object key, T value) where T : unmanaged
    {
        var floats = MemoryMarshal.Cast<T, float>(new Span<T>(ref value));
        foreach (ref var part in floats)
        {
            // With a part that is no number it equals no other key, not even one of the same bits.
            if (float.IsNaN(part))
                return RuntimeHelpers.GetHashCode(key);
            // -0 equals 0.
            if (part == 0)
                part = 0;
        }
        return HashOf<float>(floats);
    }

    /// <summary>The hash of strings is made to stand up to chosen data; that of <see cref="HashCode"/> is not.</summary>
    private static int HashOf<T>(ReadOnlySpan<T> parts) where T : unmanaged => string.GetHashCode(MemoryMarshal.Cast<T, char>(parts));
}
