using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>
/// Lets marks grow on something. More of the same brings its next state; another kind begins with its first one, and a mark in its
/// last state covers all others.
/// </summary>
public sealed class DecalApplier : Component, IDecalApplierBehaviour
{
    /// <summary>Parent of the marks that are made.</summary>
    internal Transform _target = null!;

    /// <summary>Raised with each new mark.</summary>
    internal readonly SceneEvent<SceneObject> _decalApplied = new();

    /// <summary>Raised with the object that shows the new state.</summary>
    internal readonly SceneEvent<SceneObject> _decalStateApplied = new();

    private readonly Dictionary<int, IDecalBehaviour> _decalCollection = [];
    private IDecalBehaviour? _lastDecal;

    public void Apply(SceneObject decal)
    {
        var key = decal.StableId;
        if (!_decalCollection.TryGetValue(key, out var applied))
            applied = Make(decal, key);
        if (applied != _lastDecal)
            applied.ResetStateCounter();
        else if (applied.IsLastState())
            return;

        var state = applied.ActivateNextState();
        _lastDecal = applied;
        if (applied.IsLastState())
            foreach (var other in _decalCollection.Values)
                if (other != applied)
                    other.OverlapByNextDecal();
        _decalStateApplied.Raise(state);
    }

    private IDecalBehaviour Make(SceneObject template, int key)
    {
        var made = template.Copy(_target.SceneObject);
        var applied = _decalCollection[key] = made.Get<IDecalBehaviour>()!;
        _decalApplied.Raise(made);
        return applied;
    }
}
