namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon feels no fingers from here on. If it does again, the doors open too.</summary>
public sealed class AnimatorHeroToggleDragAreaOnEnter : DelayedOnEnter
{
    internal bool _isAreaEnabled;

    protected override void Act()
    {
        if (_isAreaEnabled)
            Signals.Get<ToggleDoorsStateSignal>().Dispatch(true);
        Signals.Get<HeroToggleDragAreaSignal>().Dispatch(_isAreaEnabled);
    }
}
