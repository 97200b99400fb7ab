namespace Playhouse.Games.Shapes;

/// <summary>Says that something is on its way.</summary>
public sealed class LoadingForm : Form
{
    public const string TypeName = "Loading";
}
