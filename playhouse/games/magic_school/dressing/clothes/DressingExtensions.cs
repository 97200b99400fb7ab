namespace Playhouse.Games.Dressing;

/// <summary>Orders in which a ring of clothes is laid out.</summary>
public static class DressingExtensions
{
    /// <summary>The first comes into the middle, the others by turns to its left and its right, outwards.</summary>
    public static void RearrangeFromCenter<T>(this IList<T> list)
    {
        T[] old = [.. list];
        for (var i = 0; i < old.Length; i++)
        {
            var steps = (i + 1) / 2;
            list[old.Length / 2 + (i % 2 == 1 ? -steps : steps)] = old[i];
        }
    }

    /// <summary>Brings to the front what lies <paramref name="startIndex"/> + <paramref name="number"/> places behind it.</summary>
    public static void Rotate<T>(this IList<T> list, int startIndex, int number)
    {
        T[] old = [.. list];
        for (var i = 0; i < old.Length; i++)
            list[i] = old[Calc.Wrap(i + startIndex + number, old.Length)];
    }
}
