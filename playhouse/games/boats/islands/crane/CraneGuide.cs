using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows how the ship is laden: a block from the pile, over to the deck, and off it goes.</summary>
public sealed class CraneGuide : IslandGuide
{
    internal Hook _hook = null!;
    internal ShipContainer _ship = null!;

    /// <summary>The pile of blocks.</summary>
    internal Transform _pile = null!;

    /// <summary>To where a block is carried.</summary>
    internal Transform _deck = null!;

    /// <summary>Where the swipe begins.</summary>
    internal Transform _hull = null!;

    private const float CarrySeconds = 1.4f;

    private static readonly Vector2 _swipe = (330, 0);

    private bool IsBusy => _ship.isShipSail || _ship.Clicked || CraneBlock.Clicked || _hook.blocksContainer.isClicked || _hook.IsLed;

    internal override Transform? Next() =>
        IsBusy ? null : _hook.hasBlock ? _hook.Transform : _ship.IsFull ? _hull : _pile;

    internal override void Show(HintHand hand)
    {
        if (_hook.hasBlock)
            hand.Drag(_hook.BlockPosition, _deck, CarrySeconds);
        else if (_ship.IsFull)
            hand.Swipe(_hull, _swipe);
        else
            hand.Tap(_pile);
    }
}
