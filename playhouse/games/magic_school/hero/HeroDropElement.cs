/*
 * Judges each drop that CheckElementDropPosition reports: the point is compared with the
 * collider's bounds, and either a failure or a success with its animation trigger is raised
 * through MenuEvents.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Tells whether an element that is let go comes down on the raccoon.</summary>
public sealed class HeroDropElement : Component
{
    internal Collider _collider = null!;

    private MenuEvents _menuEvents = null!;

    protected override void OnStart()
    {
        _menuEvents = MenuEvents.instance!;
        ListenUntilDestroyed(_menuEvents.CheckElementDropPosition, CheckDropElement);
    }

    public void CheckDropElement(Vector3 dropPosition, string animationTrigger)
    {
        // Sent before the test, so that the raccoon's drag collider is switched on after a miss as
        // well.
        Signals.Get<HeroToggleDragAreaSignal>().Dispatch(true);
        var bounds = _collider.WorldBounds;
        // The point takes the bounds' own Z, so only X and Y decide.
        if (!bounds.Contains(dropPosition.WithZ(bounds.Center.Z)))
        {
            _menuEvents.ElementDropFail.Raise();
            return;
        }
        _menuEvents.ElementDropSuccess.Raise();
        _menuEvents.ElementDropSuccessAnimateTrigger.Raise(animationTrigger);
    }

    private void CheckDropElement((Vector3 Position, string AnimationTrigger) drop) =>
        CheckDropElement(drop.Position, drop.AnimationTrigger);
}
