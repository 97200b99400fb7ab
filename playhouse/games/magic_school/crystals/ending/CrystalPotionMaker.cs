using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the potion that was made, stores it, and lets the panel count it.</summary>
public sealed class CrystalPotionMaker : Component
{
    /// <summary>The screen on which the next potion is picked.</summary>
    internal ScreenInternalID _roundPotionsScreen;
    internal CrystalPotion[] crystalPotionsArray = [];

    /// <summary>Holds the potions. The success effect switches it on.</summary>
    internal SceneObject _potionMaker = null!;

    public PotionColor potionColor { get; private set; }

    private EarnedElement Potion => new(GameType.Crystals, potionColor);

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<TargetPotionColorSignal>(), SetPotionColorAndTint);
        ListenUntilDisabled(Signals.Get<IfFormulaCorrectSignal>(), AddElementCountDataPrefs);
    }

    public void SetPotionColorAndTint(PotionColor color)
    {
        potionColor = color;
        foreach (var potion in crystalPotionsArray)
            potion.PotionSprite.Active = potion.BgColor.Active = potion.ItemPotionColor == color;
    }

    public void AddElementCountDataPrefs(bool correct)
    {
        if (correct)
            Potion.Store();
    }

    /// <summary>For the success effect to call, once, when the potion is to be counted.</summary>
    public void ShowScrollPanel()
    {
        Potion.ShowInPanel();
        Potion.Count();
        Delay(DisablePotionMaker, 0.4f);
        Delay(DelayedFinalEffects, 1.3f);
    }

    public void DisablePotionMaker() => _potionMaker.Active = false;

    public void DelayedFinalEffects()
    {
        _roundPotionsScreen.Show();
        Signals.Get<StopCrystalsGameSignal>().Dispatch();
        EarnedElement.HidePanel();
    }
}
