namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with fireworks.</summary>
public sealed class AnimatorMagicWandEnableFireworks : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableFireworksSignal>().Dispatch();
}
