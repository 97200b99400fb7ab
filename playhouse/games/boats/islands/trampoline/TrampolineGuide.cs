using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows by turns how a tap sends the jumper to a star, and how he is pulled down and let go.</summary>
public sealed class TrampolineGuide : IslandGuide
{
    internal TrampolineController _trampoline = null!;
    internal TrampolineHeroController _jumper = null!;
    internal StarChoir _stars = null!;

    /// <summary>In pixels.</summary>
    private static readonly Vector2 _down = (0, -120);

    private bool _pulls;

    internal override Transform? Next()
    {
        if (!_trampoline.IsAtRest)
            return null;
        return _pulls ? _jumper.heroTransform : _stars.NextAsleep?.Transform;
    }

    internal override void Show(HintHand hand)
    {
        if (Next() is not { } start)
            return;
        if (_pulls)
            hand.Swipe(start, _down, seconds: 0.8f);
        else
            hand.Tap(start);
        _pulls = !_pulls;
    }
}
