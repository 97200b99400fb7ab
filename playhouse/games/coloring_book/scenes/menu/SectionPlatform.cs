using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>Builds the pop-up book of a section, with its name hanging below.</summary>
internal static class SectionPlatform
{
    private static readonly Clip _blinking = new("blinking", 4.6f,
        Clip.Show("lids", (0, "open"), (1.9f, "closed"), (2.04f, "open"), (4.1f, "closed"), (4.24f, "open")))
    { Loops = true, StaggersStart = true };

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("IsAnimationFinished", true)],
        States =
        [
            new("blinking", _blinking) { Transitions = [new("still", "!IsAnimationFinished")] },
            new("still", Movements.Still) { Transitions = [new("blinking", "IsAnimationFinished")] },
        ],
    };

    public static SceneObject Make(BookSection section, ColoringMainScroll row)
    {
        var platform = new SceneObject($"{section.Type}", new SortingGroup());
        var collider = new BoxCollider { Size = (8.2f, 7.2f), Offset = (0, 0.2f), IsTrigger = true };
        var pop = new TouchReaction { _sound = Content.Sound("pop") };
        var body = platform.Add("Body", collider, pop);
        // All stand on the table, the small ones further back.
        var book = body.Add(Content.Figure($"{section.Name}-platform"), at: (0, -0.25f));
        var figure = book.Get<Figure>()!;

        var animation = platform.Add(new PlatformAnimation
        {
            animator = book.Add(new Animator(_machine)),
            particles = [AddGlitter(body)],
            title = figure.Part("title").Transform,
            flyingObjects = Parts("fly-"),
            scalingObjects = Parts("pulse-"),
            rotatingObjects = Parts("spin-"),
            scaleCoefficient = 1.12f,
        });
        AddCaption(platform, animation.title.SceneObject, $"section-{section.Name}");

        var item = platform.Add(new ColoringGamePlatform
        {
            game = new DownloadableGame(ColoringBookGame.Pack, GamesType.ColoringGame, section.Type),
            _isLocal = ContentPacks.AreShipped(ColoringBookGame.Pack),
            _platformAnimation = animation,
            _coloringMainScroll = row,
            _collider = collider,
            _pop = pop,
        });
        platform.Add(new ItemClickHandler()).ItemClicked.Add(item.OnClick);
        return platform;

        SceneObject[] Parts(string beginning) =>
        [
            .. figure.Data!.Parts.Where(part => part.Name.StartsWith(beginning, StringComparison.Ordinal))
                .Select(part => figure.Part(part.Name)),
        ];
    }

    /// <summary>
    /// Adds the name below the book. It fades with the distance from the middle, since the books at the sides lean too far.
    /// </summary>
    private static void AddCaption(SceneObject platform, SceneObject title, string term)
    {
        var caption = new UiGroup();
        title.Add("Caption", caption, new SpriteRenderer { Sprite = Content.Art("title-ribbon") })
            .Add("Text", LayoutRect.At(Alignment.Center, (0, -0.6f), (430, 56)),
                new Canvas { IsInWorld = true },
                new Label { MaxFontSize = 50, Color = Panels.Ink, TakesPointers = false },
                new LocalizedLabel { Term = term });
        platform.Add(new CanvasGroupAlphaModifier
        {
            TargetTransform = platform.Transform,
            _canvasGroupProperties = [new(caption, _minValue: 0, _maxValue: 1)],
            _maxInterpolationPosition = 5,
        });
    }

    private static ParticleEmitter AddGlitter(SceneObject body) => body.Add("Glitter", at: (0, -1.6f)).Add(new ParticleEmitter
    {
        Sprites = [Content.Art("twinkle")],
        Shape = new BoxShape { Size = (7, 1) },
        Rate = 1.6f,
        PrewarmTime = 3,
        Life = (2, 3),
        Size = (0.4f, 0.8f),
        Spin = (-40, 40),
        Velocity = ((-0.15f, 0.15f), (0.5f, 1.1f)),
        StartColor = Bursts.Gold,
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.25f, 1), (1, 0)] },
    });
}
