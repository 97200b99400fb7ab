namespace Playhouse.Gameplay;

/// <summary>Any index but the last one. The first is never 0, unless there is no other.</summary>
public sealed class UniqueValueRandomizer : Component, IRandomizer
{
    private int _max;
    private int _currentId;

    public void SetMax(int max) => _max = max;

    public int GetIndex()
    {
        var hasToDiffer = _max > 1 && _currentId < _max;
        var index = Chance.Range(0, hasToDiffer ? _max - 1 : _max);
        return _currentId = hasToDiffer && index >= _currentId ? index + 1 : index;
    }
}
