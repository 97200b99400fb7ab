namespace Playhouse.Games.MagicSchool;

/// <summary>Picks a potion. It sits on a screen that outlives the room, and hears of every potion even while it is hidden.</summary>
public sealed class PotionsPopupButton : Component
{
    private const int FewestFruits = 5;
    private const int MaxFruits = 8;

    internal PotionColor _potionColor;

    /// <summary>The soup goes through several colors.</summary>
    internal bool _isMixcolor;
    internal PatternType _patternType;

    private Button _button = null!;

    /// <summary>The room still shows the potion before.</summary>
    private bool _isResetDue;

    protected override void OnWake()
    {
        _button = Get<Button>()!;
        ListenUntilDestroyed(Signals.Get<PotionsResetTheGameSignal>(), ResetClick);
        ListenUntilDestroyed(Signals.Get<PotionsStartTheGameSignal>(), SetCanClickFalse);
    }

    protected override void OnEnable() => _button.Interactable = true;

    public void SetUpAndStartTheGame()
    {
        if (!_button.Interactable)
            return;
        // A quick child picks the next potion before the room is ready.
        if (_isResetDue)
            Signals.Get<PotionsResetTheGameSignal>().Dispatch();
        Signals.Get<PotionsTargetPotionColorSignal>().Dispatch(_potionColor, _isMixcolor);
        Signals.Get<SetTargetPatternSignal>().Dispatch(_patternType, Chance.Range(FewestFruits, MaxFruits + 1));
        Signals.Get<PotionsStartTheGameSignal>().Dispatch();
    }

    public void SetCanClickFalse()
    {
        _button.Interactable = false;
        _isResetDue = true;
    }

    public void ResetClick()
    {
        _button.Interactable = true;
        _isResetDue = false;
    }
}
