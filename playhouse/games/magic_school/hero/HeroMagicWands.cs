/*
 * Shows the wand that EnableWandSignal asks for and hides them all when the raccoon's animation
 * ends or its drag is reset.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Puts a wand into the raccoon's paw, until its magic is over.</summary>
public sealed class HeroMagicWands : Component
{
    internal HeroMagicWand[] _wands = [];

    protected override void OnStart()
    {
        ListenUntilDestroyed(Signals.Get<EnableWandSignal>(), EnableWand);
        ListenUntilDestroyed(Signals.Get<HeroAnimationEndSignal>(), PutAway);
        ListenUntilDestroyed(Signals.Get<HeroResetDragSignal>(), PutAway);
    }

    /// <summary>
    /// Goes through all wands, so the one shown before is hidden in the same pass; a type that no
    /// entry has leaves the paw empty.
    /// </summary>
    public void EnableWand(MagicWandType type)
    {
        foreach (var wand in _wands)
            wand.wandObj.Active = wand.type == type;
    }

    private void PutAway()
    {
        foreach (var wand in _wands)
            wand.wandObj.Active = false;
    }
}
