namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class ExtraGameMenuPopup : PopupForm
{
    public const string TypeName = "ExtraGameMenu";
}
