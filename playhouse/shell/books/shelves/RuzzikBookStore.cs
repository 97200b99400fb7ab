namespace Playhouse.Shell;

/// <summary>A shelf with a single book, the penguin's, which comes anew in each language of the app.</summary>
public sealed class RuzzikBookStore : BaseStore
{
    /// <summary>Gets the book.</summary>
    internal SceneObject item = null!;
    internal int _projectId;

    private BaseBook? _created;

    protected override void CreateGames()
    {
        if (Data?.CurrentLanguageData != null)
            CreateBookByProjectId(_projectId);
    }

    protected override void OnLanguageChanged()
    {
        if (_created is not { } old)
            return;
        _created = null;
        Remove(old);
        CreateBookByProjectId(_projectId);
    }

    public void CreateBookByProjectId(int id)
    {
        if (Data?.CurrentLanguageData?.GetGameFromKey(id) is not { } book)
        {
            NDebug.Log("Not found game from ", id);
            return;
        }
        _created = BaseBook.CreateBook(bookTemplate, book, item, this);
        ProductsList.Add(_created);
    }
}
