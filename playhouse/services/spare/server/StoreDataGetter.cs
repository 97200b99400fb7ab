using System.Net.Http;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using System.Text.Json;

namespace Playhouse.Services;

/// <summary>
/// Fetches what the app ships in place of the server's answers, in the same form. It blocks until they are there, and throws when the
/// server can't be asked: it is for tools, not for frames.
/// </summary>
/// <param name="urlServer">With the version of the interface, and "/" at its end.</param>
/// <param name="certificateBytes">A PKCS #12 file; null for a server that asks for none.</param>
public sealed class StoreDataGetter(string urlServer, byte[]? certificateBytes, string certificatePassword = "") : IDisposable
{
    private readonly HttpClient _client =
        new(WebHandler.Make(certificateBytes == null ? null : X509CertificateLoader.LoadPkcs12(certificateBytes, certificatePassword)));

    private string _cookie = "";

    public StoreData? GetData()
    {
        DeviceProperties.Load();
        Ask<User>(HttpMethod.Post, Constants.Ident, new Ident("en"));
        return Ask<StoreData>(HttpMethod.Get, Constants.StoreState).Data;
    }

    /// <summary>The whole record, as JSON. Null when the server has none.</summary>
    public string? GetCustomData(string key)
    {
        var reply = Ask<CustomDataResponse<object>>(HttpMethod.Post, Constants.CustomData, new KelvoAction(key));
        if (!reply.HaveError())
            return JsonSerializer.Serialize(reply.Data);
        Log.Error(reply.Error!.Description ?? "");
        return null;
    }

    public void Dispose() => _client.Dispose();

    private GenericResponse<T> Ask<T>(HttpMethod method, string path, BaseRequest? data = null)
    {
        using var request = new HttpRequestMessage(method, urlServer + path)
        {
            Content = new StringContent(data?.ToJson() ?? "", Encoding.UTF8, "application/json"),
        };
        if (_cookie != "")
            request.Headers.Add("Cookie", _cookie);
        using var answer = _client.Send(request);
        answer.EnsureSuccessStatusCode();
        if (path == Constants.Ident)
            _cookie = answer.Headers.TryGetValues("Set-Cookie", out var cookies)
                ? KelvoServerRequestCall.NamesAndValues(string.Join(',', cookies))
                : "";
        using var text = new StreamReader(answer.Content.ReadAsStream());
        return GenericResponse<T>.Read(text.ReadToEnd(), logs: false);
    }
}
