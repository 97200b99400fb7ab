namespace Playhouse.Shell;

/// <summary>Shown in place of what needs the internet, while there is none.</summary>
public sealed class ConnectionAlertScreen : BaseScreen;
