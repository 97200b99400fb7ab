/*
 * Fills a fixed set of places with books: each item's ProjectId is looked up in the current
 * language's data, and a match gets a view whose OpenBook runs on the item's button.
 */
namespace Playhouse.Shell;

/// <summary>A scene in which each book has a place of its own.</summary>
public sealed class MbtStoreContentScene : BaseStore
{
    internal BaseMbtItemContainer[] items = [];
    internal Vector3 buttonLocalScale = Vector3.One;

    protected override void CreateGames()
    {
        if (Data?.CurrentLanguageData is not { } books)
            return;
        IsAutoDownload = true;
        // A place without a book still uses up its index.
        foreach (var (index, item) in items.Index())
            if (books.GetGameFromKey(item.ProjectId) is { } book)
                Fill(item, book, index);
    }

    private void Fill(BaseMbtItemContainer item, BookData book, int index)
    {
        var view = BaseBook.CreateBook(bookTemplate, book, item.SceneObject, this, buttonLocalScale);
        (view.Index, view.MiniGamesType) = (index, item.MiniGamesType);
        item.Button.Clicked.Add(view.OpenBook);
        ProductsList.Add(view);
    }
}
