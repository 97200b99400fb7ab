namespace Playhouse.Games.Boats;

// What a finger does with it, besides drawing it along.
public sealed partial class ObjectDrag
{
    internal readonly SceneEvent _onClick = new();

    /// <summary>The depth of a thing on an island that was touched last: before all that lie farther back.</summary>
    internal const float OnIslandZ = -1;

    public override void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (IsTouching)
            return;
        _objectOnShelf.Alive()?.DropOut();
        _objectOnShelf = null;
        BringForward();
        if (!isActive)
            return;
        isDroppedToBoat = false;
        CanReenterTrigger = collider is { IsTrigger: false };
        base.OnTouchBegan(screenPosition, fingerId);
    }

    /// <summary>Throws it into the boat; or out of it, if it lies there on top.</summary>
    public override void OnClick()
    {
        base.OnClick();
        // Another finger may still hold it.
        if (!isActive || IsTouching)
            return;
        _onClick.Raise();
        if (canDropToBoat)
            DropToBoat.Instance?.DropIn(this, _isDropingWithBoatChase, DropToBoat.DropSeconds, DropToBoat.JumpPower);
        BringForward();
    }

    private void BringForward()
    {
        if (_collectibleObject is { isOnIsland: true })
            Transform.LocalPosition = Transform.LocalPosition with { Z = OnIslandZ };
    }
}
