namespace Playhouse.Shell;

/// <summary>The app's own page of terms, for when the one on the web can't be opened.</summary>
public sealed class TermsScreen : BaseScreen;
