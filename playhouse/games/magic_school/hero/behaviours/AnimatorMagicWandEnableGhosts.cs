namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with ghosts.</summary>
public sealed class AnimatorMagicWandEnableGhosts : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableGhostsSignal>().Dispatch();
}
