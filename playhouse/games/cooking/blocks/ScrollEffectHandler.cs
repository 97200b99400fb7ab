using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets one item of a menu act when it is chosen, and another, by chance, answer.</summary>
public sealed class ScrollEffectHandler : Component
{
    /// <summary>The item that each of them stands for.</summary>
    internal IReadOnlyDictionary<IActionInvoker, SceneObject> _invokersToTarget = new Dictionary<IActionInvoker, SceneObject>();

    /// <summary>Raised with one of the other items, chosen by chance.</summary>
    internal readonly SceneEvent<SceneObject> _randomInvoked = new();
    internal readonly SceneEvent<SceneObject> _targetInvoked = new();

    protected override void OnWake()
    {
        foreach (var (invoker, target) in _invokersToTarget)
            invoker.ActionComplete += () => Transmit(target);
    }

    public void Transmit(SceneObject target)
    {
        SceneObject[] others = [.. _invokersToTarget.Values.Where(item => item != target)];
        if (others.Length > 0)
            _randomInvoked.Raise(Chance.Pick(others));
        _targetInvoked.Raise(target);
    }
}
