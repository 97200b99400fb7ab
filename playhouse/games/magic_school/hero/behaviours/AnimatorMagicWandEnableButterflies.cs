namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with butterflies.</summary>
public sealed class AnimatorMagicWandEnableButterflies : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableButterfliesSignal>().Dispatch();
}
