using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The hand taps on one book after another whenever no finger has come for a while; on those first that were never read.</summary>
internal sealed class BookHints : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal BaseStore _store = null!;

    /// <summary>Through which the books are seen, if they scroll. The others aren't shown.</summary>
    internal LayoutRect? _view;

    private Transform? _next;
    private int _latest = -1;

    protected override Transform? NextToTouch() => _next ??= Choose(isRead: false) ?? Choose(isRead: true);

    protected override void Show(Transform book) => _hand.Tap(book);

    protected override void Hide()
    {
        _hand.Hide();
        _next = null;
    }

    /// <summary>The next one behind the latest. Where none is seen, this is asked in every frame.</summary>
    private Transform? Choose(bool isRead)
    {
        var books = _store.ProductsList;
        for (var i = 1; i <= books.Count; i++)
        {
            var index = (_latest + i) % books.Count;
            if (!IsSeen(books[index]) || books[index].bookData?.IsReadBook != isRead)
                continue;
            _latest = index;
            return books[index].Transform;
        }
        return null;
    }

    private bool IsSeen(BaseBook book) => _view?.WorldBounds.Contains(book.Transform.Position) != false;
}
