using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Sends the user's id once an installation, as soon as the publisher's server has given one.</summary>
public sealed class UserIdSendProxy : Component
{
    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<OnGetStoreStateSignal>(), SendUserId);

    private void SendUserId(StoreData? storeState)
    {
        if (storeState == null || UserPreferences.Instance.IsSendUserId)
            return;
        UserPreferences.Instance.IsSendUserId = true;
        AppTrackQ7.Current?.SendUserIdEvent(KelvoServerPrefs.GetUserId());
    }
}
