using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hands its counter to an object, such as a ball that comes out of the bucket.</summary>
public sealed class CounterToObjectSetter : Component, IValueSetter<SceneObject>
{
    /// <summary>The counter to hand out; by default the one on its own object.</summary>
    internal ICountable? _countable;

    public void SetValue(SceneObject value)
    {
        _countable ??= Get<ICountable>()!;
        value.Get<IValueSetter<ICountable>>()?.SetValue(_countable);
    }
}
