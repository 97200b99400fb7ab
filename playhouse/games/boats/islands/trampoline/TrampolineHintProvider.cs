using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows by turns how a tap sends the jumper to a star, and how he is pulled down and let go.</summary>
public sealed class TrampolineHintProvider : IslandHintProvider
{
    internal TrampolineController _trampoline = null!;
    internal StarChoir _stars = null!;

    private const float PullSeconds = 0.8f;
    private const float PixelsDown = 120;

    /// <summary>So that he flies towards the star, he is pulled away from it by this share of the distance.</summary>
    private const float PullAside = 0.25f;

    private bool _showsPull;

    internal override Transform? Next()
    {
        if (!_trampoline.IsAtRest || _stars.NextAsleep is not { } star)
            return null;
        return _showsPull ? _trampoline._heroController.heroTransform : star.Transform;
    }

    internal override void Show(HintHand hand)
    {
        if (Next() is not { } start)
            return;
        if (_showsPull)
            hand.Swipe(start, (PullAside * (PixelOf(start) - PixelOf(_stars.NextAsleep!.Transform)), -PixelsDown), PullSeconds);
        else
            hand.Tap(start);
        _showsPull = !_showsPull;
    }

    private static float PixelOf(Transform thing) => Camera.Main!.ToScreen(thing.Position).X;
}
