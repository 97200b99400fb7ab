namespace Playhouse.Books;

/// <summary>
/// The cells over which a finger went on, after the last one that the hero reaches without a detour. So it can run ahead of the hero
/// around a wall.
/// </summary>
internal sealed class FingerTrace
{
    private readonly List<(int Column, int Row)> _cells = [];

    /// <summary>Begins anew.</summary>
    public void Clear() => _cells.Clear();

    /// <summary>Where the finger turns back, what it takes back is forgotten.</summary>
    public void Add(int column, int row)
    {
        var known = _cells.IndexOf((column, row));
        if (known < 0)
            _cells.Add((column, row));
        else
            _cells.RemoveRange(known + 1, _cells.Count - known - 1);
    }

    /// <summary>The cell to go to next for who stands in this one; null at the end of the trace.</summary>
    public (int Column, int Row)? After(int column, int row)
    {
        while (_cells.Count > 0 && _cells[0] == (column, row))
            _cells.RemoveAt(0);
        return _cells.Count > 0 ? _cells[0] : null;
    }
}
