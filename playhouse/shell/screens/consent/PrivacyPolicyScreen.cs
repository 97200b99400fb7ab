namespace Playhouse.Shell;

/// <summary>The app's own privacy page, for when the one on the web can't be opened.</summary>
public sealed class PrivacyPolicyScreen : BaseScreen;
