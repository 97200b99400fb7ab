using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Gives the child the potion that it has made, and then the choice of the next one.</summary>
public sealed class PotionsMaker : Component
{
    internal ScreenInternalID _potionsScreen;
    internal PotionsItem[] _potionsItemArray = [];

    /// <summary>The finished potion. The effect that shows it calls <see cref="ShowScrollPanel"/> once.</summary>
    internal SceneObject _potionMaker = null!;

    public PotionColor potionColor { get; private set; }

    private EarnedElement Potion => new(GameType.Potions, potionColor);

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<PotionsTargetPotionColorSignal>(), SetPotionColorAndTint);
        ListenUntilDisabled(Signals.Get<PotionsAddElementCountSignal>(), AddelementCountToData);
        ListenUntilDisabled(Signals.Get<PotionsResetTheGameSignal>(), ForgetReset);
    }

    public void SetPotionColorAndTint(PotionColor color, bool isMix)
    {
        potionColor = color;
        foreach (var item in _potionsItemArray)
            item.PotionFill.Active = item.BgColor.Active = item.ItemPotionColor == color;
    }

    public void AddelementCountToData() => Potion.Store();

    /// <summary>The panel rises and counts the potion.</summary>
    public void ShowScrollPanel()
    {
        Potion.ShowInPanel();
        Potion.Count();
        Delay(DisablePotionMaker, 0.5f);
        Delay(DelayedFinalEffects, 1.3f);
    }

    public void DisablePotionMaker() => _potionMaker.Active = false;

    public void DelayedFinalEffects()
    {
        Signals.Get<StopTheGameSignal>().Dispatch();
        _potionsScreen.Show();
        EarnedElement.HidePanel();
        Delay(SendResetTheGameSignal, 0.2f);
    }

    public void SendResetTheGameSignal() => Signals.Get<PotionsResetTheGameSignal>().Dispatch();

    /// <summary>Cancels a reset that is due: the next potion has been picked already.</summary>
    private void ForgetReset() => CancelDelays(SendResetTheGameSignal);
}
