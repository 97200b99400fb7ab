namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Whole numbers in random order: all of a range come before any comes again, and never one twice in a row. Unlike the core's,
/// the first may be any of them.
/// </summary>
public sealed class URandom
{
    private readonly int[] _array;
    private readonly List<int> _list;
    private int _lastId = -1;
    private int _nextId = -1;

    /// <summary>Both ends can come. With a max below the min there is only the max.</summary>
    public URandom(int min, int max)
    {
        min = Math.Min(min, max);
        _array = [.. Enumerable.Range(min, max - min + 1)];
        _list = new List<int>(_array.Length);
    }

    /// <summary>The number that came last; -1 before the first.</summary>
    public int next => ValueOf(_nextId);

    /// <summary>The number before it; -1 when there was none.</summary>
    public int last => ValueOf(_lastId);

    public int Next()
    {
        _lastId = _nextId;
        if (_list.Count > 0)
        {
            Draw(Chance.Range(0, _list.Count));
            return next;
        }
        for (var id = 0; id < _array.Length; id++)
            _list.Add(id);
        // The list is in order now: the number that came last is left out by its place.
        var isRepeatable = _lastId < 0 || _array.Length == 1;
        var place = Chance.Range(0, _list.Count - (isRepeatable ? 0 : 1));
        Draw(isRepeatable || place < _lastId ? place : place + 1);
        return next;
    }

    private void Draw(int place)
    {
        _nextId = _list[place];
        _list.RemoveAt(place);
    }

    private int ValueOf(int id) => id < 0 ? -1 : _array[id];
}
