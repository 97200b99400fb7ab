/*
 * Ties the base class's eye tracking to the events of the moving cloth: its start enables
 * watching, each move updates it and its end disables it. A signal can also set the eyes up
 * afresh.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>A hero's pupils follow the cloth that moves.</summary>
public sealed class WatchingEyes : ClothEyeTracker
{
    private DressingEvents _dressingEvents = null!;

    protected override Transform? MovingThing => _dressingEvents.CurrentMovingCloth?.Transform;

    protected override void OnStart()
    {
        base.OnStart();
        _dressingEvents = DressingEvents.instance!;
        _dressingEvents.MoveStart.Add(EnableWatching);
        _dressingEvents.Move.Add(Watch);
        _dressingEvents.MoveEnd.Add(DisableWatching);
        Signals.Get<WatchingEyesDisableSignal>().AddListener(ResetWatchingEyesState);
    }

    protected override void OnDestroy()
    {
        // The hub is still null if this is destroyed before it has started, hence the checks.
        _dressingEvents?.MoveStart.Remove(EnableWatching);
        _dressingEvents?.Move.Remove(Watch);
        _dressingEvents?.MoveEnd.Remove(DisableWatching);
        Signals.Get<WatchingEyesDisableSignal>().RemoveListener(ResetWatchingEyesState);
    }

    public void ResetWatchingEyesState() => InitializeWatchingEyesComponents();
}
