namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with a whirlwind.</summary>
public sealed class AnimatorMagicWandEnableHurricane : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableHurricaneSignal>().Dispatch();
}
