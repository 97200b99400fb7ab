using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>What a parent is asked for when something goes wrong: the app's version, and their id at the publisher's server.</summary>
public sealed class UserInfo : Component
{
    internal Label _appVersionText = null!;
    internal string _versionOfAppTerm = "";

    /// <summary>Hidden until the server has given an id.</summary>
    internal Label _userIdText = null!;
    internal string _userIdTerm = "";

    protected override void OnEnable()
    {
        ListenUntilDisabled(Languages.Changed, Refresh);
        ListenUntilDisabled(Signals.Get<OnGetStoreStateSignal>(), OnStoreState);
        Refresh();
    }

    private void OnStoreState(StoreData? store) => Refresh();

    private void Refresh()
    {
        _appVersionText.Text = $"{Languages.Text(_versionOfAppTerm)} {ThisDevice.AppVersion}";
        var id = KelvoServerPrefs.GetUserId();
        _userIdText.Text = $"{Languages.Text(_userIdTerm)} {id}";
        _userIdText.SceneObject.Active = id != "";
    }
}
