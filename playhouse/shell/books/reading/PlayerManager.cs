using Playhouse.Books;

namespace Playhouse.Shell;

/// <summary>Opens a book of the shelves in the player's scene, and leads back to where it stood.</summary>
public sealed class PlayerManager : Component
{
    /// <summary>Seconds that a page has to settle before the loading screen lifts.</summary>
    public const float SettleSeconds = 1;

    private static readonly PerRun<PlayerManager?> _instance = new();
    private static readonly PerRun<bool> _isRuzzik = new();
    private static readonly PerRun<bool> _isTales = new();

    /// <summary>Called each time that page 1 of a penguin's book is reached.</summary>
    internal Action? onStikcersSceneLoaded;

    internal Action? onStartPlayerSceneChange;

    private string currentMenuScene = "";
    private Player? _player;
    private PlayerStoreBinding? _binding;
    private DelayedCall? _opening;
    private DelayedCall? _uncovering;

    public static PlayerManager instance => _instance.Value!;

    /// <summary>The book belongs to the penguin.</summary>
    public static bool IsRuzzik { get => _isRuzzik.Value; set => _isRuzzik.Value = value; }

    /// <summary>Its pages turn in sight. Else the loading screen covers each turn.</summary>
    public static bool IsTales { get => _isTales.Value; set => _isTales.Value = value; }

    /// <summary>The book that is being read, from the tap on it until the child leaves it.</summary>
    public BookData? CurrentPlayingBookData { get; private set; }

    private static bool IsInPlayerScene => ScenesManagerQ2.Instance.CurrentScene == ScenesManagerQ2.PlayerScene;

    protected override void OnWake() => _instance.Value = this;

    protected override void OnEnable()
    {
        ScenesManagerQ2.Instance.OnDoneLoadingScene += OnSceneLoaded;
        ListenUntilDisabled(GlobalSceneManager.Instance.AnySceneLoadStarted, Release);
    }

    protected override void OnDisable() => ScenesManagerQ2.Instance.OnDoneLoadingScene -= OnSceneLoaded;

    /// <param name="currentMenuScene">The scene to which the child comes back.</param>
    public void Play(BookData? book, string currentMenuScene) => Play(book, currentMenuScene, delay: 0);

    /// <summary>Opens a book from which the child comes back to the present scene.</summary>
    /// <param name="delay">In seconds, for what has to go first. Whoever leaves meanwhile gets no book.</param>
    public void Play(BookData? book, float delay) => Play(book, GlobalSceneManager.Instance.CurrentSceneName, delay);

    /// <summary>Does nothing while no book is open.</summary>
    public void Quit()
    {
        if (CurrentPlayingBookData == null)
            return;
        Save();
        var (player, menu) = (_player.Alive(), currentMenuScene);
        Release();
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(true);
        if (player != null)
            player.Unload(Leave);
        else
            Leave();

        void Leave() => GlobalSceneManager.Instance.LoadSceneWithSceneTransition(menu);
    }

    public static void Save() => Prefs.Save();

    /// <summary>Opens a book in the player's scene when nobody has chosen one. From there the child comes to the nook.</summary>
    internal void ReadHere(int book)
    {
        if (CurrentPlayingBookData != null || GameManagerQ2.Instance.Data?.CurrentLanguageData?.GetGameFromKey(book) is not { } found)
            return;
        Take(found, PictureBooks.Nook);
        OnSceneLoaded(ScenesManagerQ2.PlayerScene);
    }

    /// <summary>No book is being read any more, whichever way the child went.</summary>
    internal void Release()
    {
        if (CurrentPlayingBookData == null)
            return;
        CurrentPlayingBookData = null;
        AssetsManager.instance.DownloadsInProgress--;
        _opening?.Cancel();
        _uncovering?.Cancel();
        _binding.Alive()?.onSwitchBackToStore = null;
        if (_player.Alive() is { } player)
        {
            player.OnDoneSceneChange -= OnDoneSceneChange;
            player.OnStartSceneChange -= OnStartSceneChange;
        }
        _player = null;
        _binding = null;
        _opening = null;
        _uncovering = null;
    }

    private void Play(BookData? book, string menu, float delay)
    {
        // Two covers may be touched at once, or a cover and the way home.
        if (book == null || CurrentPlayingBookData != null || GlobalSceneManager.Instance.IsLoading)
            return;
        Take(book, menu);
        if (delay > 0)
            _opening = Delay(Open, delay);
        else
            Open();
    }

    private void Take(BookData book, string menu)
    {
        Save();
        CurrentPlayingBookData = book;
        currentMenuScene = menu;
        IsTales = true;
        IsRuzzik = book.ProjectID == ShippedBooks.PipFetchesTheColors;
        LocaleManager.instance.LanguageCode = book.ReadingLanguage;
        AssetsManager.instance.DownloadsInProgress++;
    }

    private void Open()
    {
        if (ScenesManagerQ2.Instance.CanLoadScene())
            ScenesManagerQ2.Instance.LoadNextScene(ScenesManagerQ2.PlayerScene);
        else
            Release();
    }

    private void OnSceneLoaded(string? scene)
    {
        if (CurrentPlayingBookData == null)
            return;
        if (scene == ScenesManagerQ2.PlayerScene)
            StartCoroutine(AwaitPlayer());
        else
            Release();
    }

    private IEnumerator<Wait> AwaitPlayer()
    {
        while (Player.instance == null || PlayerStoreBinding.instance == null)
            yield return Wait.EndOfFrame;
        // The child may have left in the meantime.
        if (CurrentPlayingBookData is { } book)
            Begin(book, Player.instance, PlayerStoreBinding.instance);
    }

    private void Begin(BookData book, Player player, PlayerStoreBinding binding)
    {
        (_player, _binding) = (player, binding);
        binding.onSwitchBackToStore = () =>
        {
            // A book has none of the shell's screens, nor their click.
            Content.Sound("button").PlayOnce();
            Quit();
        };
        player.OnDoneSceneChange += OnDoneSceneChange;
        player.OnStartSceneChange += OnStartSceneChange;
        player.locale = LocaleManager.instance.LanguageCode;
        player.opensUnseen = true;
        book.ReadsCount++;
        Save();
        player.Load($"{book.ProjectID}", GetPathToPlay(book), () => book.IsReadBook = true, error =>
        {
            NDebug.LogError("Player load book error: ", error);
            Quit();
        });
    }

    /// <summary>The copy that ships with the app, since one that was fetched before may be older. Else the fetched one.</summary>
    private static string GetPathToPlay(BookData book)
    {
        var assets = AssetsManager.instance;
        var fetched = assets.GetBookPath(book);
        if (!assets.HasBookShippedData(book) && Directory.Exists(fetched))
            return fetched;
        var shipped = assets.GetBookStreamingPath(book);
        if (Directory.Exists(shipped) && !Directory.Exists(fetched))
            book.DownloadedVersion = book.Version;
        return shipped;
    }

    private void OnStartSceneChange()
    {
        onStartPlayerSceneChange?.Invoke();
        if (IsInPlayerScene && !IsTales)
            Signals.Get<ToggleLoadingScreenSignal>().Dispatch(true);
    }

    private void OnDoneSceneChange()
    {
        var page = _player!.GetCurrentPageIndex();
        if (page == 1 && IsRuzzik)
            onStikcersSceneLoaded?.Invoke();
        if (page == 0)
            PopupManager.Hide();
        _uncovering?.Cancel();
        _uncovering = Delay(static () => Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false), SettleSeconds);
    }
}
