using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// The hand taps on one book after another whenever no finger has come for a while: first on one that has just arrived, then on those
/// that were never read, then on all by turns. The one that the child comes from is the last of them, and those that would have to be
/// fetched are shown only where there are no others.
/// </summary>
internal sealed class BookHints : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal BaseStore _store = null!;

    /// <summary>The view through which scrolled books are seen. Those outside it aren't pointed at.</summary>
    internal ScrollView? _view;

    private readonly HashSet<BaseBook> _shown = [];
    private BaseBook? _arrived;
    private Transform? _next;
    private int _latest = -1;

    protected override void OnWake()
    {
        _maxDuration = 7;
        _view?.Moved.Add(LeaveAtOnce);
        ListenUntilDestroyed(BooksDownloadManager.OnBookDownloadedBook, WelcomeFirst);
    }

    protected override Transform? NextTarget() => _next ??= Choose();

    protected override void Show(Transform book) => _hand.Tap(book);

    protected override void Hide()
    {
        _hand.Hide();
        _next = null;
    }

    /// <summary>Hides the hand when the shelf scrolls: it would follow its book out of the view.</summary>
    private void LeaveAtOnce(Vector2 share)
    {
        ReportActivity();
        _hand.Hide().Finish();
    }

    /// <summary>Points at a book that has just come once it has hopped, which the hand would hide.</summary>
    private void WelcomeFirst(BookData book) => Delay(() => ShowArrived(book), BookArrival.Seconds);

    private void ShowArrived(BookData book)
    {
        _arrived = _store.ProductsList.Find(place => place.bookData?.ProjectID == book.ProjectID);
        if (_arrived != null && IsSeen(_arrived))
            _next = null;
    }

    /// <summary>
    /// The next book behind the latest among those of the highest rank. While no book is seen, this is asked in every frame.
    /// </summary>
    private Transform? Choose()
    {
        var books = _store.ProductsList;
        if (_latest < 0)
            _latest = FindLatestRead(books);
        var (chosen, highest) = (-1, -1);
        for (var i = 1; i <= books.Count; i++)
        {
            var index = (_latest + i) % books.Count;
            if (IsSeen(books[index]) && RankOf(books[index]) is var rank && rank > highest)
                (chosen, highest) = (index, rank);
        }
        if (chosen < 0)
            return null;
        _latest = chosen;
        _shown.Add(books[chosen]);
        if (books[chosen] == _arrived)
            _arrived = null;
        return books[chosen].Transform;
    }

    /// <summary>-1 if there is none.</summary>
    private static int FindLatestRead(List<BaseBook> books)
    {
        var (latest, time) = (-1, 0);
        for (var i = 0; i < books.Count; i++)
            if (books[i].bookData?.ReadTime > time)
                (latest, time) = (i, books[i].bookData!.ReadTime);
        return latest;
    }

    private int RankOf(BaseBook book) => book.bookData switch
    {
        { State: BookState.Loaded } when book == _arrived => 3,
        { State: BookState.Loaded, IsReadBook: false } when !_shown.Contains(book) => 2,
        { State: BookState.Loaded } => 1,
        _ => 0,
    };

    private bool IsSeen(BaseBook book) => _view?.SceneObject.Rect.WorldBounds.Contains(book.Transform.Position) != false;
}
