using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows how a part comes to the boat, first those of which the fox dreams, and then how he gets in.</summary>
public sealed class BoatyardHintProvider : IslandHintProvider
{
    internal ConstuctorManager _manager = null!;
    internal FoxWish _wish = null!;

    /// <summary>In pixels.</summary>
    private static readonly Vector2 _fromFeetToBelly = (0, 110);

    internal override int Done => (_manager.Hull != null ? 1 : 0) + (_manager.HasMoreThanHull ? 1 : 0);

    internal override Transform? Next()
    {
        if (_manager.cancelAllActions || _manager.isAction)
            return null;
        return NextPart()?.Transform ?? (_manager.IsInviting ? _manager.hero.Transform : null);
    }

    internal override void Show(HintHand hand)
    {
        if (Next() is not { } start)
            return;
        if (start == _manager.hero.Transform)
            hand.Tap(((HandTarget)start).Shifted(_fromFeetToBelly));
        else
            hand.Drag(start, _manager.Transform);
    }

    /// <summary>One extra is enough.</summary>
    private DragShipSide? NextPart() =>
        _manager.upgrades.Alive() is { Children.Count: > 0 } ? null : _manager.Offered.MaxBy(_wish.Has);
}
