namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon can't be picked up from here on, or can again.</summary>
public sealed class AnimatorHeroToggleCanDragStateOnEnter : DelayedOnEnter
{
    internal bool _canDrag;

    protected override void Act() => Signals.Get<HeroToggleCanDragStateSignal>().Dispatch(_canDrag);
}
