using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// The hand taps on one book after another whenever no finger has come for a while: first on those that were never read, then on all
/// by turns. The one that the child comes from is the last of them.
/// </summary>
internal sealed class BookHints : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal BaseStore _store = null!;

    /// <summary>Through which the books are seen, if they scroll. The others aren't shown.</summary>
    internal LayoutRect? _view;

    private readonly HashSet<BaseBook> _shown = [];
    private Transform? _next;
    private int _latest = -1;

    protected override void OnWake() => _longest = 7;

    protected override Transform? NextToTouch() => _next ??= Choose(isNew: true) ?? Choose(isNew: false);

    protected override void Show(Transform book) => _hand.Tap(book);

    protected override void Hide()
    {
        _hand.Hide();
        _next = null;
    }

    /// <summary>The next one behind the latest. Where none is seen, this is asked in every frame.</summary>
    private Transform? Choose(bool isNew)
    {
        var books = _store.ProductsList;
        if (_latest < 0)
            _latest = FindLatestRead(books);
        for (var i = 1; i <= books.Count; i++)
        {
            var index = (_latest + i) % books.Count;
            if (!IsSeen(books[index]) || (isNew && !IsNew(books[index])))
                continue;
            _latest = index;
            _shown.Add(books[index]);
            return books[index].Transform;
        }
        return null;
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

    private bool IsNew(BaseBook book) => book.bookData is { IsReadBook: false } && !_shown.Contains(book);

    private bool IsSeen(BaseBook book) => _view?.WorldBounds.Contains(book.Transform.Position) != false;
}
