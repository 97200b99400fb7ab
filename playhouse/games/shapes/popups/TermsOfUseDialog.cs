namespace Playhouse.Games.Shapes;

/// <summary>The app's own terms, for when those on the web can't be opened.</summary>
public sealed class TermsOfUseDialog : Form
{
    public const string TypeName = "TermsOfUse";
}
