namespace Playhouse.Games.MagicSchool;

/// <summary>One term of the formula: a crystal, and a number in its color.</summary>
public sealed class CrystalsScrollPart : Component
{
    /// <summary>The number's, by its crystal.</summary>
    internal Dictionary<DropObjectColor, Color> _colors = [];

    /// <summary>The pictures of the numbers from 1 on, each with its renderer.</summary>
    internal Transform[] _numbers = [];

    /// <summary>The pictures of the crystals, one of each color.</summary>
    internal DragObject[] _crystals = [];

    /// <summary>The term of the formula, 1 to 3.</summary>
    internal int _partIndex;

    private int _targetAmount;
    private DropObjectColor _targetColor;

    internal int TargetAmount => _targetAmount;

    internal DropObjectColor TargetColor => _targetColor;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<TargetColorsAndAmountSignal>(), SetupScrollPart);

    public void SetupScrollPart(TargetColors colors, TargetAmounts amounts)
    {
        (_targetColor, _targetAmount) = _partIndex switch
        {
            1 => (colors.targetColor1, amounts.targetAmount1),
            2 => (colors.targetColor2, amounts.targetAmount2),
            3 => (colors.targetColor3, amounts.targetAmount3),
            _ => (_targetColor, _targetAmount),
        };
        foreach (var crystal in _crystals)
            crystal.SceneObject.Active = crystal.color == _targetColor;
        foreach (var (index, number) in _numbers.Index())
        {
            number.SceneObject.Active = index == _targetAmount - 1;
            number.Get<SpriteRenderer>()!.Color = GetColor(_targetColor);
        }
    }

    public Color GetColor(DropObjectColor color) => _colors.GetValueOrDefault(color, Color.White);
}
