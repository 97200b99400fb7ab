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

    protected override bool IsDrivenBack => BoatDrag.instance is { isDraging: true } || BoatFloat.instance is { IsPushingBack: true };

    protected override bool KnowsStep => _hasSailed;

    private protected override float LedWay => 30;

    private static bool IsWatching => ConstuctorManager.instance is { IsSailing: true };

    protected override void OnStart()
    {
        ListenUntilDestroyed(StartButtonBoats.OnShow, Tell);
        ListenUntilDestroyed(StartButtonBoats.OnStartGame, NoteStart);
    }

    /// <summary>After the first start it waits until the helm invites again, since there may be something else to show.</summary>
    protected override BoatDrag? NextTarget() =>
        !IsWatching && Island.IsSeaSeen && !_visiting.IsDue && (!_hasSailed || Shown != null || _helm.startButton.Active)
            && BoatDrag.instance is { isTouchable: true } boat ? boat : null;

    private void Tell() => _narrator.SayNext(_line);

    private void NoteStart() => _hasSailed = true;
}
