using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows how to load the ship: tap the block that it wishes for, drag it to the deck, and swipe the ship away.</summary>
public sealed class CraneHintProvider : IslandHintProvider
{
    internal Hook _hook = null!;
    internal ShipContainer _ship = null!;

    /// <summary>Where the drag ends.</summary>
    internal Transform _deck = null!;

    /// <summary>Where the swipe begins.</summary>
    internal Transform _hull = null!;

    private const float CarrySeconds = 1.4f;

    /// <summary>The way of the swipe, in pixels.</summary>
    private static readonly Vector2 _swipe = (330, 0);

    /// <summary>The block in the box that the ship wishes for.</summary>
    private Transform? Wished => _ship.Wish is { } kind ? _hook.blocksContainer.Find(kind) : null;

    private bool IsBusy => _ship.isShipSail || _hook.IsSent || _hook.IsLed;

    internal override int Done => _hook.blocksContainer.CountOnShip() + (_hook.hasBlock ? 1 : 0);

    internal override bool IsFingerAtWork => _hook.IsLed;

    protected override void OnWake() => _ship._onSailOut.Add(NoteEnd);

    internal override Transform? Next()
    {
        if (IsBusy)
            return null;
        if (_ship.IsReadyToSail)
            return _hull;
        return _hook.hasBlock ? _hook.Transform : Wished;
    }

    internal override void Show(HintHand hand)
    {
        if (_ship.IsReadyToSail)
            hand.Swipe(_hull, _swipe);
        else if (_hook.hasBlock)
            hand.Drag(_hook.BlockPosition, _deck, CarrySeconds);
        else
            hand.Tap(Wished!);
    }
}
