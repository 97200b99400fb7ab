namespace Playhouse.Shell;

/// <summary>Tells what a parent is asked for when something goes wrong: the app's version.</summary>
public sealed class UserInfo : Component
{
    internal Label _appVersionText = null!;
    internal string _versionOfAppTerm = "";

    protected override void OnEnable()
    {
        Languages.Changed += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Languages.Changed -= Refresh;

    private void Refresh() => _appVersionText.Text = $"{Languages.Text(_versionOfAppTerm)} {ThisDevice.AppVersion}";
}
