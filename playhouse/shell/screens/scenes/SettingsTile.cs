namespace Playhouse.Shell;

/// <summary>A button of a board of settings: an icon, and what it leads to.</summary>
/// <param name="Name">The button's name.</param>
/// <param name="Icon">Its drawing.</param>
/// <param name="Term">The term of its text.</param>
/// <param name="Action">For whoever binds the button.</param>
internal readonly record struct SettingsTile(string Name, string Icon, string Term, Action Action)
{
    private const float IconRoom = 124;

    /// <summary>The button does nothing yet.</summary>
    public (Button Button, Image Icon) AddTo(SceneObject panel, LayoutRect place)
    {
        var button = panel.AddButton(Name, Term, place);
        var face = button.SceneObject.Find("face")!;
        var icon = new Image { Sprite = Content.Art(Icon), PreservesAspect = true };
        face.Add("Icon", LayoutRect.At(Alignment.Left, (38, 0), (72, 72)), icon);
        var text = face.GetBelow<Label>(Search.All)!;
        (text.Alignment, text.MaxFontSize) = (Alignment.Left, 40);
        text.Rect.LowerOffset = text.Rect.LowerOffset with { X = IconRoom };
        return (button, icon);
    }
}
