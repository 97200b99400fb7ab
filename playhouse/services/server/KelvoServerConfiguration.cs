namespace Playhouse.Services;

/// <summary>How the publisher's server is reached, by "settings.txt". Without an address nobody is asked.</summary>
public sealed class KelvoServerConfiguration : Configuration
{
    internal string _urlServer = AppSettings.Server;
    internal string _storeKey = AppSettings.StoreKey;
    internal string _selectedVersionStore = AppSettings.StoreVersion;
    internal string _selectedVersionApi = AppSettings.ServerVersion;
    internal bool _enableLog;

    /// <summary>Those of the values that the server keeps for this app.</summary>
    internal string[] _customDataKeys = [];

    /// <summary>What every path is put behind.</summary>
    public string UrlServer => $"{_urlServer}{_selectedVersionApi}/";

    public string StoreKey => _storeKey;

    public string SelectedVersionStore => _selectedVersionStore;

    public bool EnableLog => _enableLog;

    public string[] CustomDataKeys => _customDataKeys;

    public bool HasServer => _urlServer != "";
}
