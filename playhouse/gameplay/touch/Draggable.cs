namespace Playhouse.Gameplay;

/// <summary>
/// Something that a finger can carry about, over all others. Let go, it glides back to where it lay, unless it has been given
/// another home or told to stay.
/// </summary>
public sealed class Draggable : Component
{
    internal IDragBehaviour _drag = null!;
    internal ScrollableObject _grip = null!;
    internal SmoothDisplacement _toFinger = null!;
    internal SmoothDisplacement _toHome = null!;
    internal TopmostSorting _sorting = null!;
    internal readonly SceneEvent _pickedUp = new();

    /// <summary>
    /// Raised with the finger's last point in the world. A listener may still set <see cref="Home"/> or call <see cref="Stay"/>.
    /// </summary>
    internal readonly SceneEvent<Vector2> _released = new();

    /// <summary>Raised instead when the finger only slipped as it tapped. The click follows.</summary>
    internal readonly SceneEvent _slipped = new();

    private Vector2 _finger;

    /// <summary>The parent that it had at home. It may move, and get another one in the meantime.</summary>
    private Transform _shelf = null!;
    private Vector3 _placeOnShelf;

    public bool IsDragged { get; private set; }

    /// <summary>Where it lies when nobody carries it, in the world. It glides to a new one as soon as it is free.</summary>
    public Vector3 Home
    {
        get => IsAway ? HomeInWorld : Transform.Position;
        set
        {
            _shelf = Transform.Parent!;
            _placeOnShelf = _shelf.ToLocal(value);
            _sorting.Enabled = IsRunning;
            if (!IsDragged)
                GoHome();
        }
    }

    private bool IsAway => _sorting.Enabled;

    private Vector3 HomeInWorld => _shelf.ToWorld(_placeOnShelf);

    protected override void OnFrame()
    {
        if (IsDragged)
        {
            // Also while the finger rests, as the camera or the parent may move.
            if (Get<FirstFinger>()!.Position is { } position)
                _drag.Dragging(position);
        }
        else if (IsAway && !_toHome.IsMoving)
        {
            LieDown();
            _sorting.Enabled = false;
        }
    }

    /// <summary>Switched off with its object, it is at home at once. By itself, it stays in its place or ends its way there.</summary>
    protected override void OnDisable()
    {
        _toFinger.Stop();
        if (IsAway && Enabled)
        {
            _toHome.Stop();
            LieDown();
        }
        IsDragged = _sorting.Enabled = false;
    }

    /// <param name="at">Where in the world the finger has hold of it.</param>
    public void PickUp(Vector2 at)
    {
        if (!IsRunning)
            return;
        if (!IsAway)
            (_shelf, _placeOnShelf) = (Transform.Parent!, Transform.LocalPosition);
        _toHome.Stop();
        _grip.BeginScroll(at);
        _finger = at;
        IsDragged = true;
        _pickedUp.Raise();
        // Behind the listeners: one that copies it, as for an endless supply, gets it as it lay.
        _sorting.Enabled = IsDragged;
    }

    public void DragTo(Vector2 at)
    {
        var isOnItsWay = at == _finger && _toFinger.IsMoving;
        if (!IsDragged || isOnItsWay)
            return;
        _finger = at;
        _grip.Scroll(at);
    }

    public void Release()
    {
        if (!IsDragged)
            return;
        IsDragged = false;
        // It trails a quick finger, and listeners judge by where it lies.
        _toFinger.Finish();
        if (Get<FirstFinger>()!.HasSlipped)
            _slipped.Raise();
        else
            _released.Raise(_finger);
        if (IsAway)
            GoHome();
    }

    /// <summary>Takes it out of the finger's hold and makes the place where it is its home.</summary>
    public void Stay()
    {
        _toFinger.Stop();
        _toHome.Stop();
        _sorting.Enabled = false;
        Release();
    }

    private void GoHome()
    {
        _toFinger.Stop();
        _toHome.SetPosition(HomeInWorld);
    }

    private void LieDown()
    {
        // Not by way of the world, as a parent that has shrunk to nothing has no places.
        if (Transform.Parent == _shelf)
            Transform.LocalPosition = _placeOnShelf;
        else
            Transform.Position = HomeInWorld;
    }
}
