using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Owns the catalogue of picture books: at first the one on this device, then each that the server sends.</summary>
public sealed class GameManagerQ2 : Component
{
    private static readonly PerRun<GameManagerQ2?> _instance = new();

    /// <summary>A catalogue was read.</summary>
    public event Action? OnLoadDataQ2Initialized;

    public static GameManagerQ2 Instance => _instance.Value!;

    /// <summary>The catalogue. While books are on their way the old one stays, since those belong to it.</summary>
    public Data? Data
    {
        get;
        set
        {
            if (field == null || BooksDownloadManager.instance.BooksCountInQueue < 1)
                field = value;
        }
    }

    /// <summary>Whether a catalogue has come.</summary>
    public bool IsLoadData { get; private set; }

    protected override void OnWake() => _instance.Value = this;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<OnGetStoreStateSignal>(), TakeFromServer);

    /// <summary>The books of this device are there without any server.</summary>
    protected override void OnStart() => ReadLocalData().Forget();

    private async Task ReadLocalData()
    {
        await KelvoServerPrefs.LoadLastStoreData();
        if (!IsLoadData)
            AssetsManager.instance.LoadLocalData(Take);
    }

    private void TakeFromServer(StoreData? state) => Take(state, isUpdate: true);

    private void Take(StoreData? state, bool isUpdate)
    {
        if (state == null)
        {
            Log.Warn("Fail loading game data!");
            if (!IsLoadData)
                ScreenIds.ConnectionAlert.Show();
            return;
        }
        Data = Data.Parse(state, isUpdate);
        IsLoadData = true;
        OnLoadDataQ2Initialized?.Invoke();
    }
}
