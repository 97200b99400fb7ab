namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class MainGameForm : Form
{
    public const string TypeName = "MainGame";
}
