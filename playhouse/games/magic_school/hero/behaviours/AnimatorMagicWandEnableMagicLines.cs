namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with magic lines.</summary>
public sealed class AnimatorMagicWandEnableMagicLines : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableMagicLinesSignal>().Dispatch();
}
