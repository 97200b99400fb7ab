using System.Globalization;

namespace Playhouse.Shell;

/// <summary>A book on its way: how far it has come, and buttons to fetch, pause, go on and remove it. Once it is here, it opens.</summary>
public sealed class DownloadPopup : Popup
{
    /// <summary>Seconds from an answer to the next try, in which the alert goes.</summary>
    private const float RetryDelay = 0.5f;

    /// <summary>Seconds in which this popup goes, before the book comes.</summary>
    private const float OpenDelay = 1;

    internal Label progressText = null!;
    internal Slider progressSlider = null!;
    internal Transform previewContainer = null!;
    internal SceneObject downloadButton = null!;
    internal SceneObject progressGo = null!;
    internal SceneObject continueButton = null!;
    internal SceneObject? loadingText;
    internal Preview? _preview;

    /// <summary>Makes a <see cref="Preview"/>.</summary>
    internal Template? previewTemplate;

    /// <summary>Asks before a book is removed.</summary>
    internal ParentGate _gate = null!;

    private BookData? _bookData;

    private static BooksDownloadManager Queue => BooksDownloadManager.instance;

    protected override void OnEnable()
    {
        BooksDownloadManager.OnProgressBook += ShowProgress;
        ListenUntilDisabled(BooksDownloadManager.OnStartDownloadBook, OnStarted);
        ListenUntilDisabled(BooksDownloadManager.OnBookDownloadedBook, OnDownloaded);
        ListenUntilDisabled(BooksDownloadManager.OnUpdateButtonsBook, UpdateButtonsBook);
    }

    protected override void OnDisable()
    {
        BooksDownloadManager.OnProgressBook -= ShowProgress;
        base.OnDisable();
    }

    /// <summary>Shows the popup, with the book's cover, once the internet has answered.</summary>
    public void Show(BookData bookData)
    {
        WhenConnected(ShowNow, () => GameWindow.instance?.NoConnection.Show(TryAgain, actionCancel: null, onClose: null));

        void ShowNow()
        {
            // The child may have left, the book have come, or another one have been tapped before.
            if (this.Alive() == null || bookData.State == BookState.Loaded || !TryShow(onComplete: null))
                return;
            _bookData = bookData;
            _preview = previewTemplate?.Make(previewContainer.SceneObject).Get<Preview>();
            _preview?.LoadPreview(bookData.CoverPath, bookData.CoverSaveLocation, bookData.ImagesVersion);
            ResetProgress(bookData);
            UpdateButtonsBook();
        }

        void TryAgain()
        {
            Hide();
            Delay(() => ShowAgain(bookData), RetryDelay);
        }
    }

    public override void Hide(Action? onComplete) => base.Hide(() =>
    {
        _bookData = null;
        _preview.Alive()?.UnloadPreview();
        _preview = null;
        onComplete?.Invoke();
    });

    /// <summary>Starts the download, once there is a connection. For the download button.</summary>
    public void ValidateDownload()
    {
        // This popup may have closed, or show another book, when the internet answers.
        var order = OrderFor(_bookData);
        WhenConnected(Fetch, () =>
            GameWindow.instance?.NoConnection.Show(() => Delay(Fetch, RetryDelay), actionCancel: Hide, onClose: null));

        void Fetch() => RunWhenConnected(order);
    }

    public void Download() => RunWhenConnected(OrderFor(_bookData));

    public void DownloadOrResumeDownloading() => OrderFor(_bookData)();

    /// <param name="bookData">Null for the one that is shown.</param>
    public void Download(BookData? bookData) => Queue.DownloadIfMissing(bookData ?? _bookData);

    public void PauseDownload() => Queue.PauseDownload(_bookData);

    /// <summary>Takes the book off this device if a parent passes the gate, even if it has come by then.</summary>
    public void RemoveFromDownloadQueue()
    {
        var book = _bookData;
        _gate.Show(isPassed =>
        {
            if (isPassed)
            {
                Queue.RemoveFromDownloadQueue(book);
                // Or it would look complete while it waits for its turn again.
                book?.DownloadProgress = 0;
                Hide();
            }
            else if (book is { State: BookState.Loaded })
            {
                OpenBook();
            }
        });
    }

    public void OpenBook()
    {
        var book = _bookData;
        Hide();
        if (AssetsManager.instance.IsBookDownloaded(book, true))
            PlayerManager.instance.Play(book, OpenDelay);
    }

    public void UpdateButtonsBook()
    {
        if (_bookData is not { } book)
            return;
        var assets = AssetsManager.instance;
        var isWanted = assets.IsBookNotLoaded(book) || assets.IsBookNeedToUpdate(book);
        Queue.BookDownloadingStatus(book, out var isQueued, out var isPaused);
        var isRunning = Queue.IsDownloadingBook(book);
        downloadButton.Active = isWanted && !isRunning && !isQueued;
        progressGo.Active = (isRunning || isQueued) && !isPaused;
        continueButton.Active = isPaused;
    }

    public void ShowNoNetworkWindow(Action? onBtnYes, Action? onBtnNo) => GameWindow.instance?.NoNetwork.Show(
        Languages.Text("quit_alert_yes"), Languages.Text("quit_alert_no"), Languages.Text("popup_download_question_wifi"),
        onBtnYes, onBtnNo, isShown =>
        {
            if (!isShown)
                onBtnNo?.Invoke();
        });

    public void ResetProgress(BookData? bookData)
    {
        var progress = bookData == null ? 0
            : AssetsManager.instance.GetBookProgress(bookData.ProjectID, bookData.GetLocaleForSavingPrefs());
        ShowShare(BookData.ProgressSoFar(progress));
    }

    /// <summary>A queued book only goes on: when a parent has removed it before the internet answers, it isn't fetched again.</summary>
    private Action OrderFor(BookData? book) =>
        Queue.InDownloadQueue(book) ? () => Queue.ResumeDownloading(book) : () => Download(book);

    private void RunWhenConnected(Action order) => WhenConnected(order, () =>
        GameWindow.instance?.NoConnection.Show(() =>
        {
            Hide();
            Delay(() => RunWhenConnected(order), RetryDelay);
        }, actionCancel: null, onClose: null));

    /// <param name="connected">Runs even if the scene was left meanwhile.</param>
    /// <param name="notConnected">Runs only here, since it tells of it.</param>
    private void WhenConnected(Action connected, Action notConnected) => InternetChecker.Instance?.CheckConnection(isConnected =>
    {
        if (isConnected)
            connected();
        else if (this.Alive() != null)
            notConnected();
    });

    private void ShowAgain(BookData book)
    {
        Show(book);
        loadingText?.Active = true;
    }

    private bool IsShown(BookData book) => _bookData?.ProjectID == book.ProjectID;

    private void OnStarted(BookData book)
    {
        if (IsShown(book))
            UpdateButtonsBook();
    }

    private void ShowProgress(BookData book, float progress)
    {
        if (IsShown(book) && progress != 0)
            ShowShare(progress);
    }

    private void OnDownloaded(BookData book)
    {
        if (!IsShown(book))
            return;
        UpdateButtonsBook();
        // Whoever is asked at the gate decides what becomes of it.
        if (!_gate.IsAsking)
            OpenBook();
    }

    private void ShowShare(float progress)
    {
        progressSlider.Value = progress is >= 0 and < 1 ? progress : 0;
        progressText.Text = Calc.Clamp(progress, 0, 100).ToString("P1", CultureInfo.CurrentCulture);
    }
}
