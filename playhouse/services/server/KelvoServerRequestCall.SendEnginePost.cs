using System.Net.Http;
using System.Net.Security;
using System.Text;

namespace Playhouse.Services;

public sealed partial class KelvoServerRequestCall
{
    /// <summary>
    /// Asks a server only when its certificate is good and has the same key as the one that this app shows. The answer is empty when
    /// anything goes wrong.
    /// </summary>
    public async Task<string> SendEnginePost(string url, string method, string data)
    {
        var expected = _certificate?.GetPublicKeyString() ?? "";
        string? foreign = null;
        using var handler = WebHandler.Make(_certificate);
        handler.SslOptions.RemoteCertificateValidationCallback = (_, certificate, _, errors) =>
        {
            var key = certificate?.GetPublicKeyString() ?? "";
            foreign = key.Equals(expected, StringComparison.OrdinalIgnoreCase) ? null : key;
            return errors == SslPolicyErrors.None && foreign == null;
        };
        using var client = new HttpClient(handler) { Timeout = TimeSpan.FromSeconds(WebRequestSender.Timeout) };
        using var request = new HttpRequestMessage(new(method), url) { Content = new StringContent(data, Encoding.UTF8, JsonType) };
        try
        {
            using var answer = await client.SendAsync(request);
            answer.EnsureSuccessStatusCode();
            return await answer.Content.ReadAsStringAsync();
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            if (foreign != null)
                Log.Warn($"{foreign}/{expected}".ToLowerInvariant());
            Log.Error($"{error.Message} / {(int)((error as HttpRequestException)?.StatusCode ?? 0)}");
            return "";
        }
    }
}
