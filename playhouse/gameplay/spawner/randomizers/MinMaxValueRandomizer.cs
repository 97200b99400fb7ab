namespace Playhouse.Gameplay;

/// <summary>Each index is as likely as any other, from a lowest one on.</summary>
public sealed class MinMaxValueRandomizer : Component, IRandomizer
{
    internal int _minValue;
    internal int _maxValue = 1;

    public void SetMax(int max) => _maxValue = max;

    public int GetIndex() => Chance.Range(_minValue, _maxValue);
}
