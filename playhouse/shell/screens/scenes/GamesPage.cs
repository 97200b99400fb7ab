namespace Playhouse.Shell;

/// <summary>The tab of the settings that lists all games: what they weigh, whether they are here, and a trash can.</summary>
internal static class GamesPage
{
    private const float Side = 92;
    private const float Spacing = 10;

    private static readonly AnimatorMachine _lid = new()
    {
        States =
        [
            "still",
            new("open", new Clip("open", 0.2f, Clip.Turn("lid", (0, 0), (0.2f, -25))) { Stays = true }),
            new("shut", new Clip("shut", 0.2f, Clip.Turn("lid", (0, -25), (0.2f, 0))) { Stays = true }),
        ],
    };

    private static readonly MachineState _sway =
        new("sway", new Clip("sway", 3, Clip.Turn("sprout", (0, -4), (1.5f, 4), (3, -4))) { Loops = true });

    /// <summary>Returns what scrolls.</summary>
    /// <param name="page">As large as the panel.</param>
    /// <param name="games">Those with one label share a row.</param>
    public static SceneObject Fill(SceneObject page, IReadOnlyList<MenuGame> games)
    {
        var view = page.Add("View", LayoutRect.Fill(new Margins(Side, Side, 84, 200)));
        var list = view.Add("List", LayoutRect.At(Alignment.Top, default, (page.Parent!.Rect.Size.X - 2 * Side, 0)),
            new ColumnLayout { Spacing = Spacing, Margins = new Margins(0, 0, Spacing, Spacing) },
            new SizeFitter { Height = SizeFit.Preferred });
        view.Add(new ScrollView { Content = list.Rect, Horizontal = false, HoldsWhatFits = true });

        var rows = MenuScene._islands
            .Join(games, island => island.Type, game => game.Type, (island, game) => (island, game.Pack))
            .GroupBy(game => game.Pack, game => game.island, (label, islands) => new GameRow(label, [.. islands]))
            .ToArray();
        var trash = AddTrash(page);
        var holder = page.Add(new DownloadedContentHolder
        {
            _settingsGameDownloadContents = [.. rows.Select(row => row.AddTo(list, rows.Select(other => other.Label)))],
            _emptyTextObejct = AddEmptyText(page),
            _hint = trash._hint.SceneObject,
        });
        page.Add(new TrashButtonViewController { _trashButton = trash, _downloadedContentHolder = holder });
        return list;
    }

    private static SceneObject AddEmptyText(SceneObject page)
    {
        var empty = page.Add("Empty", LayoutRect.Fill());
        empty.Active = false;
        empty.AddPicture("menu/empty-shelf", LayoutRect.At(Alignment.Center, (0, 110), (420, 315)), _sway);
        empty.AddText("downloads-empty", LayoutRect.At(Alignment.Center, (0, -120), (900, 120))).Alignment = Alignment.Center;
        return empty;
    }

    private static TrashButton AddTrash(SceneObject page)
    {
        var hint = page.AddText("downloads-rest", LayoutRect.At(Alignment.BottomRight, (-230, 100), (920, 90)));
        hint.Alignment = Alignment.Right;
        var button = page.AddRoundButton("Trash", "menu/trash-can", LayoutRect.At(Alignment.BottomRight, (-96, 86), (120, 120)));
        var animator = new Animator(_lid);
        button.SceneObject.Get<FigureFrame>()!.Figure!.Add(animator);
        var trash = button.SceneObject.Add(new TrashButton
        {
            _buttonAnimator = animator,
            _hint = hint.Get<LocalizedLabel>()!,
            _restingTerm = "downloads-rest",
            _activeTerm = "downloads-choose",
        });
        button.Clicks(trash.OnTap);
        return trash;
    }
}
