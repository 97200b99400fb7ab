using System.Collections;

namespace Playhouse.Games.Shapes;

/// <summary>Goes through the part of an array that is in use.</summary>
/// <param name="array">Let go when this is disposed.</param>
/// <param name="startIndex">The index of the first element.</param>
/// <param name="count">The index behind the last element, wherever the first one is.</param>
public sealed class ArrayEnumerator<TValue>(TValue[] array, int startIndex, int count) : IEnumerator<TValue>
{
    private TValue[]? _array = array;

    public int Index { get; private set; } = startIndex - 1;

    /// <summary>The default before the first element and behind the last one.</summary>
    public TValue Current => _array != null && Index >= 0 && Index < count ? _array[Index] : default!;

    object? IEnumerator.Current => Current;

    public bool MoveNext() => _array != null && ++Index < count;

    public void Reset() => Index = startIndex - 1;

    public void Dispose() => _array = null;
}
