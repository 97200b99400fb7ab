namespace Playhouse.Games.Boats;

// A finger takes it along.
public sealed partial class ObjectDrag : IDragTouchable, IPointerDown
{
    internal readonly SceneEvent _onClick = new();
    internal readonly SceneEvent _onDrag = new();

    /// <summary>Before those that lie farther back.</summary>
    internal const float OnIslandZ = -1;
    private const int Nobody = -1;

    private const float DropSeconds = 0.5f;
    private const float JumpPower = 2;

    private int _finger = Nobody;

    /// <summary>From the finger to the thing.</summary>
    private Vector2 _offset;

    /// <summary>A finger holds it.</summary>
    public bool IsTouching => _finger != Nobody;

    /// <summary>A small child's tap takes its time.</summary>
    public float ClickSeconds => 0.4f;

    public bool IsEnabled() => Enabled;

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (IsTouching)
            return;
        if (_objectOnShelf.Alive() is { } shelf)
            shelf.DropOut();
        _objectOnShelf = null;
        BringForward();
        if (!isActive)
            return;
        _onDrag.Raise();
        ResetParent();
        _finger = fingerId;
        isDroppedToBoat = false;
        CanReenterTrigger = _collider is { IsTrigger: false };
        _offset = (Vector2)Transform.Position - ToWorld(screenPosition);
        SetOrder();
        if (joint is not { } hand)
            return;
        Play();
        hand.Target = Transform.Position;
        hand.Enabled = true;
    }

    /// <summary>However far from it the finger has come down.</summary>
    internal void ComeToFinger() => _offset = Vector2.Zero;

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (isActive && fingerId == _finger)
            joint?.Target = ToWorld(screenPosition) + _offset;
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != _finger)
            return;
        _finger = Nobody;
        joint?.Enabled = false;
        if (isActive)
            SetOrder(FreeOrder);
    }

    /// <summary>Into the boat; or out of it, if it lies there on top.</summary>
    public void OnClick()
    {
        // Another finger may still hold it.
        if (!isActive || IsTouching)
            return;
        _onClick.Raise();
        if (canDropToBoat)
            DropToBoat.Instance?.DropIn(this, _isDropingWithBoatChase, DropSeconds, JumpPower);
        BringForward();
    }

    /// <summary>Whoever touches it doesn't touch what is seen behind it.</summary>
    public void OnPointerDown(PointerEvent pointer) { }

    private void BringForward()
    {
        if (_collectibleObject is { isOnIsland: true })
            Transform.LocalPosition = Transform.LocalPosition with { Z = OnIslandZ };
    }

    private static Vector2 ToWorld(Vector3 screenPosition) => Camera.Main!.ToWorld((screenPosition.X, screenPosition.Y));
}
