namespace Playhouse.Games.Shapes;

/// <summary>Shown in place of what needs the internet, while there is none.</summary>
public sealed class ConnectionAlertPopup : PopupForm
{
    public const string TypeName = "ConnectionAlert";
}
