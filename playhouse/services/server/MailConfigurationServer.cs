namespace Playhouse.Services;

/// <summary>The letter of an app with a server: its first line tells who writes.</summary>
public sealed class MailConfigurationServer : MailConfiguration
{
    /// <summary>A term.</summary>
    internal string _userId = "mail-user";

    public override string GetBody() => $"{Languages.Text(_userId)}: {KelvoServerPrefs.GetUserId()}\n{base.GetBody()}";
}
