namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon feels fingers again when its state is left.</summary>
public sealed class AnimatorHeroToggleDragAreaOnExit : StateBehaviour
{
    internal bool _isAreaEnabled = true;

    public override void OnExit(Animator animator) => Signals.Get<HeroToggleDragAreaSignal>().Dispatch(_isAreaEnabled);
}
