using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows a child how to fish: by a tap on what swims past, and the next time by taking the hook there.</summary>
public sealed class FishingHintProvider : IslandHintProvider
{
    internal FishingAreaController _area = null!;
    internal Stringer _stringer = null!;

    /// <summary>The least and greatest distance to the right of the island at which a prize is shown.</summary>
    internal Vector2 _sight;

    private const float CarrySeconds = 1.4f;

    private readonly Predicate<FishingObject> _staysInSight;
    private FishingObject? _prize;
    private bool _wasTap;

    public FishingHintProvider() => _staysInSight = StaysInSight;

    internal override int Done => _stringer.Count;

    protected override void OnWake() => _stringer._onCelebration.Add(NoteEnd);

    internal override Transform? Next()
    {
        if (!_area.fishingHook.canCatch)
            return null;
        if (!StaysInSight(_prize))
            _prize = _area.FindPrize(_staysInSight);
        return _prize?.Transform;
    }

    internal override void Show(HintHand hand)
    {
        _wasTap = !_wasTap;
        if (_wasTap)
            hand.Tap(_prize!.Transform);
        else
            hand.Drag(_area.fishingHook.Transform, _prize!.Transform, CarrySeconds);
    }

    /// <summary>Whether it is in the picture until the hand has gone.</summary>
    private bool StaysInSight(FishingObject? prize) =>
        prize.Alive() is { wasCaught: false } thing
        && IsInSight(thing.Transform.Position.X) && IsInSight(_area.PlaceOf(thing, IslandHint.ShownTime).X);

    private bool IsInSight(float x) => x - Transform.Position.X is var way && way > _sight.X && way < _sight.Y;
}
