using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A piece that looks for the one under it when it is dropped, and joins its pile.</summary>
public abstract class BaseOverlaidPiece : Component, IOverlaidPiece
{
    /// <summary>The numbers of the pieces on which it belongs.</summary>
    internal IdentifiersData _correctIdentifiersData = new();
    internal IPositionSetter _positionSetter = null!;

    /// <summary>Finds what lies below; by default the one on its own object.</summary>
    internal IRayCastTrigger? circleRayCastTrigger;
    internal readonly SceneEvent _correctBehaviour = new();
    internal readonly SceneEvent _wrongBehaviour = new();
    internal readonly SceneEvent _overflowed = new();

    /// <summary>Raised with whether it is the topmost piece now.</summary>
    internal readonly SceneEvent<bool> _lastDefined = new();

    private IOverlaidPiece? _collisionObject;

    public bool CanAddOn { get; private set; } = true;

    public abstract bool CanOverlaidPiece();

    /// <summary>Judges where it was dropped.</summary>
    public void CheckPurpose()
    {
        _collisionObject = FindPieceBelow();
        if (_collisionObject != null && Accepts(_collisionObject))
            SetValue(_collisionObject.GetMainObject().Get<IObjectIdentifier>() is { } below
                && _correctIdentifiersData.Compare(below.Identifiers));
        else
            _wrongBehaviour.Raise();
    }

    public void SetValue(bool value) => (value ? _correctBehaviour : _wrongBehaviour).Raise();

    /// <summary>Joins the pile of the piece that was found under it.</summary>
    public void SetToStack() => _collisionObject?.GetMainObject().Get<IConfigurableObjectsStack<IOverlaidPiece>>()?.SetValue(this);

    public void MoveTo(Vector2 target) => _positionSetter.SetPosition(target);

    public SceneObject GetMainObject() => SceneObject;

    /// <summary>Lets nothing more come onto the piece.</summary>
    public void DisableOverlay() => CanAddOn = false;

    public void SetOverflowed() => _overflowed.Raise();

    public void SetLast(bool last) => _lastDefined.Raise(last);

    private protected virtual bool Accepts(IOverlaidPiece below) => below.CanAddOn;

    private IOverlaidPiece? FindPieceBelow()
    {
        circleRayCastTrigger ??= Get<CircleRayCastTrigger>()!;
        foreach (var collider in circleRayCastTrigger.RayCastDetect(Transform))
            if (collider.Get<IOverlaidPiece>() is { } piece)
                return piece;
        return null;
    }
}
