namespace Playhouse.Games.Boats;

/// <summary>A group of animals that is at its place again whenever the boat has gone far away.</summary>
public sealed class SwimmingObjects : OpenSeaObject
{
    /// <summary>Whether it returns to its place when it goes out of view.</summary>
    internal bool _isPosition;
    internal Animator? _animator;

    /// <summary>How far the boat must be from its place for it to come back there.</summary>
    internal float _distancePosition = 15;

    private Vector3 _position;
    private Transform? _parent;

    private float BoatDistance =>
        BoatDrag.instance is { } boat ? MathF.Abs(boat.Transform.Position.X - _position.X) : float.PositiveInfinity;

    protected override void OnStart()
    {
        // It was made elsewhere, and only now lies at its place on the way.
        (_parent, _position) = (Transform.Parent, Transform.Position);
        base.OnStart();
    }

    protected override void Leave() => DisableObjects();

    protected override void Return() => EnableObjects();

    public void DisableObjects() => SceneObject.Active = false;

    public void EnableObjects() => SceneObject.Active = true;

    /// <summary>Called as it comes into view: from now on it doesn't move with its parent.</summary>
    public void CallIn()
    {
        if (BoatDistance <= _distancePosition)
            return;
        SetChildrenActive(true);
        Transform.SetParent(SceneObject.Scene!.Root.Transform);
    }

    /// <summary>Called as it goes out of view.</summary>
    public void CallOut()
    {
        if (!_isPosition)
            return;
        if (_parent.Alive() is { } parent)
            Transform.SetParent(parent);
        Transform.Position = _position;
        _animator?.Reset();
        // The group itself stays on, for otherwise it could never be seen again.
        SetChildrenActive(BoatDistance >= _distancePosition);
    }

    private void SetChildrenActive(bool isActive)
    {
        foreach (var child in Transform.Children)
            child.SceneObject.Active = isActive;
    }
}
