namespace Playhouse.Shell;

/// <summary>A row of the list of games: pictures and names, the size, and either a way to fetch the game or a mark to delete it.</summary>
internal static class GameRow
{
    private const float Height = 124;

    /// <summary>The lower edge of the row's drawing is its side.</summary>
    private const float Side = 6;

    /// <param name="list">Which arranges its rows.</param>
    /// <param name="label">That of the packs.</param>
    /// <param name="islands">The games that need them.</param>
    /// <param name="labels">Those of all games.</param>
    public static SettingsDownloadedContentChecker AddTo(SceneObject list, string label, Island[] islands, string[] labels)
    {
        var row = list.Add(label, LayoutRect.At(Alignment.Top, default, (list.Rect.Size.X, Height)), new Image { Sprite = Content.Art("menu/row") });
        var chosen = row.Add("Chosen", LayoutRect.Fill(), new Image { Sprite = Content.Art("menu/row-chosen") });
        var face = row.Add("Face", LayoutRect.Fill(new Margins(0, 0, 0, Side)));
        AddPictures(face, islands);
        var names = AddText(face, "Names", LayoutRect.At(Alignment.Left, (250, 0), (500, 100)), Alignment.Left);
        (names.LargestSize, names.Wraps) = (36, true);
        names.SceneObject.Add(new IslandNames { _terms = [.. islands.Select(island => $"island-{island.Name}")] });

        var size = AddText(face, "Size", LayoutRect.At(Alignment.Right, (-370, 0), (120, 60)), Alignment.Right);
        AddText(face, "Unit", LayoutRect.At(Alignment.Right, (-300, 0), (60, 60)), Alignment.Left).SceneObject.Add(new LocalizedLabel { Term = "downloads-unit" });

        var isShipped = ContentPacks.AreShipped(label);
        var download = face.Add("Download view", LayoutRect.At(Alignment.Right, (-20, 0), (250, Height - Side)));
        var buttons = AddButtons(download);
        var item = new SettingsGameItem { game = new(label, islands[0].Type), _isLocal = isShipped, sizeText = size, buttons = buttons };
        row.Add(item);
        row.Add(new ContentPackSettingGameSizeTextSetter { _gameSizeText = size, _settingsGameItem = item });
        buttons.downloadButton!.Get<Button>()!.Clicked.Add(item.OnClick);

        var delete = row.Add("Delete view", LayoutRect.Fill());
        delete.Active = false;
        delete.Add("Empty", LayoutRect.At(Alignment.Right, (-50, 3)), new Image { Sprite = Content.Art("menu/mark-empty") });
        var clearer = delete.Add(new ContentPackCacheClearer
        {
            _labelReference = label,
            _gamesType = islands[0].Type,
            _companions = [.. islands[1..].Select(island => island.Type)],
            _otherLabels = [.. labels.Where(other => other != label)],
            _nameText = names,
            _selectedPanel = chosen,
            SelectedMark = delete.Add("Mark", LayoutRect.At(Alignment.Right, (-50, 3)), new Image { Sprite = Content.Art("menu/mark-chosen") }),
        });
        chosen.Active = false;
        delete.Add(new Button()).Clicks(clearer.OnClickButton);

        return row.Add(new SettingsDownloadedContentChecker
        {
            _isDownloadableContent = !isShipped,
            settingsGameViewButton = buttons,
            DownloadViewPanel = download,
            DeleteViewPanel = delete,
        });
    }

    private static void AddPictures(SceneObject face, Island[] islands)
    {
        var width = islands.Length == 1 ? 180f : 124;
        foreach (var (index, island) in islands.Index())
            face.Add("Picture", LayoutRect.At(Alignment.Left, (130 - width / 2 + (index - (islands.Length - 1) / 2f) * 62, -0.16f * width), (width, width)),
                new FigureFrame { Figure = Content.Figure($"menu/island-{island.Name}") });
    }

    private static SettingsGameItemUIButtons AddButtons(SceneObject view)
    {
        // At its full height, so that its corners stay round.
        var fetch = view.AddMainButton("Download", "downloads-get", LayoutRect.At(Alignment.Center, default, (330, 126)));
        fetch.Transform.Scale = Vector3.One * 0.75f;
        var here = view.Add("Here", LayoutRect.At(Alignment.Center), new Image { Sprite = Content.Art("menu/icon-tick") });
        var progress = view.Add("Progress", LayoutRect.At(Alignment.Center, default, (240, 44)), new InterfaceGroup { TakesPointers = false },
            new Image { Sprite = Content.Art("menu/bar") });
        var bar = progress.Add("Room", LayoutRect.Fill(new Margins(6, 38, 6, 6)))
            .Add("Bar", LayoutRect.Fill(new Margins(0, -32, 0, 0)), new Image { Sprite = Content.Art("menu/bar-fill") });
        var percent = AddText(progress, "Percent", LayoutRect.Fill(), Alignment.Center);
        var waiting = AddText(progress, "Waiting", LayoutRect.Fill(), Alignment.Center);
        waiting.SceneObject.Add(new LocalizedLabel { Term = "downloads-waiting" });
        percent.LargestSize = waiting.LargestSize = 28;
        return view.Add(new SettingsGameItemUIButtons
        {
            downloadButton = fetch.SceneObject,
            downloadedButton = here,
            _waitingText = waiting.SceneObject,
            progressVisualizer = progress.Add(new ProgressVisualizer { _text = percent, _slider = progress.Add(new Slider { Bar = bar.Rect }) }),
        });
    }

    private static Label AddText(SceneObject parent, string name, LayoutRect place, Alignment alignment) =>
        parent.Add(name, place).Add(new Label { Font = "OpenSans-SemiBold", LargestSize = 34, Alignment = alignment, Color = Panels.Ink, TakesPointers = false });
}
