using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Has the hand pull the blanket, then the lamp's cord, and then tap sheep until all are counted. A child's very first sheep is left
/// to the <see cref="LullabyTutorial"/>, which has a hand of its own.
/// </summary>
internal sealed class BedtimeHints : Hints<Transform>
{
    internal LullabyController _controller = null!;
    internal SheepCounter _counter = null!;
    internal SheepController[] _sheep = [];
    internal TutorialDrag _hand = null!;

    // Where the hand takes hold, and how far it pulls.
    internal Transform _blanket = null!;
    internal Vector2 _blanketWay;
    internal Transform _cord = null!;
    internal Vector2 _cordWay;

    protected override bool KnowsStep => GameWithLoadableAssetInitializer.Instance.IsPassTutorial;

    protected override void OnWake()
    {
        _controller._sleepAnimal._covered.Add(ReportSuccess);
        _controller._sleepAnimal._slipped.Add(ReportMiss);
        _controller._lightsOff._putOut.Add(ReportSuccess);
        foreach (var sheep in _sheep)
            sheep._pressed.Add(ReportSuccess);
    }

    protected override Transform? NextTarget() =>
        !_controller.IsCovered ? _blanket
        : !_controller.IsLightOff ? _cord
        : KnowsStep && !_counter.IsDone ? SheepInSight()
        : null;

    protected override void Show(Transform thing)
    {
        if (thing != _blanket && thing != _cord)
        {
            // So short a touch that the sheep is still under the finger at its end.
            _hand.finger.BeginGesture(thing).FadeIn().Rest(0.5f).Down().Rest(0.15f).Up().Rest(0.5f).Repeat();
            return;
        }
        _hand.end = (Vector2)thing.Position + (thing == _blanket ? _blanketWay : _cordWay);
        _hand.PlayFingerAnimation(thing);
    }

    protected override void Hide() => _hand.StopFingerTutorial();

    /// <summary>The one that it shows, for as long as that can be tapped; then the one that stays longest.</summary>
    private Transform? SheepInSight()
    {
        Transform? latest = null;
        foreach (var sheep in _sheep)
        {
            if (!sheep.IsInSight || !sheep.CanBePressed)
                continue;
            if (sheep.Transform == Shown)
                return Shown;
            if (latest == null || sheep.Transform.Position.X > latest.Position.X)
                latest = sheep.Transform;
        }
        return latest;
    }
}
