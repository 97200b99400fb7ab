using System.Text;
using System.Text.Json;

namespace Playhouse.Core;

/// <summary>
/// Asks services that answer in JSON. Null comes back for an answer that can't be read, and for none at all, which
/// <see cref="SendErrorSignal"/> tells too.
/// </summary>
/// <param name="enableLog">For a line in the log about each request. What it carries stays private.</param>
public sealed class WebRequestSender(bool enableLog = false)
{
    /// <summary>Seconds for a whole answer. A service that never gives one would hold up its caller for the rest of the run.</summary>
    internal const float Timeout = 30;

    /// <summary>The most bytes that an answer may have, unpacked.</summary>
    internal const int MaxBytes = 32 << 20;

    private readonly bool _enableLog = enableLog;
    private readonly JsonSerializerOptions _jsonSerializerSettings = TolerantJson.Settings(enableLog);

    public Task<T?> PostRequest<T>(string url, string json) where T : class =>
        RequestCallback<T>(new WebRequest(url, "POST")
        {
            Body = Encoding.UTF8.GetBytes(json),
            Headers = { ["Content-Type"] = "application/json" },
            Timeout = Timeout,
            SizeLimit = MaxBytes,
        });

    public Task<T?> GetRequest<T>(string path) where T : class =>
        RequestCallback<T>(new WebRequest(path) { Timeout = Timeout, SizeLimit = MaxBytes });

    private async Task<T?> RequestCallback<T>(WebRequest request) where T : class
    {
        if (_enableLog)
            Log.Info($"{(request.Body == null ? "Get" : "Post")} Request to {request.Address}");
        await request.Send();
        if (request.Bytes.Length == 0)
            return Fail<T>($"Data from {request.Address} is Null");
        if (request.Error != null)
            return Fail<T>($"Error While Sending to {request.Address}: \nError: {request.Error} \nText {request.Text}");
        if (_enableLog)
            Log.Info($"Received from {request.Address}\n{typeof(T).Name}");
        return TolerantJson.Read<T>(request.Text, _jsonSerializerSettings);
    }

    private static T? Fail<T>(string message) where T : class
    {
        Signals.Get<SendErrorSignal>().Dispatch(new ErrorMessage(message, nameof(WebRequestSender), typeof(T).Name, 0));
        return null;
    }
}
