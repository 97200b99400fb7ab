using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A book in its place on a shelf. A tap opens it, or asks for it; meanwhile it shows how far it has come.</summary>
public abstract class BaseBook : Component, IPointerClick
{
    /// <summary>Less progress than this isn't shown.</summary>
    private const float MinProgress = 0.05f;

    /// <summary>Seen while the book can be fetched.</summary>
    internal SceneObject? allowDownloadGo;

    /// <summary>Seen while it comes.</summary>
    internal SceneObject? downloadProgressBar;
    internal Slider? downloadProgress;
    internal Image? fillImageRoundBar;
    internal Label? downloadPercents;

    /// <summary>The name by which analytics events know it.</summary>
    internal MiniGamesType MiniGamesType;

    /// <summary>Its place on the shelf.</summary>
    internal int Index = -1;

    /// <summary>What the bar shows while nothing comes.</summary>
    internal float loadingOffset = MinProgress;

    /// <summary>The book is on its way to the child.</summary>
    internal readonly SceneEvent LoadSceneInvoked = new();

    internal BaseStore store = null!;

    private protected TweenUI.Base? _tween;

    /// <summary>Nothing of a book is shown here.</summary>
    private protected bool _destroyed = true;

    private string currentMenuScene = "";

    /// <summary>Its download began while it stood here, and no event has ended it.</summary>
    private bool _isStartDownload;

    /// <summary>It ended without a book, or the internet doesn't answer. Then an older copy may be read.</summary>
    private bool _hasFailed;

    /// <summary>Setting another one lets go of the one before.</summary>
    public BookData? bookData
    {
        get;
        set
        {
            if (value != null && field?.ProjectID == value.ProjectID)
                return;
            field?.OnBookDownloadProgress -= UpdateDownloadProgress;
            // Another place may show it by now.
            if (field?.OnStateChange == UpdateLabel)
                field.OnStateChange = null;
            field = value;
            value?.OnStateChange = UpdateLabel;
            Clear();
            if (value == null)
                return;
            value.OnBookDownloadProgress += UpdateDownloadProgress;
            UpdateDownloadProgress(value.ProjectID, BooksDownloadManager.instance.InDownloadQueue(value) ? value.DownloadProgress : 0);
        }
    }

    /// <summary>The name under which its downloads are noted, and which events give it.</summary>
    protected virtual string EventName => $"{MiniGamesType}";

    /// <summary>The game that events of its downloads name; null for the one that the child is in.</summary>
    protected virtual string? GameName => null;

    /// <summary>A tap opens it now. Else it has to be fetched first.</summary>
    public bool IsReadable => IsCurrent || IsOldOneWelcome;

    /// <summary>A ring lies over it, and a tap there leads to its download.</summary>
    internal bool IsOnItsWay => downloadProgressBar is { Active: true };

    private static UserPreferences Remembered => UserPreferences.Instance;

    private static AssetsManager Assets => AssetsManager.instance;

    private bool IsCurrent => !Assets.IsBookNotLoaded(bookData) && !Assets.IsBookNeedUpdate(bookData);

    /// <summary>An older version is here, and the new one can't be had just now.</summary>
    private bool IsOldOneWelcome =>
        Assets.IsBookNeedToUpdate(bookData) && (_hasFailed || InternetChecker.Instance?.IsInternetAvailable() != true);

    public static BaseBook CreateBook(Template template, BookData book, SceneObject parent, BaseStore store, Vector3? scale = null)
    {
        var place = template.Make(parent).Get<BaseBook>()!;
        place.Transform.LocalPosition = Vector3.Zero;
        place.Transform.LocalAngles = Vector3.Zero;
        place.Transform.Scale = scale ?? Vector3.One;
        place.bookData = book;
        place.PreLoad();
        place.store = store;
        var stored = Assets.GetBookProgress(book.ProjectID, book.GetLocaleForSavingPrefs());
        var progress = MathF.Max(BookData.ProgressSoFar(stored), MinProgress);
        place.downloadProgress?.Value = progress;
        place.fillImageRoundBar?.FillAmount = progress;
        return place;
    }

    protected override void OnWake() => OnAwake();

    protected override void OnEnable()
    {
        ListenUntilDisabled(BooksDownloadManager.OnUpdateButtonsBook, UpdateLabel);
        ListenUntilDisabled(BooksDownloadManager.OnStartDownloadBook, OnStartDownloadBook);
        ListenUntilDisabled(BooksDownloadManager.OnBookDownloadedBook, OnFinishDownload);
        ListenUntilDisabled(BooksDownloadManager.OnCanceledDownloadBook, OnCanceledDownloadBook);
        ListenUntilDisabled(Signals.Get<DeleteGameSignal>(), UpdateLabel);
        OnEnabled();
    }

    /// <summary>A download that ended while nobody listened is noted now.</summary>
    protected override void OnStart()
    {
        // So that the first tap opens an older copy, if there is no other.
        if (Assets.IsBookNeedToUpdate(bookData))
            CheckConnection();
        if (bookData is { } book && IsCurrent && Remembered.GetIsStartDownloadCurrentGame(EventName, book)
            && !Remembered.GetIsDownloadCurrentGame(EventName, book))
            NoteFinish(book);
    }

    protected override void OnDestroy() => bookData = null;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        AppTrackQ7.Current?.CurrentMiniGameType = $"{MiniGamesType}";
        OpenBook();
    }

    /// <summary>What every tap comes to: the book opens, or it is asked for.</summary>
    public void OpenBookRun()
    {
        if (bookData is not { } book || (_isStartDownload && book.State == BookState.Loading))
            return;
        // One that only waited for its turn is paused and removed without an event.
        _isStartDownload = false;
        currentMenuScene = GlobalSceneManager.Instance.CurrentSceneName;
        if (!IsReadable)
        {
            BooksDownloadManager.instance.Wish = book.ProjectID;
            CheckConnection();
            DownloadOrResumeDownload(null);
            if (store.IsAutoDownload)
                store.DownloadAll(book);
            return;
        }
        _hasFailed = false;
        AppTrackQ7.Current?.SendEventWithTwoParams(ConstantsAnalyticsQ7.IndoorTapOnSubGame);
        PlayerManager.instance.Play(book, currentMenuScene);
        LoadSceneInvoked.Raise();
    }

    /// <param name="skipBook">If that is this one, nothing happens.</param>
    public void DownloadOrResumeDownload(BookData? skipBook)
    {
        if (skipBook == null || skipBook.ProjectID != bookData?.ProjectID)
            BooksDownloadManager.instance.Request(bookData);
    }

    /// <param name="book">Null for this one.</param>
    public void Download(BookData? book) => BooksDownloadManager.instance.DownloadWhenConnected(book ?? bookData);

    public void UpdateDownloadProgress(int key, float progress)
    {
        if (InternetChecker.Instance?.IsInternetAvailable() != true || MathF.Abs(progress) < MinProgress)
            return;
        if (progress is > 0 and < 1)
            downloadProgressBar?.Active = true;
        else if (downloadProgressBar is not { Active: true })
            return;
        var shown = MathF.Max(progress, 0);
        downloadProgress?.Value = shown;
        fillImageRoundBar?.FillAmount = shown;
        downloadPercents?.Text = $"{MathF.Round(shown * 100)}%";
    }

    public void OnCanceledDownloadBook()
    {
        _hasFailed |= _isStartDownload;
        _isStartDownload = false;
        Signals.Get<ResetGameDownloadSignal>().Dispatch();
    }

    protected virtual void OnAwake() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnStartDownloadBook(BookData book)
    {
        if (book.ProjectID != bookData?.ProjectID)
            return;
        UpdateLabel();
        if (_isStartDownload)
            return;
        _isStartDownload = true;
        Remembered.SetStartDownloadCurrentGame(EventName, book, true);
        AppTrackQ7.Current?.CurrentMiniGameType = EventName;
        if (GameName is { } game)
            AppTrackQ7.Current?.CurrentGameType = game;
        AppTrackQ7.Current?.SendEventStartDownloadGame();
    }

    protected virtual void OnFinishDownload(BookData book)
    {
        if (book.ProjectID != bookData?.ProjectID)
            return;
        _isStartDownload = _hasFailed = false;
        NoteFinish(book);
    }

    /// <summary>The book, or where it is, has changed.</summary>
    protected abstract void UpdateLabel();

    protected virtual void Clear()
    {
        if (_destroyed)
            return;
        _tween?.Stop();
        _tween = null;
        _destroyed = true;
    }

    /// <summary>The book has just come to its place.</summary>
    protected abstract void PreLoad();

    /// <summary>The child has chosen it.</summary>
    public abstract void OpenBook();

    /// <summary>Shows what all kinds of places show of a book's state.</summary>
    private protected void ShowState(BookData book)
    {
        if (book.State != BookState.Loading)
        {
            downloadProgress?.Value = loadingOffset;
            fillImageRoundBar?.FillAmount = loadingOffset;
        }
        allowDownloadGo?.Active = book.State == BookState.Open;
        downloadProgressBar?.Active = book.State == BookState.Loading;
    }

    /// <summary>Notes that the book was tapped, which ends its being new.</summary>
    private protected void NoteTap()
    {
        if (bookData is not { } book)
            return;
        book.IsClicked = true;
        book.IsNew = false;
        UpdateLabel();
        AppTrackQ7.Current?.CurrentMiniGameType = EventName;
    }

    /// <summary>There may be a network with no internet behind it. Then no download begins that could fail.</summary>
    private void CheckConnection() => InternetChecker.Instance?.CheckConnection(isConnected => _hasFailed |= !isConnected);

    private void NoteFinish(BookData book)
    {
        Remembered.SetIsDownloadCurrentGame(EventName, book, true);
        AppTrackQ7.Current?.SendEventFinishDownloadedGame(EventName, GameName);
    }
}
