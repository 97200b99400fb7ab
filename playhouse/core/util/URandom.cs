namespace Playhouse.Core;

/// <summary>
/// Whole numbers in random order: all of a range come before any comes again, and never one twice in a row. The first is
/// never the smallest, so that what shows that one at first always changes.
/// </summary>
public sealed class URandom
{
    private readonly int[] _array;
    private readonly List<int> _list;
    private int _lastId;
    private int _nextId;

    /// <summary>Draws from min to max, both included.</summary>
    public URandom(int min, int max)
    {
        min = Math.Min(min, max);
        _array = [.. Enumerable.Range(min, max - min + 1)];
        _list = new List<int>(_array.Length);
        ResetList();
    }

    /// <summary>The number that was drawn last.</summary>
    public int next => _array[_nextId];

    /// <summary>The number before it.</summary>
    public int last => _array[_lastId];

    public int Next()
    {
        _lastId = _nextId;
        if (_list.Count == 0)
            ResetList();
        var place = 0;
        if (_list.Count > 1)
            do
                place = Chance.Range(0, _list.Count);
            while (_list[place] == _lastId);
        _nextId = _list[place];
        _list.RemoveAt(place);
        return next;
    }

    private void ResetList()
    {
        for (var id = 0; id < _array.Length; id++)
            _list.Add(id);
    }
}
