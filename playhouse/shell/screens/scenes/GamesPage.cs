/*
 * Fills a settings page with a scrolling list of games, a hint below it and a trash can. Fill
 * groups the islands by pack into GameRow objects, has each add itself to the list and collects
 * the returned checkers in a DownloadedContentHolder. A TrashButtonViewController then joins the
 * trash can to that holder, but is left out when all rows are shipped. Widths are computed once
 * from the parent of the page, so that must have its size before Fill is called.
 */
using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The tab of the settings that lists all games: what they weigh, whether they are here, and a trash can.</summary>
internal static class GamesPage
{
    private const float Side = 92;
    private const float Spacing = 10;

    /// <summary>Room beside the rows for the thumb of the scroll bar.</summary>
    private const float ThumbRoom = 28;

    private const float EdgeHeight = 52;

    /// <summary>The place of the hint below the list, with the trash can to its right.</summary>
    private static readonly Vector2 _hint = (-230, 100);

    /// <summary>
    /// Shutting starts at -25, where opening ends and stays, so that the lid doesn't jump; a change
    /// to one angle needs the same in the other.
    /// </summary>
    private static readonly AnimatorMachine _lid = new()
    {
        States =
        [
            "still",
            new("open", new Clip("open", 0.2f, Clip.Turn("lid", (0, 0), (0.2f, -25))) { StaysAtEnd = true }),
            new("shut", new Clip("shut", 0.2f, Clip.Turn("lid", (0, -25), (0.2f, 0))) { StaysAtEnd = true }),
        ],
    };

    /// <summary>
    /// Starts and ends at -4, so the loop has no seam.
    /// </summary>
    private static readonly MachineState _sway =
        new("sway", new Clip("sway", 3, Clip.Turn("sprout", (0, -4), (1.5f, 4), (3, -4))) { Loops = true });

    /// <summary>Returns what scrolls.</summary>
    /// <param name="page">As large as the panel.</param>
    /// <param name="games">Those with one label share a row.</param>
    public static SceneObject Fill(SceneObject page, IReadOnlyList<MenuGame> games)
    {
        var view = page.Add("View", LayoutRect.Fill(new Margins(Side, Side - ThumbRoom / 2, 84, 206)));
        // With a panel W wide, the view gets W - 170 and the list W - 198, which leaves the 28 of
        // ThumbRoom on the right. The height of 0 is only a start: SizeFitter sets it from the
        // rows.
        var list = view.Add("List", LayoutRect.At(Alignment.TopLeft, default, (page.Parent!.Rect.Size.X - 2 * Side - ThumbRoom / 2, 0)),
            new ColumnLayout { Spacing = Spacing, Margins = new Margins(0, 0, Spacing, Spacing) },
            new SizeFitter { Height = SizeFit.Preferred });
        var scroll = view.Add(new ScrollView { Content = list.Rect, Horizontal = false, HoldsWhatFits = true });
        AddScrollMarks(view, scroll);

        // Join keeps the order of the islands and drops those without a game; GroupBy puts a row
        // where its label first turns up. The array matters: a lazy query would make new rows at
        // each of the passes below.
        var rows = MenuScene.Islands
            .Join(games, island => island.Type, game => game.Type, (island, game) => (island, game.Pack))
            .GroupBy(game => game.Pack, game => game.island, (label, islands) => RowOf(label, [.. islands]))
            .ToArray();
        // Also true if there are no rows at all, which then hides the trash can.
        var areAllShipped = rows.All(row => row.IsShipped);
        var trash = AddTrash(page, areAllShipped ? "downloads-all-shipped" : "downloads-rest");
        var holder = page.Add(new DownloadedContentHolder
        {
            _settingsGameDownloadContents = [.. rows.Select(row => row.AddTo(list, rows.Select(other => other.Label)))],
            _emptyTextObejct = AddEmptyText(page),
            _hint = trash._hint.SceneObject,
            _list = scroll,
        });
        if (areAllShipped)
        {
            // Nothing can ever be deleted, so the text stands in the middle.
            trash.SceneObject.Active = false;
            var hint = trash._hint.SceneObject;
            // The hint hangs from the bottom right corner, so X is where its right end goes: 920
            // wide in a panel of 1500, it gets -290, which leaves 290 on both sides.
            hint.Rect.AnchoredPosition = _hint with { X = (hint.Rect.Size.X - page.Parent!.Rect.Size.X) / 2 };
            hint.Get<Label>()!.Alignment = Alignment.Center;
        }
        else
            page.Add(new TrashButtonViewController { _trashButton = trash, _downloadedContentHolder = holder });
        return list;
    }

    /// <summary>The packs of all places with picture books always ship: their rows are about the books.</summary>
    private static GameRow RowOf(string label, MenuIsland[] islands) => islands[0].Type switch
    {
        GamesType.FairyTailsGame =>
            new BookRow(label, islands, new SettingsGameBookStoreByCollection { _collectionId = PictureBooks.Tales }),
        GamesType.DinoGame =>
            new BookRow(label, islands, new SettingsGameBookStoreByProjects { _projectIds = [.. PictureBooks.ValleyBooks] }),
        GamesType.DadadadOzizOved =>
            new BookRow(label, islands, new SettingsGameBookStoreByProjects { _projectIds = [ShippedBooks.PipFetchesTheColors] }),
        _ => new GameRow(label, islands),
    };

    private static void AddScrollMarks(SceneObject view, ScrollView scroll)
    {
        var track = view.Add("Track", LayoutRect.Fill(new Margins(view.Rect.Size.X - 12, 0, Spacing, Spacing)));
        var thumb = track.Add("Thumb", LayoutRect.Fill(), new Image { Sprite = Content.Art("menu/scroll-thumb"), TakesPointers = false });
        view.Add(new ScrollBars
        {
            _view = scroll,
            verticalScrollbar = track.Add(new Slider { Direction = SliderDirection.Up, Handle = thumb.Rect }),
        });
        view.Add(new ScrollEdgeFades
        {
            _view = scroll,
            _upperEdge = AddEdge(Alignment.Top),
            _lowerEdge = AddEdge(Alignment.Bottom),
        });

        Image AddEdge(Alignment side)
        {
            var edge = view.Add("Edge", LayoutRect.At(side, default, (view.Rect.Size.X, EdgeHeight)));
            // Scaling by -1 flips the drawing about its top edge and so up out of the view; moving
            // it down by its height of 52 brings it back inside.
            if (side == Alignment.Top)
                (edge.Rect.AnchoredPosition, edge.Transform.Scale) = ((0, -EdgeHeight), (1, -1, 1));
            return edge.Add(new Image { Sprite = Content.Art("menu/list-edge"), TakesPointers = false });
        }
    }

    private static SceneObject AddEmptyText(SceneObject page)
    {
        var empty = page.Add("Empty", LayoutRect.Fill());
        empty.Active = false;
        empty.AddPicture("menu/empty-shelf", LayoutRect.At(Alignment.Center, (0, 110), (420, 315)), _sway);
        empty.AddText("downloads-empty", LayoutRect.At(Alignment.Center, (0, -120), (1160, 120))).Alignment = Alignment.Center;
        return empty;
    }

    /// <param name="restingTerm">The term of its hint while nothing is being deleted.</param>
    private static TrashButton AddTrash(SceneObject page, string restingTerm)
    {
        var hint = page.AddText(restingTerm, LayoutRect.At(Alignment.BottomRight, _hint, (920, 90)));
        hint.Alignment = Alignment.Right;
        var button = page.AddRoundButton("Trash", "menu/trash-can", LayoutRect.At(Alignment.BottomRight, (-96, 86), (120, 120)));
        var animator = new Animator(_lid);
        // The lid's clips turn a part of the figure, so the animator goes on the figure inside the
        // button and not on the button.
        button.SceneObject.Get<FigureFrame>()!.Figure!.Add(animator);
        var trash = button.SceneObject.Add(new TrashButton
        {
            _buttonAnimator = animator,
            _hint = hint.Get<LocalizedLabel>()!,
            _restingTerm = restingTerm,
            _activeTerm = "downloads-choose",
        });
        button.Clicks(trash.OnTap);
        return trash;
    }
}
