using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// The hand taps on one book after another whenever no finger has come for a while: first on one that has just arrived, then on those
/// that were never read, then on all by turns. The one that the child comes from is the last of them, and those that would have to be
/// fetched are shown only where there are no others. Those on their way are never shown, since a tap on their ring opens a window for
/// parents: when no others are in sight, the hand shows how to scroll to them.
/// </summary>
internal sealed class BookHints : Hints<BaseBook>
{
    internal HintHand _hand = null!;
    internal BaseStore _store = null!;

    /// <summary>The view through which scrolled books are seen. Those outside it aren't pointed at.</summary>
    internal ScrollView? _view;

    private readonly HashSet<BaseBook> _shown = [];
    private BaseBook? _arrived;
    private BaseBook? _next;
    private int _latest = -1;

    protected override void OnWake()
    {
        _maxDuration = 7;
        _view?.Moved.Add(LeaveAtOnce);
        ListenUntilDestroyed(BooksDownloadManager.OnBookDownloadedBook, WelcomeFirst);
    }

    protected override BaseBook? NextTarget()
    {
        if (PopupManager.GetBakStackSize() == 0 && PlayerManager.instance.CurrentPlayingBookData == null)
            return _next = _next is { IsOnItsWay: false } ? _next : Choose();
        // A window lies over the shelf, or a book is about to open.
        ReportActivity();
        return null;
    }

    protected override void Show(BaseBook book)
    {
        if (IsSeen(book))
            _hand.Tap(book.Transform);
        else
            ScrollTo(book);
    }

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

    /// <summary>
    /// Points at a book that has just come in sight, once it has hopped, which the hand would hide. Those that come unseen change nothing.
    /// </summary>
    private void WelcomeFirst(BookData book)
    {
        if (_store.ProductsList.Find(place => place.bookData?.ProjectID == book.ProjectID) is not { } place || !IsSeen(place))
            return;
        // It may have waited for just this one.
        if (Shown == null)
            ReportActivity();
        Delay(() => (_arrived, _next) = (place, null), BookArrival.Seconds);
    }

    /// <summary>The next book in sight, or else any. While all are on their way, this is asked in every frame.</summary>
    private BaseBook? Choose()
    {
        var books = _store.ProductsList;
        if (books.TrueForAll(static book => book.IsOnItsWay))
            return null;
        if (_latest < 0)
            _latest = FindLatestRead(books);
        var index = FindNext(books, IsSeen);
        // It stays the next until the child has scrolled there.
        if (index < 0)
            return books[FindNext(books, static _ => true)];
        _latest = index;
        _shown.Add(books[index]);
        if (books[index] == _arrived)
            _arrived = null;
        return books[index];
    }

    /// <summary>The next one behind the latest among those of the highest rank; -1 if there is none.</summary>
    private int FindNext(List<BaseBook> books, Func<BaseBook, bool> isAsked)
    {
        var (next, highest) = (-1, -1);
        for (var i = 1; i <= books.Count; i++)
        {
            var index = (_latest + i) % books.Count;
            if (!books[index].IsOnItsWay && isAsked(books[index]) && RankOf(books[index]) is var rank && rank > highest)
                (next, highest) = (index, rank);
        }
        return next;
    }

    /// <summary>-1 if there is none.</summary>
    private static int FindLatestRead(List<BaseBook> books)
    {
        var (latest, time) = (-1, 0u);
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

    /// <summary>Pushes the shelves towards a book. By themselves they glide on to the next row.</summary>
    private void ScrollTo(BaseBook book)
    {
        var view = _view!.SceneObject.Rect;
        var half = _view.WheelStep / 2;
        var way = new Vector2(0, book.Transform.Position.Y > view.WorldBounds.Center.Y ? -half : half);
        _hand.Swipe(((HandTarget)view).Shifted(-way / 2), way);
    }

    private bool IsSeen(BaseBook book) => _view?.SceneObject.Rect.WorldBounds.Contains(book.Transform.Position) != false;
}
