using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Has the hand drag a thing on offer to its place. A child who has got one right knows how.</summary>
internal sealed class DragToZoneHints : Hints<DragToZone>
{
    internal DragToZone[] _things = [];
    internal TutorialDrag _hand = null!;

    private bool _hasUnderstood;

    protected override bool KnowsStep => _hasUnderstood;

    protected override void OnWake()
    {
        foreach (var thing in _things)
        {
            thing.Pasted.Add(() => _hasUnderstood = true);
            thing.Pasted.Add(ReportSuccess);
            thing.Missed.Add(ReportMiss);
        }
    }

    // A finger that only touches the thing doesn't send the hand to the next one.
    protected override DragToZone? NextTarget() =>
        Shown is { IsHeld: true } ? Shown : Array.Find(_things, static thing => thing.IsOnOffer);

    protected override void Show(DragToZone thing)
    {
        _hand.end = thing.Goal;
        _hand.PlayFingerAnimation(thing.Transform);
    }

    protected override void Hide() => _hand.StopFingerTutorial();
}
