/*
 * Turns the room's drag events into calls on the inherited eye tracking: a move's start, course
 * and end enable, feed and disable it, and a signal sets the eyes up anew.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>A hero's pupils follow the cloth that moves.</summary>
public sealed class WatchingEyes : ClothEyeTracker
{
    private DressingEvents _dressingEvents = null!;

    /// <summary>
    /// Read afresh at each use, so it is null whenever no cloth is moving.
    /// </summary>
    protected override Transform? MovingThing => _dressingEvents.CurrentMovingCloth?.Transform;

    protected override void OnStart()
    {
        base.OnStart();
        _dressingEvents = DressingEvents.instance!;
        ListenUntilDestroyed(_dressingEvents.MoveStart, EnableWatching);
        ListenUntilDestroyed(_dressingEvents.Move, Watch);
        ListenUntilDestroyed(_dressingEvents.MoveEnd, DisableWatching);
        ListenUntilDestroyed(Signals.Get<WatchingEyesDisableSignal>(), ResetWatchingEyesState);
    }

    public void ResetWatchingEyesState() => InitializeWatchingEyesComponents();
}
