namespace Playhouse.Games.Garage;

/// <summary>A color of the palette.</summary>
public sealed class ColorPickElement : Component, IObserver
{
    internal SpriteRenderer selection = null!;

    /// <summary>Its color is the one to choose.</summary>
    internal SpriteRenderer colorPick = null!;
    internal PaintElements paintElements = null!;
    internal Color _active = new(0.99215686f, 1, 0.4627451f);
    internal Color _deactive = new(0.23921569f, 0.19607843f, 0.28627452f);

    /// <summary>The one in force when a garage opens.</summary>
    internal static readonly Color _firstOnLoad = new(1, 0.172549f, 0.1764706f);

    private static readonly PerRun<Color> _pickedColor = new(() => _firstOnLoad);

    /// <summary>The color in which the next tool paints, too.</summary>
    public static Color PickedColor { get => _pickedColor.Value; private set => _pickedColor.Value = value; }

    protected override void OnWake() => PickedColor = _firstOnLoad;

    protected override void OnStart() => PaintDepartment.Instance?.magicPaint.SetColor(_firstOnLoad);

    public void OnClick()
    {
        ApplyColor();
        foreach (var other in SceneObject.Parent!.GetAllBelow<IObserver>(Search.All))
            other.Notify();
        SetSelected(true);
        Sponge.instance?.PutAside();
        Get<Sound>()?.PlaySound();
    }

    /// <summary>Chooses this color, and shows it on the tools.</summary>
    public void ApplyColor() => paintElements.Show(SetColor());

    public void SetSelected(bool isSelected) => selection.Color = isSelected ? _active : _deactive;

    /// <summary>Paints in this color from now on; stamps keep their own.</summary>
    public Color SetColor()
    {
        PickedColor = colorPick.Color;
        PaintDepartment.Instance?.magicPaint.SetColor(PickedColor);
        return PickedColor;
    }

    public void Notify() => SetSelected(false);
}
