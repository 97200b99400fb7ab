namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with balloons.</summary>
public sealed class AnimatorMagicWandEnableBalloons : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableBalloonsSignal>().Dispatch();
}
