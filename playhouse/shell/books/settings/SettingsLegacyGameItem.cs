/*
 * Keeps one row in step with all books of its store. TakeBooks subscribes to the progress of each
 * book and starts the sum anew, from which UpdateDownloadProgress gets the mean for the bar. The
 * row's state comes from the books' states, and its size from a cache that Measure fills in the
 * background. The books, their subscriptions and the dictionary have to change together, so a new
 * list goes through TakeBooks.
 */
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Picture books in the list of downloads: one row stands for all of its store, and a tap fetches what is missing.</summary>
public sealed class SettingsLegacyGameItem : SettingsGameItem
{
    /// <summary>The books of the row; by default the store on its own object.</summary>
    internal BaseSettingsGameBookStore? store;

    /// <summary>How much of each book is here, 0 to 1, by its id.</summary>
    private readonly Dictionary<int, float> _previousDownloadValues = [];

    /// <summary>
    /// Books whose size is being asked for. ShowSize runs again after each answer, and this keeps
    /// it from asking twice at once.
    /// </summary>
    private readonly HashSet<BookData> _measuring = [];

    private BookData[] _books = [];
    /// <summary>
    /// The sum of _previousDownloadValues, kept up by differences.
    /// </summary>
    private float _amountValue;
    private bool _isStarted;

    protected override void OnAwaken()
    {
        base.OnAwaken();
        store ??= Get<BaseSettingsGameBookStore>()!;
        store.OnChangedBooks += OnChangedBooks;
        ListenUntilDestroyed(BooksDownloadManager.OnUpdateButtonsBook, UpdateItemState);
        TakeBooks();
    }

    protected override void OnEnabled()
    {
        if (_isStarted)
            ShowSize();
    }

    protected override void OnStarted()
    {
        ListenUntilDestroyed(BooksDownloadManager.OnStartDownloadBook, OnStartDownloadBook);
        ListenUntilDestroyed(BooksDownloadManager.OnBookDownloadedBook, OnBookDownloadedBook);
        ListenUntilDestroyed(Signals.Get<DeleteGameSignal>(), OnDeletedGame);
        // Until now OnEnabled and OnChangedBooks have left the size alone.
        _isStarted = true;
        ShowSize();
    }

    protected override void OnDestroyed()
    {
        store!.OnChangedBooks -= OnChangedBooks;
        // A size missed offline may have left ShowSize waiting for a connection, which would then
        // call a row that is gone.
        InternetChecker.Instance?.UnsubscribeWaitAction(ShowSize);
        LetGoOfBooks();
    }

    /// <summary>The first book that isn't here decides.</summary>
    public override void UpdateItemState()
    {
        // With books that are loaded, loading and open, in this order, the row shows Processing,
        // though the third could be fetched.
        var state = _books.Select(static book => book.State).FirstOrDefault(static state => state != BookState.Loaded) switch
        {
            BookState.Loading => GameState.Processing,
            BookState.Open => GameState.CanDownload,
            _ => GameState.Complete,
        };
        // Asks about the books of all languages, so something can count as downloaded while those
        // of this language are missing.
        SetCurrentState(state, AssetsManager.instance.IsAnyBooksDownloaded([.. store!.AllBooks]));
    }

    protected override void OnItemClicked()
    {
        foreach (var book in _books.Where(static book => book.State == BookState.Open))
        {
            if (InternetChecker.Instance?.IsInternetAvailable() == true)
                SetCurrentState(GameState.Processing, isDownloaded: false);
            AssetsManager.instance.SaveBookProgress(book.ProjectID, book.GetLocaleForSavingPrefs(), 0);
            book.DownloadProgress = 0;
            store!.DownloadOrResumeDownload(book);
        }
        // Behind the looks at the connection that the books wait for: a refusal takes the row back.
        InternetChecker.Instance?.CheckConnection(_ =>
        {
            if (IsRunning)
                UpdateItemState();
        });
    }

    protected override void OnDeletedGame() => ResetProgressValue();

    private void OnChangedBooks()
    {
        TakeBooks();
        UpdateItemState();
        if (_isStarted)
            ShowSize();
    }

    private void TakeBooks()
    {
        // Has to come before _books is replaced, or the old books would go on reporting to this
        // row.
        LetGoOfBooks();
        _books = [.. store!.GetBooks().OfType<BookData>()];
        foreach (var book in _books)
            book.OnBookDownloadProgress += UpdateDownloadProgress;
        ResetProgressValue();
    }

    private void LetGoOfBooks()
    {
        foreach (var book in _books)
            book.OnBookDownloadProgress -= UpdateDownloadProgress;
    }

    private void ResetProgressValue()
    {
        _amountValue = 0;
        _previousDownloadValues.Clear();
        // All ids go in before any progress is counted, since the mean divides by their number.
        // With four books, the first loaded one gives 1/4; in a single loop it would give 1/1.
        foreach (var book in _books)
            _previousDownloadValues[book.ProjectID] = 0;
        foreach (var book in _books)
            UpdateDownloadProgress(book.ProjectID, book.State == BookState.Loaded ? 1 : BookData.ProgressSoFar(book.DownloadProgress));
    }

    private void UpdateDownloadProgress(int id, float value)
    {
        // What marks a book as removed or done lies beyond both ends.
        value = Calc.Clamp01(value);
        // Only the change counts: one of four books going from 0.25 to 0.75 adds 0.5 here and
        // 0.125 to the bar. An id that isn't in the dictionary throws.
        _amountValue += value - _previousDownloadValues[id];
        _previousDownloadValues[id] = value;
        // The count can't be 0, as the id was just found.
        buttons?.UpdateProgressVisualizer(_amountValue / _previousDownloadValues.Count);
    }

    private void ShowSize()
    {
        // A book not yet measured counts as 0, so the sum may grow as answers come.
        sizeText?.Text = BookSize.TextOf(_books.Sum(BookSize.Of));
        // Fetched books of other languages aren't in this text, but the store's DownloadedSize
        // needs their sizes too.
        foreach (var book in _books.Union(store!.DownloadedBooks))
            if (BookSize.Of(book) == 0 && _measuring.Add(book))
                Measure(book).Forget();
    }

    private async Task Measure(BookData book)
    {
        await BookSize.Measure(book);
        _measuring.Remove(book);
        // The text may tell something else by now.
        if (!IsRunning)
            return;
        // When the size stays unknown although there is internet, nothing more happens: ShowSize
        // would measure the book again at once, without end.
        if (BookSize.Of(book) > 0)
            ShowSize();
        else if (InternetChecker.Instance is { } internet && !internet.IsInternetAvailable())
        {
            // Once for all books.
            internet.UnsubscribeWaitAction(ShowSize);
            internet.InvokeOnConnection(ShowSize);
        }
    }

    private void OnStartDownloadBook(BookData book)
    {
        // It is told when the book is queued too.
        if (!IsMine(book) || !BooksDownloadManager.instance.IsDownloadingBook(book))
            return;
        UserPreferences.Instance.SetStartDownloadCurrentGame(book.Title, book, true);
        if (AppTrackQ7.Current is not { } track)
            return;
        (track.CurrentGameType, track.CurrentMiniGameType) = ($"{game.GamesType}", book.Title);
        // Takes no arguments, so the game and the book are set on the track first.
        track.SendEventStartDownloadGame();
    }

    private void OnBookDownloadedBook(BookData book)
    {
        if (!IsMine(book))
            return;
        UserPreferences.Instance.SetIsDownloadCurrentGame(book.Title, book, true);
        AppTrackQ7.Current?.SendEventFinishDownloadedGame(book.Title, $"{game.GamesType}");
    }

    /// <summary>
    /// Goes by the id alone, so a book with the same id in another language counts too.
    /// </summary>
    private bool IsMine(BookData book) => _previousDownloadValues.ContainsKey(book.ProjectID);
}
