using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hands its counter to an object, such as a ball that comes out of the bucket.</summary>
public sealed class CounterToObjectSetter : Component, IValueSetter<SceneObject>
{
    /// <summary>That of its own object when none is set.</summary>
    internal ICountable? _countable;

    public void SetValue(SceneObject value)
    {
        _countable ??= Get<ICountable>()!;
        value.Get<IValueSetter<ICountable>>()?.SetValue(_countable);
    }
}
