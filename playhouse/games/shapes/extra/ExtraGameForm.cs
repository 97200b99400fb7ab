namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class ExtraGameForm : Form
{
    public const string TypeName = "ExtraGame";
}
