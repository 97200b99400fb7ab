using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hands out each index of a shuffle once, unless it is given back. One of them comes last, or first when it is forced.</summary>
public sealed class CookingVisualizeSequencedRandomizer : Component, IRandomizer, IValueGetter<int>
{
    /// <summary>The index that comes last.</summary>
    internal int _repeatableIndex = -1;

    /// <summary>Raised when that index was given back.</summary>
    internal readonly SceneEvent _forceIndexReturned = new();

    private readonly LinkedList<int> _objectsIndexes = [];
    private int _maxCount;

    /// <summary>Sets the number of indices. It shuffles anew if that has changed, or if none are left.</summary>
    public void SetMax(int max)
    {
        if (max <= 0 || (max == _maxCount && _objectsIndexes.Count > 0))
            return;
        _maxCount = max;
        Shuffle();
    }

    /// <summary>Tells the next index without taking it.</summary>
    public int GetIndex()
    {
        ShuffleWhenEmpty();
        return _objectsIndexes.First?.Value ?? 0;
    }

    /// <summary>Takes the next index, which is then out until it is returned or all are.</summary>
    public int GetValue()
    {
        var next = GetIndex();
        _objectsIndexes.Remove(next);
        return next;
    }

    public void ForceProvideRepeatableIndex()
    {
        if (_objectsIndexes.Remove(_repeatableIndex))
            _objectsIndexes.AddFirst(_repeatableIndex);
    }

    public void ReturnValueToList(int value)
    {
        if (_objectsIndexes.Contains(value))
            return;
        if (value == _repeatableIndex)
            _forceIndexReturned.Raise();
        _objectsIndexes.AddLast(value);
    }

    public void AddFirstItemToEnd()
    {
        if (_objectsIndexes.First is not { } first)
            return;
        _objectsIndexes.RemoveFirst();
        _objectsIndexes.AddLast(first);
    }

    /// <summary>Makes the next <see cref="SetMax"/> shuffle anew.</summary>
    public void Dispose() => _maxCount = 0;

    private void ShuffleWhenEmpty()
    {
        if (_objectsIndexes.Count == 0)
            Shuffle();
    }

    private void Shuffle()
    {
        _objectsIndexes.Clear();
        foreach (var index in ArrayExtension.Shuffle([.. Enumerable.Range(0, _maxCount)]))
            _objectsIndexes.AddLast(index);
        if (_objectsIndexes.Remove(_repeatableIndex))
            _objectsIndexes.AddLast(_repeatableIndex);
    }
}
