using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>Tells the child how to sail once the boat is out of its port, and has the hand show it to a child who waits.</summary>
internal sealed class SailHint : DriveHint<BoatDrag>
{
    internal Narrator _narrator = null!;
    internal SoundClip _line = null!;

    /// <summary>At which it points.</summary>
    internal StartButtonBoats _helm = null!;

    /// <summary>Gets the hand at an island.</summary>
    internal VisitHint _visiting = null!;

    // In units a second.
    private const float Going = 0.5f;

    private bool _hasSailed;

    /// <summary>Before the child has sailed or come to an island, and while there is something to watch, no other hand is needed.</summary>
    public bool LetsOthersHelp => (_hasSailed || _visiting.IsDue) && !IsWatching;

    /// <summary>The hand presses the helm now.</summary>
    public bool IsShown => Shown != null;

    protected override Vector2 Pedal => SailButton.Place;

    protected override float? Way => BoatDrag.instance?.Transform.Position.X;

    protected override bool IsGoing => BoatDrag.instance is { rigid.Velocity.X: > Going };

    /// <summary>A boat never rolls: it only glides on where it was driven.</summary>
    protected override bool IsDrivenBack => true;

    protected override bool KnowsStep => _hasSailed;

    private protected override float LedWay => 30;

    private protected override float LeastWayBack => 18;

    /// <summary>It carries a thing that floats there, or lifts the boat.</summary>
    protected override bool IsFingerAtWork => TouchSystem.instance?.Holds(finger: 0) == true;

    /// <summary>The child touches on and on. One who rests may be shown something else first.</summary>
    private bool IsTryingInVain => NeedsHelp && Touches.Count > 0;

    private static bool IsWatching => ConstuctorManager.instance is { IsSailing: true };

    protected override void OnStart()
    {
        ListenUntilDestroyed(StartButtonBoats.OnShow, Tell);
        ListenUntilDestroyed(StartButtonBoats.OnStartGame, NoteStart);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        // Another hint helps, and the child tries that next.
        if (NeedsHelp && Shown == null && _hand.IsGesturing)
            ReportSuccess();
    }

    /// <summary>
    /// After the first start it waits until the helm invites again, since there may be something else to show. That never happens as long
    /// as the boat is touched, so to a child who keeps trying in vain it brings the helm along.
    /// </summary>
    protected override BoatDrag? NextTarget() =>
        !IsWatching && Island.IsSeaSeen && !_visiting.IsDue
            && (!_hasSailed || Shown != null || _helm.IsInviting || IsTryingInVain)
            && BoatDrag.instance is { isTouchable: true } boat ? boat : null;

    protected override void Show(BoatDrag boat)
    {
        base.Show(boat);
        if (!_helm.IsInviting)
            _helm.StartButtonShow();
    }

    private void Tell() => _narrator.SayNext(_line);

    private void NoteStart() => _hasSailed = true;
}
