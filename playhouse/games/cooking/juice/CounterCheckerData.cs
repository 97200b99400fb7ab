using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Counts what goes into something, for all who share it.</summary>
public sealed class CounterCheckerData : Asset
{
    internal int _maxValue;
    internal int _currentValue;

    public void Add(int num) => _currentValue += num;

    /// <summary>Whether there is room for more.</summary>
    public bool CheckCondition() => _currentValue < _maxValue;

    public void ResetCondition() => _currentValue = 0;
}
