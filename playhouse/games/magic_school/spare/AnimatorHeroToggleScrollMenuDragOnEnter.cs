namespace Playhouse.Games.MagicSchool;

/// <summary>Holds the hall still as if the panel were dragged, or lets it go.</summary>
public sealed class AnimatorHeroToggleScrollMenuDragOnEnter : DelayedOnEnter
{
    internal bool _enableScrollMenu;

    protected override void Act() => Signals.Get<EnableScrollMenuDragSignal>().Dispatch(_enableScrollMenu);
}
