namespace Playhouse.Games.MagicSchool;

/// <summary>Picks a potion, and makes up a formula for it. While one is under way, no other can be picked.</summary>
public sealed class CrystalsPopupPotionButton : Component
{
    internal PotionColor _potionColor;

    /// <summary>The colors that a formula may ask for, at least three. The chest must hold five crystals of each.</summary>
    internal DropObjectColor[] _colors = new DropObjectColor[3];

    private const int MaxAmount = 5;

    private bool _gameStarted;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<IfGameStartedSignal>(), CheckIfGameStarted);

    public void SetTargetsAndStartTheGame()
    {
        if (_gameStarted)
            return;
        Signals.Get<IfGameStartedSignal>().Dispatch(true);
        ShuffleArray(_colors);
        var colors = new TargetColors(_colors[0], _colors[1], _colors[2]);
        var amounts = new TargetAmounts(DrawAmount(), DrawAmount(), DrawAmount());
        Signals.Get<TargetColorsAndAmountSignal>().Dispatch(colors, amounts);
        Signals.Get<StartTheGameSignal>().Dispatch();
        Signals.Get<TargetPotionColorSignal>().Dispatch(_potionColor);
    }

    public static void ShuffleArray(DropObjectColor[] colors) => Chance.Shuffle(colors);

    private static int DrawAmount() => Chance.Range(1, MaxAmount + 1);

    private void CheckIfGameStarted(bool isStarted) => _gameStarted = isStarted;
}
