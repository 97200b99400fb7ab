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
    private int _turn;

    protected override Transform? NextToTouch() => _next ??= Choose();

    protected override void Show(Transform book) => _hand.Tap(book);

    protected override void Hide()
    {
        _hand.Hide();
        _next = null;
        _turn++;
    }

    private Transform? Choose()
    {
        var seen = _store.ProductsList.FindAll(book => _view?.WorldBounds.Contains(book.Transform.Position) != false);
        var unread = seen.FindAll(static book => book.bookData is { IsReadBook: false });
        var choice = unread.Count > 0 ? unread : seen;
        return choice.Count > 0 ? choice[_turn % choice.Count].Transform : null;
    }
}
