using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows by turns how a tap sends the jumper to a star, and how he is pulled down and let go.</summary>
public sealed class TrampolineGuide : IslandGuide
{
    internal TrampolineController _trampoline = null!;
    internal TrampolineHeroController _jumper = null!;
    internal StarChoir _stars = null!;

    /// <summary>In pixels.</summary>
    private const float Down = 120;

    /// <summary>Of the way to the star: so far he is pulled to its other side.</summary>
    private const float Aside = 0.25f;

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
            hand.Swipe(start, (Aside * (PixelOf(start) - PixelOf(_stars.NextAsleep?.Transform ?? start)), -Down), seconds: 0.8f);
        else
            hand.Tap(start);
        _pulls = !_pulls;
    }

    private static float PixelOf(Transform thing) => Camera.Main!.ToScreen(thing.Position).X;
}
