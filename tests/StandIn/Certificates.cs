/*
 * Makes a small certificate authority for one server. The constructor issues a server certificate
 * for each Identity, from the root that callers are given or from a foreign one, and For hands
 * them out by that key. MakeClientFile issues client certificates from the same root, and IsClient
 * checks a caller's certificate against it. Dispose ends all the certificates held here, including
 * those that For and Root gave away.
 */
using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace StandIn;

/// <summary>A root, and what it vouches for. All are made anew for each server, and none is kept.</summary>
internal sealed class Certificates : IDisposable
{
    /// <summary>
    /// The standard identifiers for the extended key usages of server and client authentication.
    /// </summary>
    private const string ServerUse = "1.3.6.1.5.5.7.3.1";
    private const string ClientUse = "1.3.6.1.5.5.7.3.2";
    /// <summary>
    /// Lies well before yesterday, so that the expired certificate still begins before it ends.
    /// Roots share both dates with what they issue, because a certificate may not outlast its
    /// issuer or begin before it.
    /// </summary>
    private static readonly DateTimeOffset _begin = DateTimeOffset.UtcNow.AddYears(-2);
    private static readonly DateTimeOffset _end = DateTimeOffset.UtcNow.AddYears(2);

    private readonly X509Certificate2 _root = MakeRoot();
    private readonly X509Certificate2 _foreignRoot = MakeRoot();
    private readonly Dictionary<Identity, X509Certificate2> _servers;

    public Certificates()
    {
        // RawData holds the certificate alone, so this copy has no private key, while _root keeps
        // its own for signing.
        Root = X509CertificateLoader.LoadCertificate(_root.RawData);
        _servers = new()
        {
            [Identity.Good] = Issue(_root, "localhost", ServerUse, _end),
            [Identity.Foreign] = Issue(_foreignRoot, "localhost", ServerUse, _end),
            [Identity.Expired] = Issue(_root, "localhost", ServerUse, DateTimeOffset.UtcNow.AddDays(-1)),
            [Identity.Misnamed] = Issue(_root, "elsewhere.example", ServerUse, _end),
            [Identity.Neighbor] = Issue(_root, "localhost", ServerUse, _end, hasNumber: false),
        };
    }

    /// <summary>Without its key.</summary>
    public X509Certificate2 Root { get; }

    /// <summary>
    /// The certificate still belongs to this object, so callers must not dispose it.
    /// </summary>
    public X509Certificate2 For(Identity identity) => _servers[identity];

    /// <summary>A PKCS #12 file with a certificate for the app, and its key.</summary>
    public byte[] MakeClientFile(string password)
    {
        // Each call makes a new key and certificate; afterwards they exist only in the returned
        // bytes.
        using var client = Issue(_root, "app", ClientUse, _end);
        return client.Export(X509ContentType.Pkcs12, password);
    }

    /// <summary>One of those that <see cref="MakeClientFile"/> made.</summary>
    public bool IsClient(X509Certificate2 certificate)
    {
        using var chain = new X509Chain();
        // Only Root counts as an anchor, whatever the machine itself trusts.
        chain.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
        chain.ChainPolicy.CustomTrustStore.Add(Root);
        // The certificates name no place to ask about revocation, so a check could not get an
        // answer.
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        return chain.Build(certificate);
    }

    public void Dispose()
    {
        foreach (var certificate in _servers.Values.Append(_root).Append(_foreignRoot).Append(Root))
            certificate.Dispose();
    }

    private static X509Certificate2 MakeRoot()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        // A name of its own for each: two roots with one name would be told apart by their keys alone.
        var request = new CertificateRequest($"CN=Stand-in {Guid.NewGuid():N}", key, HashAlgorithmName.SHA256);
        // Marks it as an authority, which chain building demands of an issuer. The zero is
        // ignored, because the argument before it says there is no limit on the path's length.
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(true, false, 0, true));
        request.CertificateExtensions.Add(new X509KeyUsageExtension(X509KeyUsageFlags.KeyCertSign, true));
        request.CertificateExtensions.Add(new X509SubjectKeyIdentifierExtension(request.PublicKey, false));
        return request.CreateSelfSigned(_begin, _end);
    }

    private static X509Certificate2 Issue(X509Certificate2 root, string name, string use, DateTimeOffset end, bool hasNumber = true)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest($"CN={name}", key, HashAlgorithmName.SHA256);
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(false, false, 0, true));
        request.CertificateExtensions.Add(new X509KeyUsageExtension(X509KeyUsageFlags.DigitalSignature, true));
        request.CertificateExtensions.Add(new X509EnhancedKeyUsageExtension([new Oid(use)], false));
        // The number goes only with "localhost". The misnamed certificate therefore matches
        // neither the host's name nor its address, although hasNumber is true for it by default.
        request.CertificateExtensions.Add(NamesFor(name, hasNumber && name == "localhost"));
        // Signed with the root's key, but without a private key of its own until the next line
        // joins the one made above.
        using var bare = request.Create(root, _begin, end, RandomNumberGenerator.GetBytes(16));
        using var complete = bare.CopyWithPrivateKey(key);
        // Some systems serve only keys that came from a file.
        return X509CertificateLoader.LoadPkcs12(complete.Export(X509ContentType.Pkcs12), null, X509KeyStorageFlags.Exportable);
    }

    private static X509Extension NamesFor(string name, bool hasNumber)
    {
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName(name);
        if (hasNumber)
            names.AddIpAddress(IPAddress.Loopback);
        return names.Build();
    }
}
