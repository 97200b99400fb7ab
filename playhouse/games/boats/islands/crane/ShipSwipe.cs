namespace Playhouse.Games.Boats;

/// <summary>The ship's hull: a swipe to the right sends the ship away, and so does a tap once it is ready to sail.</summary>
public sealed class ShipSwipe : HeldTarget
{
    internal ShipContainer _ship = null!;
    internal Island _island = null!;

    /// <summary>Pixels: a small child's finger slides a good way in a mere tap.</summary>
    private const float _swipeOffset = 60;

    private Vector2 _startPosition;

    private protected override int Priority => 10;

    protected override void OnStart() => _island.onClose.Add(ForgetTouch);

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        if (_ship.IsReadyToSail)
            _ship.SailOut();
        else
            _ship.DropToShip(ToWorld(screenPosition));
    }

    protected override bool Take(Vector2 screenPosition)
    {
        _startPosition = screenPosition;
        return true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        if (screenPosition.X - _startPosition.X <= _swipeOffset)
            return;
        ForgetTouch();
        _ship.SailOut();
    }
}
