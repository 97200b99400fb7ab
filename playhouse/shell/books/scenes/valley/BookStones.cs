using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>The books of the valley, each on a stone of its own.</summary>
internal static class BookStones
{
    /// <summary>Where the stones lie, in pixels from the upper edge.</summary>
    private const float Foot = 850;

    private const float BookSize = 0.95f;
    private const float StoneSize = 0.84f;

    /// <summary>The width of the cover inside its binding, in units.</summary>
    private const float CoverWidth = 2.92f;

    private const float LightFoot = 500;
    private const float MarkSize = 0.5f;

    /// <summary>The height of the binding's middle over its foot.</summary>
    private const float Middle = 2.2f;

    /// <summary>Size of the light behind a book, in pixels.</summary>
    private static readonly Vector2 _lightSize = (610, 690);

    /// <param name="island">It gets the shelf, which fills the stones as soon as there is a catalogue.</param>
    public static BaseStore AddBooks(this SceneObject island, params (int Id, MiniGamesType Type, float X)[] books)
    {
        var covers = island.Add(new CoversData());
        var store = island.Add("Books").Add(new MbtStoreContentScene
        {
            bookTemplate = new Template("Book", () => MakeBook(covers)),
            items = [.. books.Select(book => AddStone(island, book.Id, book.Type, book.X))],
            buttonLocalScale = (BookSize, BookSize, 1),
        });
        island.Add(new CoverLoadingScreen { _covers = covers, _store = store });
        return store;
    }

    private static BaseMbtItemContainer AddStone(SceneObject island, int id, MiniGamesType type, float x)
    {
        var stand = island.Add($"Stone{id}", at: ValleyScene.At(x, Foot), new SortingGroup { Order = ValleyScene.OrderAt(Foot) });
        stand.Add("Stone", new SpriteRenderer { Sprite = Content.Art("book-stone") }).Transform.Scale = (StoneSize, StoneSize, 1);
        var button = new Button { PressDepth = 0.2f };
        var place = new BaseMbtItemContainer { _projectId = id, _miniGamesType = type, _button = button };
        stand.Add($"Book{id}", at: (0, Middle * BookSize), button, place,
            new BoxCollider { Size = (3.4f, 4.2f), IsTrigger = true },
            new TouchReaction { _sound = Content.Sound("page-turn") },
            new AdditiveUI());
        return place;
    }

    private static SceneObject MakeBook(CoversData covers)
    {
        var book = new DinoBook();
        var view = new SceneObject("Book", book);
        // The button above lets a "face" sink.
        var face = view.Add("face");
        view.Add(new BookGlow { glowImage = AddLight(face), particleTemplate = new Template("Sparkles", MakeSparkles) });
        view.Add(new UnreadGlow());
        var binding = face.Add(Content.Figure("dino-book"), at: (0, -Middle)).Get<Figure>()!;
        view.Add(new DinoBookCover
        {
            _covers = covers,
            _binding = binding,
            _picture = binding.Part("cover").Add(new SpriteRenderer()),
            _width = CoverWidth,
        });
        face.AddDownloadMark(book, cloud: ((1.3f, 0.3f - Middle), MarkSize), ring: (default, MarkSize));
        return view;
    }

    /// <summary>Adds the light, which lies behind the dinosaurs beside the stone too.</summary>
    private static Image AddLight(SceneObject face)
    {
        var canvas = face.Add("Light",
            new Canvas { IsInWorld = true, SortsAtRoot = true, Order = ValleyScene.OrderAt(LightFoot) });
        var light = new Image { Sprite = Content.Art("book-light"), TakesPointers = false };
        canvas.Add("Glow", LayoutRect.At(Alignment.Center, default, _lightSize), light).Active = false;
        return light;
    }

    private static SceneObject MakeSparkles() => new("Sparkles", new ParticleEmitter
    {
        Sprites = [Content.Art("twinkle")],
        Shape = new BoxShape { Size = (3.8f, 4.6f) },
        InWorld = false,
        Rate = 2.2f,
        Life = (0.9f, 1.4f),
        Size = (0.5f, 1),
        StartColor = new Gradient((0, Color.White), (1, Bursts.Gold)),
        SizeOverLife = Curve.Through((0, 0), (0.4f, 1), (1, 0)),
    });
}
