namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class MainMenuForm : Form
{
    public const string TypeName = "MainMenu";
}
