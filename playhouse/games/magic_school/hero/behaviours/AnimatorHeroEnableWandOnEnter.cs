namespace Playhouse.Games.MagicSchool;

/// <summary>Puts a wand into the raccoon's paw, and closes the doors.</summary>
public sealed class AnimatorHeroEnableWandOnEnter : DelayedOnEnter
{
    internal MagicWandType _magicWandType;

    protected override void Act()
    {
        Signals.Get<ToggleDoorsStateSignal>().Dispatch(false);
        Signals.Get<EnableWandSignal>().Dispatch(_magicWandType);
    }
}
