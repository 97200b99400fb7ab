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

    /// <summary>It is the pull's turn, for which he has to stand still.</summary>
    private bool _isPullNext;
    private bool _showsPull;

    internal override int Done => _stars.Awake;

    /// <summary>It pulls the jumper down.</summary>
    internal override bool IsFingerAtWork => _trampoline.currentState == TrampolineController.TrampolineStates.Dragging;

    protected override void OnWake() => _stars._onCelebration.Add(NoteEnd);

    internal override Transform? Next()
    {
        if (_stars.NextAsleep is not { } star)
            return null;
        _showsPull = _isPullNext && _trampoline.IsAtRest;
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
        _isPullNext = !_isPullNext;
    }

    private static float PixelOf(Transform thing) => Camera.Main!.ToScreen(thing.Position).X;
}
