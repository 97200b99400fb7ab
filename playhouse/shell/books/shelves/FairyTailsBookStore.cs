namespace Playhouse.Shell;

/// <summary>
/// The bookcase: four books to a shelf, those of the app's language first, and an owl behind the last. Each further language begins a shelf
/// with a label.
/// </summary>
public sealed class FairyTailsBookStore : BaseStore
{
    private const int CountOfBooksToFillShelf = 4;

    internal CoversData coversData = null!;
    internal Template owlTemplate = null!;
    internal Template owlEmptyGo = null!;
    internal Template shelfTemplate = null!;
    internal Template shelfTopTemplate = null!;
    internal Template shelfTopWithLabelTemplate = null!;

    /// <summary>Has a cell for each book, <see cref="CountOfBooksToFillShelf"/> in a row.</summary>
    internal GridLayout booksGridLayout = null!;
    internal SceneObject shelvesContainer = null!;
    internal SceneObject shelvesContainerTop = null!;

    /// <summary>The id of the collection whose books stand here.</summary>
    internal int _collectionId;
    internal NewProjectsConfigurator? _newProjects;

    private int PlacesTaken => booksGridLayout.Transform.Children.Count;

    protected override void OnStart() => PlayerManager.IsTales = true;

    public BookData[] GetBooksFromCollectionById(int id) =>
        [.. (Data?.CurrentLanguageData?.GetCollectionFromKey(id)?.Books ?? [])
            .OrderBy(static book => book.ReadingLanguage != Languages.Code)];

    protected override void CreateGames()
    {
        if (Data?.CurrentLanguageData == null)
            return;
        IsAutoDownload = true;
        var language = Languages.Code;
        foreach (var (index, book) in GetBooksFromCollectionById(_collectionId).Index())
        {
            var isOther = book.ReadingLanguage != language;
            language = book.ReadingLanguage;
            if (isOther)
                FillTheShelf((CountOfBooksToFillShelf - PlacesTaken % CountOfBooksToFillShelf) % CountOfBooksToFillShelf);
            if (PlacesTaken % CountOfBooksToFillShelf == 0)
                SetUpShelves(shelfTemplate, isOther ? shelfTopWithLabelTemplate : shelfTopTemplate);
            CreateBook(book, index);
        }
        CreateOwl();
    }

    /// <summary>Adds empty places to the shelf.</summary>
    public void FillTheShelf(int count)
    {
        for (var i = 0; i < count; i++)
            CreateEmpty();
    }

    public void SetUpShelves(Template shelf, Template shelfTop)
    {
        Place(shelf, shelvesContainer);
        Place(shelfTop, shelvesContainerTop);
    }

    public void CreateBook(BookData book, int index)
    {
        var view = (FairyTailsBook)BaseBook.CreateBook(bookTemplate, book, booksGridLayout.SceneObject, this);
        var news = view.Get<NewContentLegacyItem>();
        news?.ReinitializeData(book.ProjectID, _newProjects?.IsNew(book.ProjectID) == true);
        // It may have been read somewhere else.
        if (book.IsReadBook && news is { IsNew: true })
            news.OnEntered();
        view.Index = index;
        view.SetCoverData(coversData);
        view.LoadData();
        ProductsList.Add(view);
    }

    /// <summary>Adds the owl. It has a shelf of its own when the last one is full.</summary>
    public void CreateOwl()
    {
        if (PlacesTaken % CountOfBooksToFillShelf == 0)
        {
            CreateEmpty();
            SetUpShelves(shelfTemplate, shelfTopTemplate);
        }
        Place(owlTemplate, shelvesContainer.Transform.Children[^1].SceneObject);
    }

    public void CreateEmpty() => Place(owlEmptyGo, booksGridLayout.SceneObject);

    private static void Place(Template template, SceneObject parent)
    {
        var made = template.Make(parent).Transform;
        (made.LocalPosition, made.Scale) = (Vector3.Zero, Vector3.One);
    }
}
