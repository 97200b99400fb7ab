/*
 * Builds the room in an order that matters: the book comes first, since arrows and dots hook onto
 * its scroll and its ShowsCurrent. A swipe goes through PageTurner and a click through GoTo, and
 * both end in GoPage. ShowsCurrent then notices the new CurrentId and raises _changed, which
 * recolours the dots and shows or hides the arrows, so no control has to set another's state. The
 * box of treats has a scroll and a ShowsCurrent of its own.
 */
using Director.Trials.Pages;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>
/// A picture book whose pages turn by a swipe, an arrow or a dot, and below it a box of treats that go round without end.
/// </summary>
internal sealed class PagesTrial : Trial
{
    /// <summary>
    /// From the middle of one page to the middle of the next: pages 1080 wide leave a gap of 280.
    /// </summary>
    private const float PageOffset = 1360;
    private const float TreatOffset = 300;
    private const float DotOffset = 96;

    // From the middle of the picture.
    private const float BookY = 205;
    private const float DotsY = -152;

    private static readonly Vector2 _pageSize = (1080, 620);
    private static readonly string[] _treats = ["apple", "icecream", "banana", "cupcake", "carrot", "gift", "strawberry"];
    private static readonly Color _currentDot = Color.Parse("#ffb43e");

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        var room = root.Add("Room", new Canvas());
        room.Add("Wall", LayoutRect.Fill(), new Image { Sprite = Art("page-wall") });

        var book = AddBook(room);
        AddArrow(room, "Back", book, step: -1);
        AddArrow(room, "Next", book, step: 1);
        AddDots(room, book);
        AddTreats(room);
    }

    private static SceneObject AddBook(SceneObject room)
    {
        var book = room.Add("Book", LayoutRect.At(Alignment.Center, (0, BookY), (Screen.Width, _pageSize.Y)),
            new ScrollView { Vertical = false },
            new UiScrollBase { _offset = PageOffset },
            // Small children swipe slowly.
            new PageTurner { _minThresholdVelocity = 300, _tweenDuration = 0.55f },
            new ShowsCurrent { _sound = Sound("page-turn"), _grown = 1.45f });

        // Room at both ends, so that the first and the last page can stand in the middle too.
        var spare = (Screen.Width - _pageSize.X) / 2;
        // The spacing must bring the pages PageOffset apart, as the scroll counts with that
        // distance. Five pages, four gaps and both margins are 6520 + 2 * spare wide, which is
        // 5440 more than the screen: just the four steps of 1360 from first to last page.
        var pages = book.Add("Pages", LayoutRect.At(Alignment.Left, size: _pageSize),
            new RowLayout { Spacing = PageOffset - _pageSize.X, Margins = new Margins(spare, spare, 0, 0) },
            new SizeFitter { Width = SizeFit.Preferred });
        foreach (var (sky, paint) in PagePictures.All)
        {
            var page = pages.Add("Page", LayoutRect.At(Alignment.Center, size: _pageSize));
            var picture = page.Add("Picture", LayoutRect.Fill(new Margins(30, 30, 28, 38)), new ClipRect(),
                new Image { Color = Color.Parse(sky) });
            picture.Add("Haze", LayoutRect.Fill(), new Image { Sprite = Art("page-haze") });
            paint(picture);
            // Lies over the whole picture, so it must let pointers through to the things painted
            // there.
            page.Add("Paper", LayoutRect.Fill(), new Image { Sprite = Art("page-paper"), TakesPointers = false });
        }
        return book;
    }

    /// <summary>
    /// The step of -1 or 1 also gives the side, 680 from the middle and so halfway between two
    /// pages, and mirrors the icon for "Back".
    /// </summary>
    private static void AddArrow(SceneObject room, string name, SceneObject book, int step)
    {
        var row = book.Get<UiScrollBase>()!;
        var button = new Button { Clicked = new SceneEvent(() => GoTo(book, row.CurrentId + step)) };
        var arrow = Figure("button-arrow");
        arrow.Get<Figure>()!.Part("icon").Transform.Scale = (step, 1, 1);
        var place = room.Add(name, LayoutRect.At(Alignment.Center, (step * PageOffset / 2, BookY), (180, 180)), button,
            new FigureFrame { Figure = arrow });
        // When the row answers a further step with the same page, there is nowhere to go and the
        // arrow shrinks away. ShowsCurrent raises this once at its start too, which sets the first
        // state.
        book.Get<ShowsCurrent>()!._changed.Add(page =>
        {
            var leadsOn = row.GetId(page + step) != page;
            // Without this, quick page turns would leave a growing and a shrinking tween at work
            // on the same scale.
            Tweens.Kill(place.Transform);
            place.Transform.ScaleTo(leadsOn ? 1 : 0, 0.25f);
        });
    }

    private static void AddDots(SceneObject room, SceneObject book)
    {
        var count = PagePictures.All.Count;
        var shows = book.Get<ShowsCurrent>()!;
        foreach (var page in Enumerable.Range(0, count))
        {
            var dot = new Image { Sprite = Art("page-dot") };
            // Centred around the middle: five dots stand at -192, -96, 0, 96 and 192. The button
            // fills the full 96, more than the face of 44, to be easier to hit.
            var place = LayoutRect.At(Alignment.Center, ((page - (count - 1) / 2f) * DotOffset, DotsY), (DotOffset, DotOffset));
            room.Add($"Dot{page + 1}", place, new Button { Clicked = new SceneEvent(() => GoTo(book, page)) })
                .Add("face", LayoutRect.At(Alignment.Center, size: (44, 44)), dot);
            // ShowsCurrent looks marks up by page number, so they must be added in page order, and
            // before its OnStart.
            shows._marks.Add(dot.Transform);
            shows._changed.Add(current => dot.Color = current == page ? _currentDot : Color.White);
        }
    }

    private static void AddTreats(SceneObject room)
    {
        var box = room.Add("Box", LayoutRect.At(Alignment.Bottom, (0, 14), (1620, 330)), new Image { Sprite = Art("panel") });
        var shows = new ShowsCurrent { _sound = Sound("pop-small") };
        var treats = box.Add("Treats", LayoutRect.Fill(new Margins(58, 58, 56, 72)),
            new ScrollView { Vertical = false },
            new UiScrollBase { _offset = TreatOffset },
            // A hearty swipe sets the row spinning.
            new UiSnapScroll { _maxThresholdVelocity = 2200 },
            new UiInfiniteScroll(),
            shows);

        var row = treats.Add("Row", LayoutRect.Fill());
        foreach (var (id, name) in _treats.Index())
        {
            // The mark is a child of its cell, so it can grow while the cell keeps the size and
            // place the scroll relies on.
            var mark = row.Add(name, LayoutRect.At(Alignment.Center, (id * TreatOffset, 0), (TreatOffset, 200)))
                .Add("Mark", LayoutRect.Fill());
            mark.Add("Treat", LayoutRect.At(Alignment.Center, size: (138, 138)),
                new FigureFrame { Figure = Figure(name) },
                new TouchReaction { _sound = Sound("boing") },
                new Button { Clicked = new SceneEvent(() => treats.Get<UiSnapScroll>()!.GoPage(id)) });
            shows._marks.Add(mark.Transform);
        }
    }

    private static void GoTo(SceneObject book, int page)
    {
        Sound("button").PlayOnce();
        // Finds the PageTurner, which is a UiSnapScroll.
        book.Get<UiSnapScroll>()!.GoPage(page);
    }
}
