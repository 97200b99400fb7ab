namespace Playhouse.Books;

/// <summary>Takes a color to paint with, as from a pot. It stays until another is taken, on all pages.</summary>
public sealed class SetColorAction : BaseAction
{
    private static readonly PerRun<Color32> _selectedColor = new(static () => Color.White);

    internal Color32 color;

    public static Color32 selectedColor
    {
        get => _selectedColor.Value;
        set => _selectedColor.Value = value;
    }

    protected override void ReadSettings(Table data)
    {
        color = data.Get("color", (Color32)Color.White);
    }

    public override void Start()
    {
        base.Start();
        selectedColor = color;
        Complete();
    }
}
