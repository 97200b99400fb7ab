namespace Playhouse.Services;

/// <summary>How the publisher's server is reached, by "settings.txt". Without an address nobody is asked.</summary>
public sealed class KelvoServerConfiguration : Configuration
{
    internal string _urlServer = AppSettings.Server;
    internal string _storeKey = AppSettings.StoreKey;
    internal string _selectedVersionStore = AppSettings.StoreVersion;
    internal string _selectedVersionApi = AppSettings.ServerVersion;

    /// <summary>Writes what is asked and answered to the log, but for what belongs to a person.</summary>
    internal bool _enableLog;

    /// <summary>A PKCS #12 file. Empty when the server asks for none.</summary>
    internal string _certificateFile = AppSettings.ClientCertificate;
    internal string _certificatePassword = AppSettings.ClientCertificatePassword;

    /// <summary>The keys of the values that the server keeps for this app.</summary>
    internal string[] _customDataKeys = [];

    /// <summary>The address that every path is added to.</summary>
    public string UrlServer => $"{_urlServer}{_selectedVersionApi}/";

    public string StoreKey => _storeKey;

    public string SelectedVersionStore => _selectedVersionStore;

    public bool EnableLog => _enableLog;

    /// <summary>The file with the certificate that this app shows to the server. Null without one; throws when it can't be read.</summary>
    public byte[]? CertificateBytes => _certificateFile == "" ? null : File.ReadAllBytes(Path.Combine(Folders.Shipped, _certificateFile));

    public string CertificatePassword => _certificatePassword;

    public string[] CustomDataKeys => _customDataKeys;

    /// <summary>Without a connectivity check nobody knows when it may be asked: it never is.</summary>
    public bool HasServer => _urlServer != "" && AppSettings.ConnectivityCheck != "";
}
