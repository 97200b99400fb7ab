namespace Playhouse.Gameplay;

/// <summary>Shuffles once, and goes round in that order. Only a higher maximum makes a new one.</summary>
public sealed class SequencedValueWithShuffleRandomizer : Component, IRandomizer
{
    private int[] _objectsIndex = [0];
    private int _currentObjectIndex = -1;

    public void SetMax(int max)
    {
        if (max <= _objectsIndex.Length)
            return;
        _objectsIndex = [.. Enumerable.Range(0, max)];
        Chance.Shuffle(_objectsIndex);
    }

    public int GetIndex()
    {
        _currentObjectIndex = (_currentObjectIndex + 1) % _objectsIndex.Length;
        return _objectsIndex[_currentObjectIndex];
    }
}
