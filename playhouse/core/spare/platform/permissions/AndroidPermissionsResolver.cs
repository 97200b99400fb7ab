/*
 * Walks through the configured permissions at the start, one at a time, and raises _editorEvent
 * when no critical one is left ungranted. Each request runs as a coroutine that asks the platform,
 * waits and reports a status; RequestPermissionOnStart turns that status into a dialog, another
 * request or a trip to the settings. The start-up coroutine and those callbacks meet in
 * _isAllowOnePermission, while _returns tells a waiting request that the player came back. Single
 * requests through RequestPermission touch neither the flag nor the event.
 */
namespace Playhouse.Core;

/// <summary>Holds the app's start back until every critical permission is granted, and asks for single ones later.</summary>
public sealed class AndroidPermissionsResolver : SceneSingleton<AndroidPermissionsResolver>
{
    // The system's prompt has closed by then.
    private const float Answered = 1;
    /// <summary>
    /// Seconds to wait before returns are counted, so that a focus gained right after the refusal
    /// doesn't pass for a return from the settings.
    /// </summary>
    private const float Settled = 0.1f;

    internal bool _requestCriticalPermissions = true;

    /// <summary>The app may begin.</summary>
    internal readonly SceneEvent _editorEvent = new();

    internal IPermissionPlatform _platform = new DesktopPermissions();

    private PermissionsConfiguration _permissionsConfig = null!;
    /// <summary>
    /// Set by a granted request, cleared before the next one; RequestCriticalPermissions waits on
    /// it.
    /// </summary>
    private bool _isAllowOnePermission;
    /// <summary>
    /// How often the app has gained focus. It only grows, so a waiter compares it with the number
    /// it noted.
    /// </summary>
    private int _returns;

    /// <summary>
    /// Falls back to a new configuration, so that the code below needn't check for null.
    /// </summary>
    protected override void OnAwakened() =>
        _permissionsConfig = Configurations.Get<PermissionsConfiguration>(nameof(PermissionsConfiguration)) ?? new();

    protected override void OnStarted()
    {
        if (_requestCriticalPermissions)
            StartCoroutine(RequestCriticalPermissions());
        else
            OnAllGranted();
    }

    protected override void OnFocus(bool focused) => _returns += focused ? 1 : 0;

    public void OnAllGranted() => _editorEvent.Raise();

    /// <summary>One that the configuration lacks isn't critical, and has no texts.</summary>
    public PermissionProperty GetPermission(AndroidPermission type) =>
        _permissionsConfig.Permission.FirstOrDefault(p => p.PermissionType == type) ?? new PermissionProperty(type);

    /// <summary>
    /// Returns at once; the status arrives through the callback, and may be Allow without any
    /// prompt if the permission is granted already.
    /// </summary>
    public void RequestPermission(PermissionProperty permission, Action<StatusPermission> statusPermission)
    {
        Log.Info($"***** Request : {permission.PermissionName}");
        StartCoroutine(Request(permission.PermissionName, statusPermission));
    }

    /// <summary>Explains and asks again until it is granted.</summary>
    public void RequestPermissionOnStart(PermissionProperty permission) => RequestPermission(permission, status =>
    {
        // Only Allow ends the loop. Cancel asks again once the dialog is closed, and Deny waits
        // for the player to come back from elsewhere, since the system would show no prompt.
        switch (status)
        {
            case StatusPermission.Allow:
                _isAllowOnePermission = true;
                break;
            case StatusPermission.Cancel:
                ShowDialog(permission.TextsForAsk, () => RequestPermissionOnStart(permission));
                break;
            case StatusPermission.Deny:
                ShowDialog(permission.TextsForDenied, OpenSettings);
                // Starts beside the dialog and not after it, so the waiting doesn't depend on
                // whether the settings could be opened.
                StartCoroutine(RequestOnReturn(permission));
                break;
        }
    });

    /// <param name="action">Called once its button was pressed.</param>
    public async void ShowDialog(TextsForDialog textsForDialog, Action? action)
    {
        await _platform.ShowDialog(
            Languages.Text(textsForDialog.TitleTerm), Languages.Text(textsForDialog.MessageTerm),
            Languages.Text(textsForDialog.YesTextTerm));
        action?.Invoke();
    }

    public void OpenSettings()
    {
        try
        {
            _platform.OpenSettings();
        }
        catch (Exception error)
        {
            Log.Error($"The system's settings can't be opened: {error.Message}", error);
        }
    }

    /// <summary>Whether the system lets the app ask again after a no.</summary>
    public bool ShouldShowRequestPermissionRationale(string permissionString)
    {
        try
        {
            return _platform.MayAskAgain(permissionString);
        }
        catch (Exception error)
        {
            Log.Error($"Whether {permissionString} may be asked for again is unknown: {error.Message}", error);
            // Counts as yes, so Request reports Cancel and the player is asked again instead of
            // being sent to the settings.
            return true;
        }
    }

    private IEnumerator<Wait> RequestCriticalPermissions()
    {
        Log.Info("Begin check permissions");
        foreach (var permission in _permissionsConfig.Permission)
        {
            if (!permission.IsCritical || _platform.IsGranted(permission.PermissionName))
                continue;
            // Must come before the request: left true by the permission before, it would end the
            // wait below at once.
            _isAllowOnePermission = false;
            RequestPermissionOnStart(permission);
            yield return Wait.Until(() => _isAllowOnePermission);
        }
        Log.Info("All critical permissions was granted");
        OnAllGranted();
    }

    /// <summary>
    /// Gets the status by looking again after a fixed wait, as Ask returns nothing. Real seconds
    /// keep the wait independent of game time.
    /// </summary>
    private IEnumerator<Wait> Request(string permission, Action<StatusPermission> statusPermission)
    {
        if (_platform.IsGranted(permission))
        {
            statusPermission(StatusPermission.Allow);
            yield break;
        }
        _platform.Ask(permission);
        yield return Wait.RealSeconds(Answered);
        // The grant is tested first, since whether the app may ask again only matters after a no.
        // Not granted but askable gives Cancel; neither gives Deny.
        var status = _platform.IsGranted(permission) ? StatusPermission.Allow
            : ShouldShowRequestPermissionRationale(permission) ? StatusPermission.Cancel
            : StatusPermission.Deny;
        statusPermission(status);
        Log.Info($"***** {permission} permission is {status}");
    }

    /// <summary>The player may have changed it in the system's settings.</summary>
    private IEnumerator<Wait> RequestOnReturn(PermissionProperty permission)
    {
        yield return Wait.RealSeconds(Settled);
        // Counted, since no frame may run while the app is away.
        var returns = _returns;
        yield return Wait.Until(() => _returns > returns);
        // Asks afresh whatever the player did: a permission granted meanwhile comes back as Allow,
        // otherwise the same dialogs follow.
        RequestPermissionOnStart(permission);
    }
}
