namespace Playhouse.Games.Cooking;

/// <summary>Counts by the events of a scene.</summary>
public sealed class CounterCheckerDataModifier : Component
{
    internal CounterCheckerData _counterCheckerData = null!;

    /// <summary>Raised when the counter is full now, or was already.</summary>
    internal readonly SceneEvent _counted = new();

    public void AddNumber(int number)
    {
        _counterCheckerData.Add(number);
        if (!_counterCheckerData.CheckCondition())
            _counted.Raise();
    }

    public void ResetCounter() => _counterCheckerData.ResetCondition();
}
