namespace Playhouse.Gameplay;

/// <summary>One index after the other, and again from the first.</summary>
public sealed class SequencedValueRandomizer : Component, IRandomizer
{
    private int _maxValue;
    private int _currentObjectIndex = -1;

    public void SetMax(int max)
    {
        if (max > 0)
            _maxValue = max;
    }

    public int GetIndex() => _currentObjectIndex = _currentObjectIndex + 1 < _maxValue ? _currentObjectIndex + 1 : 0;
}
