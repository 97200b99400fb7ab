namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with bubbles.</summary>
public sealed class AnimatorMagicWandEnableBubbles : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableBubblesSignal>().Dispatch();
}
