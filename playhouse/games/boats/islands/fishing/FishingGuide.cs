using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows a child how to fish: by a tap on what swims past, and the next time by taking the hook there.</summary>
public sealed class FishingGuide : IslandGuide
{
    internal FishingAreaController _area = null!;

    /// <summary>Between these two, from the middle of the island, a prize is seen for long enough.</summary>
    internal Vector2 _sight;

    private const float CarryTime = 1.4f;

    private FishingObject? _prize;
    private bool _wasTap;

    internal override Transform? Next()
    {
        if (!_area.fishingHook.canCatch)
            return null;
        if (!IsInSight(_prize))
            _prize = _area.FindPrize(IsInSight);
        return _prize?.Transform;
    }

    internal override void Show(HintHand hand)
    {
        _wasTap = !_wasTap;
        if (_wasTap)
            hand.Tap(_prize!.Transform);
        else
            hand.Drag(_area.fishingHook.Transform, _prize!.Transform, CarryTime);
    }

    private bool IsInSight(FishingObject? prize) =>
        prize.Alive() is { wasCaught: false } thing
        && Transform.ToLocal(thing.Transform.Position).X is var x && x > _sight.X && x < _sight.Y;
}
