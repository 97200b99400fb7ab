using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Adds to the counter that it was given.</summary>
public sealed class CounterDispatcher : Component, IValueSetter<ICountable>
{
    internal ICountable? _countable;

    public void SetValue(ICountable value) => _countable = value;

    public void DispatchCountAddValue(int value) => _countable?.AddValue(value);
}
