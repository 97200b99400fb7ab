namespace Playhouse.Games.Boats;

/// <summary>The ship's hull: a swipe to the right sends it away.</summary>
public sealed class ShipSwipe : HeldTarget
{
    internal ShipContainer _ship = null!;
    internal Island _island = null!;

    /// <summary>Pixels.</summary>
    private const float _swipeOffset = 2;

    private Vector2 _startPosition;

    private protected override int Priority => 10;

    protected override void OnStart() => _island.onClose.Add(ForgetTouch);

    protected override bool Take(Vector2 screenPosition)
    {
        _startPosition = screenPosition;
        return true;
    }

    protected override void LetGo(Vector2 screenPosition)
    {
        if (screenPosition.X - _startPosition.X > _swipeOffset)
            _ship.SailOut();
    }
}
