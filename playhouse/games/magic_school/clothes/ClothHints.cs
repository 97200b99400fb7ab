using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The hand in a room of clothes. Something has gone on when a ring is done; the arrows only move what the hand points at.
/// </summary>
/// <typeparam name="TEvents">The game's hub.</typeparam>
/// <typeparam name="TTarget">What the hand helps with.</typeparam>
public abstract class ClothHints<TEvents, TTarget> : Hints<TTarget> where TEvents : ClothEvents<TEvents> where TTarget : Component
{
    internal ClothRing<TEvents>[] _rings = [];

    private protected static TEvents Events => ClothEvents<TEvents>.instance!;

    /// <summary>It carries a cloth, which is a miss only if the hero doesn't get it.</summary>
    protected override bool IsFingerAtWork => Events.MovingCloth != null;

    protected override void OnStart()
    {
        ListenUntilDestroyed(Events.DropFail, ReportMissedCloth);
        foreach (var ring in _rings)
        {
            ring.Done.Add(ReportSuccess);
            ring._controlButtons.buttonLeft.Clicked.Add(ReportActivity);
            ring._controlButtons.buttonRight.Clicked.Add(ReportActivity);
        }
    }

    /// <summary>
    /// While a cloth moves the hand doesn't come. But it stays for a child who goes on and on changing clothes of another kind than it
    /// shows.
    /// </summary>
    /// <param name="shown">The ring that it points at, or none.</param>
    private protected bool HasTimeFor(ClothRing<TEvents>? shown) =>
        Events.IsFree || (Shown != null && (Events.MovingCloth ?? Events.FlyingCloth)!.Ring != shown);

    /// <summary>Whoever takes something off the hero misses nothing.</summary>
    private void ReportMissedCloth()
    {
        if (!Events.MovingCloth!.WasApplied)
            ReportMiss();
    }
}
