using System.Text.Json;
using System.Text.Json.Serialization;

namespace Playhouse.Services;

public sealed partial class Doruz
{
    /// <summary>A batch takes another record as long as it has no more than this, so a full one has 101.</summary>
    internal const int MaxSyncEvents = 100;

    /// <summary>Seconds between two uploads.</summary>
    internal const int SyncDelay = 10;

    // One number that JSON can't write would hold up the whole queue for good.
    private static readonly JsonSerializerOptions _json = new() { NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals };

    private readonly WebRequestSender _requests = new();
    private bool _isSending;

    /// <summary>As the service knows it.</summary>
    internal static string Platform => ThisDevice.MobilePlatform == MobilePlatform.Android ? "android" : "ios";

    /// <summary>Such errors must not become events: the queue would grow with every try to empty it.</summary>
    internal static bool IsUploadError(ErrorMessage error) =>
        error.NameScript == nameof(Doruz)
        || error.NameScript == nameof(WebRequestSender) && HasService && error.Message.Contains(AppSettings.AnalyticsEvents);

    private static Table DescribeBatch() => new()
    {
        ["timestamp"] = Clock.UtcNow.UnixTime(),
        ["platform"] = Platform,
        ["deviceid"] = DeviceProperties.DeviceId,
        ["session"] = UserPreferences.Session,
        ["application"] = ThisDevice.PackageId,
        ["version"] = UserPreferences.LastAppVersion,
    };

    private IEnumerator<Wait> Sync()
    {
        while (Enabled)
        {
            yield return Wait.RealSeconds(SyncDelay);
            if (!IsHeldBack && Queue.GetData().Count > 0)
                InternetChecker.Instance?.CheckConnection(connected => SendData(connected).Forget());
        }
    }

    private async Task SendData(bool connected)
    {
        if (!connected || _isSending || Queue.GetData().Count == 0)
            return;
        var batch = Queue.Take(MaxSyncEvents + 1).ToList();
        _isSending = true;
        try
        {
            if (await Post([.. batch.Select(entry => entry.Value).OfType<Table>()]))
                Delete(batch.Select(static entry => entry.Key).ToHashSet());
        }
        catch (Exception error)
        {
            // Only a warning, since an error in the log is an event.
            Log.Warn("Analytics events could not be sent, and wait for the next try", error);
        }
        _isSending = false;
    }

    /// <summary>True when the service took them.</summary>
    private async Task<bool> Post(List<Table> records)
    {
        var data = Get<HashDataCollector>()!.GetData();
        data.Add("events", records);
        var json = await SafeFile.InBackground(() => JsonSerializer.Serialize(new RequestData(data), _json));
        var reply = await _requests.PostRequest<ResponseData<object>>(AppSettings.AnalyticsEvents, json);
        if (reply?.Error is { } error)
            Signals.Get<SendErrorSignal>().Dispatch(new ErrorMessage(error.Message ?? "", nameof(Doruz), "", error.Code));
        return reply is { Error: null };
    }

    private void Delete(HashSet<object> keys)
    {
        // Together: each that goes by itself moves all behind it.
        Queue.SetData(Table.Of([.. Queue.Where(entry => !keys.Contains(entry.Key))]));
        Queue.Save();
    }
}
