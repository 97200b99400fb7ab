namespace Playhouse.Games.Shapes;

/// <summary>The app's own page about privacy, for when the one on the web can't be opened.</summary>
public sealed class PrivacyPolicyDialog : Form
{
    public const string TypeName = "PrivacyPolicy";
}
