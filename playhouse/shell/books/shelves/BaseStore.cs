namespace Playhouse.Shell;

/// <summary>A shelf. It makes a place for each of its books once there is a catalogue.</summary>
public abstract class BaseStore : Component
{
    /// <summary>Makes an object with a <see cref="BaseBook"/>.</summary>
    internal Template bookTemplate = null!;

    /// <summary>Whoever asks for one book gets the others too.</summary>
    internal bool IsAutoDownload;

    /// <summary>The places of the books, in the order in which they were made.</summary>
    internal readonly List<BaseBook> ProductsList = [];

    /// <summary>The catalogue that the shelf was filled from.</summary>
    public Data? Data { get; private set; }

    /// <summary>It is filled, and stays as it is.</summary>
    public bool IsInitData { get; private set; }

    protected override void OnWake() => ListenUntilDestroyed(Languages.Changed, OnLanguageChanged);

    protected override void OnEnable()
    {
        if (GameManagerQ2.Instance.IsLoadData)
            InitData();
        else
            GameManagerQ2.Instance.OnLoadDataQ2Initialized += InitData;
    }

    protected override void OnDisable() => GameManagerQ2.Instance.OnLoadDataQ2Initialized -= InitData;

    protected override void OnDestroy()
    {
        foreach (var place in ProductsList.ToArray())
            Remove(place);
        OnDestroyed();
    }

    public void InitData()
    {
        if (IsInitData || !GameManagerQ2.Instance.IsLoadData)
            return;
        Data = GameManagerQ2.Instance.Data;
        if (Data == null)
        {
            NDebug.LogError("One or more game components not initialized!");
            return;
        }
        CreateGames();
        IsInitData = true;
    }

    /// <summary>Asks for every other book that can be fetched, from the first place to the last.</summary>
    /// <param name="game">The one that was asked for already.</param>
    public void DownloadAll(BookData? game)
    {
        foreach (var place in ProductsList.OrderBy(static place => place.Index).ToArray())
            if (place.allowDownloadGo is { Active: true })
                place.DownloadOrResumeDownload(game);
    }

    /// <summary>One that was never in sight never woke, and doesn't let go of its book by itself.</summary>
    private protected void Remove(BaseBook place)
    {
        ProductsList.Remove(place);
        place.bookData = null;
        place.SceneObject.Destroy();
    }

    protected virtual void OnDestroyed() { }

    protected virtual void OnLanguageChanged() { }

    protected abstract void CreateGames();
}
