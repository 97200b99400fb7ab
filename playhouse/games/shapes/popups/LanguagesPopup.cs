namespace Playhouse.Games.Shapes;

/// <summary>Offers the languages, and marks the one that holds.</summary>
public sealed class LanguagesPopup : PopupForm
{
    public const string TypeName = "Languages";

    internal Color mSelectionColor = new(0, 1, 1);

    /// <summary>The buttons' pictures, on objects that are named after the languages' codes.</summary>
    internal Image?[] _ButtonImages = [];

    protected override void OnActivate()
    {
        base.OnActivate();
        InvalidateState();
    }

    protected override void OnUpdateState()
    {
        base.OnUpdateState();
        foreach (var image in _ButtonImages)
            image?.Color = image.SceneObject.Name == Languages.Code ? mSelectionColor : Color.White;
    }

    /// <param name="code">The code of the language that was chosen, and that holds by now.</param>
    public void OnButton(string code)
    {
        InvalidateState();
        Hide();
    }
}
