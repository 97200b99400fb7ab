namespace Playhouse.Games.Boats;

/// <summary>A group of animals that is at its place again whenever the boat has gone far away.</summary>
public sealed class SwimmingObjects : Component
{
    /// <summary>It goes back to where it was.</summary>
    internal bool _isPosition;
    internal Animator? _animator;
    internal float _distancePosition = 15;

    private Vector3 _position;
    private Transform? _parent;

    private float BoatDistance => BoatDrag.instance is { } boat ? MathF.Abs(boat.Transform.Position.X - _position.X) : float.PositiveInfinity;

    /// <summary>By now it lies where it belongs on the way.</summary>
    protected override void OnStart()
    {
        (_parent, _position) = (Transform.Parent, Transform.Position);
        Island.onOpenAction += DisableObjects;
        Island.onCloseAction += EnableObjects;
    }

    protected override void OnDestroy()
    {
        Island.onOpenAction -= DisableObjects;
        Island.onCloseAction -= EnableObjects;
    }

    public void DisableObjects() => SceneObject.Active = false;

    public void EnableObjects() => SceneObject.Active = true;

    /// <summary>It comes into view: from now on it doesn't move with whatever it hung on.</summary>
    public void CallIn()
    {
        if (BoatDistance <= _distancePosition)
            return;
        SetChildrenActive(true);
        Transform.SetParent(SceneObject.Scene!.Root.Transform);
    }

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
