using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows how the ship is laden: the block that it wishes for from the box, over to the deck, and off it goes.</summary>
public sealed class CraneGuide : IslandGuide
{
    internal Hook _hook = null!;
    internal ShipContainer _ship = null!;

    /// <summary>To where a block is carried.</summary>
    internal Transform _deck = null!;

    /// <summary>Where the swipe begins.</summary>
    internal Transform _hull = null!;

    private const float CarrySeconds = 1.4f;

    private static readonly Vector2 _swipe = (330, 0);

    /// <summary>In the box.</summary>
    private Transform? Wished => _ship.Wish is { } kind ? _hook.blocksContainer.Find(kind) : null;

    private bool IsBusy => _ship.isShipSail || _ship.Clicked || CraneBlock.Clicked || _hook.blocksContainer.isClicked || _hook.IsLed;

    internal override bool IsUnderWay => _hook.hasBlock || _hook.blocksContainer.CountOnShip() > 0;

    internal override Transform? Next() =>
        IsBusy ? null : _ship.IsFull ? _hull : _hook.hasBlock ? _hook.Transform : Wished;

    internal override void Show(HintHand hand)
    {
        if (_ship.IsFull)
            hand.Swipe(_hull, _swipe);
        else if (_hook.hasBlock)
            hand.Drag(_hook.BlockPosition, _deck, CarrySeconds);
        else
            hand.Tap(Wished!);
    }
}
