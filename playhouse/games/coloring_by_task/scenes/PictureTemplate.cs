using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds a picture: white zones to be tapped, the lines, what moves above them, and the values.</summary>
internal sealed class PictureTemplate
{
    private const int StarsForRight = 14;
    private const int StarsForPainted = 3;
    private const int Puffs = 5;

    /// <summary>Seconds for which the finished picture gains its shade and shine.</summary>
    private const float DecorationTime = 1.2f;

    private static readonly Color _ink = Color.Parse("#3b2a33");

    /// <summary>Nobody would see these blink on white.</summary>
    private static readonly ColorRange _paleColors = new(Color.Parse("#e0d8a0"), Color.White);
    private static readonly Color _paleBlink = Color.Parse("#ffc04d");

    private readonly string _name;
    private readonly SceneObject _picture;
    private readonly SceneObject _labels = new("Labels", new Canvas { IsInWorld = true });
    private readonly ParticleEmitter _stars = Sparkle.Stars();

    /// <summary>Where a finger has touched a zone for which its paint is wrong.</summary>
    private readonly ParticleEmitter _puffs = new()
    {
        PlaysAtOnce = false,
        Sprites = [Content.Art("puff")],
        Shape = new RoundShape { Size = (0.5f, 0.5f) },
        Life = (0.4f, 0.6f),
        Speed = (0.5f, 1.2f),
        Size = (0.5f, 0.9f),
        StartColor = Color.Parse("#d9cfd3"),
        ColorOverLife = new Gradient { Alphas = [(0, 0.7f), (1, 0)] },
    };

    private PictureTemplate(string name)
    {
        _name = name;
        _picture = new SceneObject(name, new SortingGroup());
        var zones = PackedPicture.ZonesOf(name);
        var colors = PackedPicture.ColorsOf(zones);
        _picture.Add(new ColoringZonesContainer
        {
            ColoringZones = [.. zones.Select((zone, i) => AddZone(zone, $"zone-{i + 1}", paint: colors.IndexOf(zone.Color)))],
        });
        _picture.Add("Lines", new SpriteRenderer { Sprite = Art("lines") });
        AddParts();
        _picture.Add(_labels);
        _stars.Speed = (1, 3);
        _picture.Add("Stars", _stars);
        _picture.Add("Puffs", _puffs);
    }

    /// <summary>One for each picture. Its drawings come and go with it.</summary>
    public static IEnumerable<GameTemplate> All => PictureCollections.Pictures.Select(static name =>
        new GameTemplate(KeyOf(name), () => new PictureTemplate(name)._picture) { ArtFolders = [FolderOf(name)] });

    public static string KeyOf(string picture) => $"ColoringPicture-{picture}";

    public static string FolderOf(string picture) => $"{ColoringByTaskGame.Pack}/pictures/{picture}";

    private Sprite Art(string layer) => Content.Art($"{ColoringByTaskGame.Pack}/{_name}-{layer}");

    private ColoringZone AddZone(PictureZone data, string drawing, int paint)
    {
        var place = new Vector2(data.LabelX, data.LabelY) / Screen.PixelsPerUnit;
        var renderer = new SpriteRenderer { Sprite = Art(drawing) };
        var (invoker, reactions) = (new TaskActionInvoker(), new TaskActionVisualizer());
        var touched = _picture.Add(drawing, renderer, new PolygonCollider { IsTrigger = true }, invoker, reactions);
        var label = _labels.Add("Value", LayoutRect.At(Alignment.Center, size: (data.Width, data.Height)),
            new Label { Color = _ink, TakesPointers = false });
        var zone = touched.Add(new ColoringZone
        {
            ZoneIdentifier = paint,
            ZoneTransform = touched.Transform,
            ZoneExerciseTransform = touched.Add("Place", at: place).Transform,
            ZoneExerciseText = label.Get<Label>()!,
            ZoneColor = Color.Parse(data.Color),
            SpriteRenderers = [renderer],
        });
        touched.Add(new ColoringZoneBlink
        {
            _coloringZone = zone,
            _colorRange = _paleColors,
            _blinkAlternativeColor = _paleBlink,
            _interpolationFactor = 0.35f,
        });
        React(zone, invoker, reactions);
        return zone;
    }

    /// <summary>A zone answers as soon as a finger lands on it. Once it is painted it is no answer any more, and only twinkles.</summary>
    private void React(ColoringZone zone, TaskActionInvoker invoker, TaskActionVisualizer reactions)
    {
        var (isPainted, touched) = (false, Vector2.Zero);
        // Two fingers that land together are one answer.
        var together = zone.SceneObject.Add(new ByTimeRestriction { _delay = 0.1f });
        var (fill, twinkle, wrong) = (Content.Sound("fill"), Content.Sound("star"), Content.Sound("not-yet"));
        zone.SceneObject.Tapped(at =>
        {
            if (!isPainted)
            {
                touched = at;
                invoker.DoAction();
                return;
            }
            twinkle.PlayOnce();
            _stars.EmitAt(at, StarsForPainted);
            _picture.Get<LivingPicture>()!.Touch();
        }, together);
        reactions._correctAction.Add(() =>
        {
            isPainted = true;
            zone.DrawZone();
            fill.PlayOnce();
            _stars.EmitAt(zone.ZoneExerciseTransform.Position, StarsForRight);
        });
        Tween? shake = null;
        reactions._wrongAction.Add(() =>
        {
            // The next one begins where the value belongs.
            shake?.Finish();
            wrong.PlayOnce();
            _puffs.EmitAt(touched, Puffs);
            shake = zone.ZoneExerciseText.Transform.PunchTurn(14, 0.5f, swings: 4);
        });
    }

    /// <summary>The shade and shine are there from the beginning, but unseen until the picture is finished.</summary>
    private void AddParts()
    {
        var parts = _picture.Add(Content.Figure($"{ColoringByTaskGame.Pack}/{_name}-parts"));
        var shade = parts.Get<Figure>()!.Part("shade").GetAllBelow<SpriteRenderer>(Search.All);
        var decoration = _picture.Add(new DecorSpriteAlphaChanger
        {
            _renderers = [.. shade],
            _durationData = new DurationData { _duration = DecorationTime },
        });
        decoration.SetAlpha(0);
        _picture.Add(new LivingPicture { _comeAlive = PictureLife.Add(parts, _name), _call = Content.Sound($"end-{_name}") });
    }
}
