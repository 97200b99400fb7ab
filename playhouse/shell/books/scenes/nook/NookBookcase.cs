using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The bookcase in the middle: rows of four places, which scroll up and down when there are more than one.</summary>
internal static class NookBookcase
{
    private const int PlacesInRow = 4;

    private static readonly Vector2 _place = (340, 465);

    /// <summary>What the case shows of its rows, from the upper left of the picture: one, and a glimpse of the next.</summary>
    private static readonly Rect _opening = new(260, 148, 1360, 590);

    private static readonly Vector2 _row = (_opening.Width, _place.Y);

    /// <summary>The duck's place on the floor of the case, from the upper left of the opening.</summary>
    private static readonly Vector2 _duck = (882 - _opening.X, _opening.Y - 736);

    private static readonly Clip _rolls = new("rolls", 2.2f,
        Clip.Move(Clip.Whole, (0, 0, 0), (0.8f, -1, 0), (1.1f, -1, 0), (1.9f, 0, 0)),
        Clip.Turn("wheel*", (0, 0), (0.8f, 440), (1.1f, 440), (1.9f, 0)),
        Clip.Turn("duck", Clip.ToAndFro(1.9f, 5, 0, 7)),
        Clip.Turn("bill", (0, 0), (0.06f, -22), (0.14f, 0), (0.2f, -22), (0.34f, 0)));

    /// <summary>Each is new only in the first version of the app that shows it, whatever updates follow.</summary>
    private static int[] NewBooks => Array.FindAll([ShippedBooks.TheGiantsButton], static id => !NewContentLegacyItem.WasEverShown(id));

    public static void AddTo(SceneObject root, Camera camera)
    {
        var canvas = root.Add("Bookcase", new Canvas { Camera = camera, Order = SortingOrders.Backdrop + 3 });
        var view = canvas.Add("View", LayoutRect.At(Alignment.TopLeft, (_opening.X, -_opening.Y), _opening.Size),
            new ClipRect(),
            new ScrollView { Horizontal = false, HoldsWhatFits = true, WheelStep = _place.Y, StepsAreItems = true, SnapsToSteps = true },
            new ShelfScrollRestorer());
        view.Add(Content.Figure("nook-duck", Screen.PixelsPerUnit), at: _duck).WithTouchReaction(_rolls, "nook-duck");

        // As high as its books. Below the last row there is room to see what lies at the bottom of the case.
        var rows = view.Add("Rows", LayoutRect.At(Alignment.Top, size: _opening.Size),
            new ColumnLayout { SetsHeights = true, Margins = new Margins(0, 0, 0, _opening.Height - _place.Y) },
            new SizeFitter { Height = SizeFit.Preferred });
        var shelves = AddLayer(rows, "Shelves");
        var books = new GridLayout { CellSize = _place, Columns = PlacesInRow };
        rows.Add("Books", LayoutRect.At(Alignment.Top, size: _row), books);
        var tops = AddLayer(rows, "Tops");

        var covers = canvas.Add(new CoversData());
        var store = canvas.Add(new FairyTailsBookStore
        {
            _collectionId = PictureBooks.Tales,
            _newProjects = canvas.Add(new NewProjectsConfigurator { _newProjectIds = NewBooks }),
            coversData = covers,
            bookTemplate = new Template("Nook book", NookBook.Make),
            owlTemplate = new Template("Nook owl", NookOwl.Make),
            owlEmptyGo = new Template("Nook place", static () => new("Empty place", LayoutRect.At(Alignment.Center, size: _place))),
            shelfTemplate = new Template("Nook shelf", MakeShelf),
            shelfTopTemplate = new Template("Nook shelf top", static () => MakeRow("shelf-top")),
            shelfTopWithLabelTemplate = new Template("Nook labelled top", static () => MakeRow("shelf-top-label")),
            booksGridLayout = books,
            shelvesContainer = shelves,
            shelvesContainerTop = tops,
        });
        canvas.Add(new CoverLoadingScreen { _covers = covers, _store = store });
        root.Add("Hints", new BookHints { _hand = root.AddHand(), _store = store, _view = view.Get<ScrollView>(), _newcomerPause = 5 });
    }

    /// <summary>One thing for each row, behind or in front of the books.</summary>
    private static SceneObject AddLayer(SceneObject rows, string name) =>
        rows.Add(name, LayoutRect.Fill(), new ColumnLayout(), new LayoutOverrides { IgnoresLayout = true });

    /// <summary>What it hides doesn't feel a finger.</summary>
    private static SceneObject MakeShelf()
    {
        var row = MakeRow("shelf");
        row.Add(new PointerArea());
        return row;
    }

    /// <param name="drawing">Hangs from the row's upper edge.</param>
    private static SceneObject MakeRow(string drawing)
    {
        var row = new SceneObject("Row", LayoutRect.At(Alignment.Center, size: _row));
        row.Add("Picture", LayoutRect.At(Alignment.Top), new Image { Sprite = Content.Art(drawing), TakesPointers = false });
        return row;
    }
}
