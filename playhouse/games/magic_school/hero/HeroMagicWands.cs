namespace Playhouse.Games.MagicSchool;

/// <summary>Puts a wand into the raccoon's paw, until its magic is over.</summary>
public sealed class HeroMagicWands : Component
{
    internal HeroMagicWand[] _wands = [];

    protected override void OnStart()
    {
        Signals.Get<EnableWandSignal>().AddListener(EnableWand);
        Signals.Get<HeroAnimationEndSignal>().AddListener(PutAway);
        Signals.Get<HeroResetDragSignal>().AddListener(PutAway);
    }

    protected override void OnDestroy()
    {
        Signals.Get<EnableWandSignal>().RemoveListener(EnableWand);
        Signals.Get<HeroAnimationEndSignal>().RemoveListener(PutAway);
        Signals.Get<HeroResetDragSignal>().RemoveListener(PutAway);
    }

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
