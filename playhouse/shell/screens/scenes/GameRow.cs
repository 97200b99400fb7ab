/*
 * Builds one row for the games that share a label and wires it to the components that fetch and
 * delete them. AddTo is the way in: it lays out pictures, names, buttons and size, then hands them
 * to the item and the clearer. A row has a view for fetching and one for deleting, and the second
 * starts switched off. A derived row changes parts through MakeItem, Place, MakeClearer and
 * IsShipped, while AddTo keeps the order of the calls. Islands must hold at least one entry, since
 * its first one gives the game's type.
 */
namespace Playhouse.Shell;

/// <summary>
/// A row of the list of games: pictures, names and size, and then either a way to fetch the game or a mark to have it deleted.
/// </summary>
/// <param name="Label">That of the packs.</param>
/// <param name="Islands">The games that need them.</param>
internal record GameRow(string Label, MenuIsland[] Islands)
{
    private const float Height = 124;

    /// <summary>How much of the drawing is the row's lower side.</summary>
    private const float Thickness = 6;

    /// <summary>
    /// The middle of the group of pictures, from the row's left edge. One picture spans 36 to 216,
    /// two span 40 to 212 and three span 12 to 240, just short of the names at 250.
    /// </summary>
    private const float PicturesCenter = 126;

    /// <summary>Nothing here was fetched, or ever will be.</summary>
    public virtual bool IsShipped => ContentPacks.AreShipped(Label);

    /// <param name="list">Arranges its rows.</param>
    /// <param name="labels">Those of all games.</param>
    public SettingsDownloadedContentChecker AddTo(SceneObject list, IEnumerable<string> labels)
    {
        var row = list.Add(Label, LayoutRect.At(Alignment.Top, default, (list.Rect.Size.X, Height)),
            new Image { Sprite = Content.Art("menu/row") });
        var chosen = row.Add("Chosen", LayoutRect.Fill(), new Image { Sprite = Content.Art("menu/row-chosen") });
        chosen.Active = false;
        var face = row.Add("Face", LayoutRect.Fill(new Margins(0, 0, 0, Thickness)));
        AddPictures(face);
        var names = AddNames(face);

        var fetching = face.Add("Download view", LayoutRect.At(Alignment.Right, (-20, 0), (250, Height - Thickness)));
        // Fills the row and not just its right end, since AddClearer makes this whole view the
        // button that chooses the row.
        var deleting = row.Add("Delete view", LayoutRect.Fill());
        deleting.Active = false;

        var buttons = AddButtons(fetching);
        var item = MakeItem();
        (item.game, item._isLocal) = (new(Label, Islands[0].Type), ContentPacks.AreShipped(Label));
        (item.buttons, item.sizeText) = (buttons, AddSize(face));
        // Has to come after the item got its buttons and size text: Place reads the size text, and
        // BookRow's version takes the waiting text out of the buttons as well.
        Place(item, row, fetching, deleting);
        buttons.downloadButton!.Get<Button>()!.Clicked.Add(item.OnClick);

        var clearer = MakeClearer(labels);
        (clearer._nameText, clearer._selectedPanel) = (names, chosen);
        AddClearer(deleting, clearer);
        // IsShipped and the item's _isLocal can differ: a row of books counts as downloadable when
        // there is a server, even if its packs came with the app.
        return row.Add(new SettingsDownloadedContentChecker
        {
            _isDownloadableContent = !IsShipped,
            settingsGameViewButton = buttons,
            DownloadViewPanel = fetching,
            DeleteViewPanel = deleting,
        });
    }

    protected virtual SettingsGameItem MakeItem() => new();

    /// <summary>Each view is active while it shows.</summary>
    protected virtual void Place(SettingsGameItem item, SceneObject row, SceneObject fetching, SceneObject deleting)
    {
        // The item goes on the row itself, so switching one of the views off doesn't switch the
        // item off with it.
        row.Add(item);
        row.Add(new ContentPackSettingGameSizeTextSetter { _gameSizeText = item.sizeText!, _settingsGameItem = item });
    }

    /// <param name="labels">Those of all games.</param>
    protected virtual BaseSettingDeleteButton MakeClearer(IEnumerable<string> labels) => new ContentPackCacheClearer
    {
        _labelReference = Label,
        _gamesType = Islands[0].Type,
        _companions = [.. Islands[1..].Select(island => island.Type)],
        _otherLabels = [.. labels.Where(label => label != Label)],
    };

    private void AddPictures(SceneObject face)
    {
        var (width, step) = Islands.Length == 1 ? (180, 0) : (116, 56);
        foreach (var (index, island) in Islands.Index())
        {
            var x = PicturesCenter + (index - (Islands.Length - 1) / 2f) * step;
            // An island's drawing has its middle at the ground.
            face.Add("Picture", LayoutRect.At(Alignment.Left, (x - width / 2f, -0.16f * width), (width, width)),
                new FigureFrame { Figure = Content.Figure($"menu/island-{island.Name}") });
        }
    }

    private Label AddNames(SceneObject face)
    {
        var names = AddText(face, "Names", LayoutRect.At(Alignment.Left, (250, 0), (500, 100)), Alignment.Left);
        names.Wraps = true;
        names.SceneObject.Add(new IslandNames { _terms = [.. Islands.Select(island => $"island-{island.Name}")] });
        return names;
    }

    private static Label AddSize(SceneObject face)
    {
        AddText(face, "Unit", LayoutRect.At(Alignment.Right, (-300, 0), (60, 60)), Alignment.Left, "downloads-unit");
        return AddText(face, "Size", LayoutRect.At(Alignment.Right, (-370, 0), (120, 60)), Alignment.Right);
    }

    private static SettingsGameItemUIButtons AddButtons(SceneObject view)
    {
        // At its full height, so that its corners stay round.
        var fetch = view.AddMainButton("Download", "downloads-get", LayoutRect.At(Alignment.Center, default, (330, 126)));
        // 330 by 126 shrinks to 247.5 by 94.5, which fits the view of 250 by 118.
        fetch.Transform.Scale = Vector3.One * 0.75f;
        AddGleam(fetch.SceneObject);
        var here = view.Add("Here", LayoutRect.At(Alignment.Center), new Image { Sprite = Content.Art("menu/icon-tick") });

        var progress = view.Add("Progress", LayoutRect.At(Alignment.Center, default, (240, 44)),
            new UiGroup { TakesPointers = false }, new DownloadSliderShow());
        var waiting = AddText(progress, "Waiting", LayoutRect.Fill(), Alignment.Center, "downloads-waiting");
        var loading = progress.Add("Loading", LayoutRect.Fill());
        // Takes the right 76 of 240. The bar's frame ends 84 from the right, which leaves 8
        // between them.
        var percent = AddText(loading, "Percent", LayoutRect.At(Alignment.Right, default, (76, 44)), Alignment.Right);
        percent.MaxFontSize = waiting.MaxFontSize = 32;
        // Even an empty one shows its round end.
        var bar = loading.Add("Frame", LayoutRect.Fill(new Margins(0, 84, 0, 0)), new Image { Sprite = Content.Art("menu/bar") })
            .Add("Room", LayoutRect.Fill(new Margins(6, 38, 6, 6)))
            .Add("Bar", LayoutRect.Fill(new Margins(0, -32, 0, 0)), new Image { Sprite = Content.Art("menu/bar-fill") });
        return view.Add(new SettingsGameItemUIButtons
        {
            downloadButton = fetch.SceneObject,
            downloadedButton = here,
            progressVisualizer = progress.Add(new ProgressVisualizer
            {
                _text = percent,
                _slider = progress.Add(new Slider { Bar = bar.Rect }),
            }),
            _waitingText = waiting.SceneObject,
            _loadingView = loading,
        });
    }

    private static void AddGleam(SceneObject button)
    {
        var face = button.Child("face")!;
        // A copy of the button's face that is added to the colors below it. With an alpha of 0 it
        // shows nothing until its color is changed; ButtonFader holds it for that.
        var gleam = new Image
        {
            Sprite = face.Get<Image>()!.Sprite,
            Color = Color.White.WithAlpha(0),
            IsAdditive = true,
            TakesPointers = false,
        };
        face.Add("Gleam", LayoutRect.Fill(), gleam);
        button.Add(new ButtonFader { downloadAdditive = gleam });
    }

    private static void AddClearer(SceneObject view, BaseSettingDeleteButton clearer)
    {
        // The empty mark is made first and the chosen one over it in the same place, so the
        // clearer needs to know only the second one.
        AddMark("mark-empty");
        clearer.SelectedMark = AddMark("mark-chosen");
        view.Add(clearer);
        view.Add(new Button()).Clicks(clearer.OnClickButton);

        // The offset of 3 centers the mark on the face, not on the row: half of 124 is 62, but the
        // face's middle lies at 6 + 118 / 2 = 65.
        SceneObject AddMark(string drawing) =>
            view.Add(drawing, LayoutRect.At(Alignment.Right, (-50, Thickness / 2)), new Image { Sprite = Content.Art($"menu/{drawing}") });
    }

    private static Label AddText(SceneObject parent, string name, LayoutRect place, Alignment alignment, string term = "") =>
        parent.Add(name, place, new LocalizedLabel { Term = term })
            .Add(new Label
            {
                Font = "OpenSans-SemiBold",
                MaxFontSize = 36,
                Alignment = alignment,
                Color = Panels.Ink,
                TakesPointers = false,
            });
}
