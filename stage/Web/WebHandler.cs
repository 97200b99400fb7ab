using System.Net;
using System.Security.Cryptography.X509Certificates;

namespace Stage;

/// <summary>
/// Makes the connections to servers, also for code that can't ask by a <see cref="WebRequest"/>. Cookies are the callers' own matter.
/// </summary>
public static class WebHandler
{
    /// <param name="certificate">Shown to servers that ask who is calling.</param>
    public static SocketsHttpHandler Make(X509Certificate2? certificate = null)
    {
        var handler = new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.All, UseCookies = false };
        if (certificate != null)
            handler.SslOptions.ClientCertificates = [certificate];
        if (Host.Current.Options.TrustedRoot is { } root)
            handler.SslOptions.CertificateChainPolicy = new X509ChainPolicy
            {
                TrustMode = X509ChainTrustMode.CustomRootTrust,
                CustomTrustStore = { root },
                RevocationMode = X509RevocationMode.NoCheck,
            };
        return handler;
    }
}
