using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Scales every second mark, such as to mirror it.</summary>
public sealed class ScaleMultiplier : Component
{
    /// <summary>The marks that it cares for.</summary>
    internal IdentifiersData _blotIds = new();
    internal Vector2 _scaleMultiplier;
    internal bool _isInverted;

    public void ChangeState(SceneObject target)
    {
        if (target.Get<IObjectIdentifier>() is not { } identifier || !_blotIds.Compare(identifier.Identifiers))
            return;
        if (_isInverted)
            RevertScale(target.Transform);
        _isInverted = !_isInverted;
    }

    public void RevertScale(Transform target) =>
        target.Scale = Vector3.Scale(target.Scale, (_scaleMultiplier.X, _scaleMultiplier.Y, 1));
}
