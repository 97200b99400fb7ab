namespace Playhouse.Core;

/// <summary>The letter that parents can write to the maker, begun with what helps to answer it.</summary>
public class MailConfiguration : Configuration
{
    internal string _email = AppSettings.ContactMail;

    // Terms of texts.
    internal string _nameApp = "app-name";
    internal string _nameOfAppText = "mail-app";
    internal string _versionAppText = "mail-version";

    protected override void OnLoad() => Languages.Load("shared/words");

    public string GetMail() => _email;

    /// <summary>A "mailto" address that opens the letter in the mail program.</summary>
    public string GetMailRequest() =>
        $"mailto:{_email}?subject={Uri.EscapeDataString(Languages.Text(_nameApp))}&body={Uri.EscapeDataString(GetBody())}";

    public virtual string GetBody() =>
        $"{Languages.Text(_nameOfAppText)}: {Languages.Text(_nameApp)}\n"
        + $"{Languages.Text(_versionAppText)}: {ThisDevice.AppVersion} ({VersionOperationSystem()})\n";

    public string VersionOperationSystem() => Misc.GetOperationSystemInfo();
}
