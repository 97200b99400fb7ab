namespace Playhouse.Games.MagicSchool;

/// <summary>Fills the hall with frogs.</summary>
public sealed class AnimatorMagicWandEnableFrogs : DelayedOnEnter
{
    protected override void Act() => Signals.Get<MagicWandEnableFrogsSignal>().Dispatch();
}
