using System.Globalization;

namespace Playhouse.Services;

/// <summary>Lets every event carry the number by which the publisher's server knows this user.</summary>
public sealed class UserIdAnalytics : Component
{
    private Doruz? _doruz;

    protected override void OnWake() => _doruz = Get<Doruz>();

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<OnGetStoreStateSignal>(), SetUserId);

    private void SetUserId(StoreData? storeState)
    {
        var id = KelvoServerPrefs.GetUserId();
        if (int.TryParse(id == "" ? "0" : id, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            _doruz?.SetUserProperty(nameof(DoruzColumns.param_int_9), number);
    }
}
