/*
 * Wraps one thing, an array or a collection expression as one array, kept in the order given.
 */
using System.Collections;
using System.Runtime.CompilerServices;

namespace Bookmaker;

/// <summary>One thing, or several that do the same at once: <c>[sun, moon]</c>.</summary>
[CollectionBuilder(typeof(Things), nameof(Of))]
public readonly struct Things : IEnumerable<Thing>
{
    private readonly Thing[] _things;

    private Things(Thing[] things) => _things = things;

    public static implicit operator Things(Thing thing) => new([thing]);
    /// <summary>
    /// Keeps the caller's array itself, so later changes to it show here.
    /// </summary>
    public static implicit operator Things(Thing[] things) => new(things);

    /// <summary>
    /// Copies, since a span can't be stored in a field.
    /// </summary>
    public static Things Of(ReadOnlySpan<Thing> things) => new(things.ToArray());

    /// <summary>
    /// Throws when there are none.
    /// </summary>
    internal Thing First => _things[0];

    public IEnumerator<Thing> GetEnumerator() => _things.AsEnumerable().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
