/*
 * Turns a packed picture into a scene tree in which each zone can be touched, painted and
 * labelled. All offers one template per picture name; its factory runs the private constructor and
 * passes on only the finished tree. The constructor adds the zones before the moving parts,
 * because AddLimbs reads the zones back from the picture to tie parts to them. The labels canvas
 * and the two particle emitters are shared by the zones of a picture.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds a picture: white zones to be tapped, the lines, what moves above them, and the values.</summary>
internal sealed class PictureTemplate
{
    /// <summary>Seconds for which the finished picture gains its shade and shine.</summary>
    private const float DecorationTime = 1.2f;

    /// <summary>Colors that nobody would see blink on white.</summary>
    private static readonly ColorRange _paleColors = new(Color.Parse("#e0d8a0"), Color.White);
    private static readonly Color _paleBlink = Color.Parse("#f0d6a2");

    private readonly string _name;
    private readonly SceneObject _picture;
    /// <summary>
    /// AddZone fills this canvas while the zones are being made, before the constructor hangs it
    /// into the picture.
    /// </summary>
    private readonly SceneObject _labels = new("Labels", new Canvas { IsInWorld = true });
    private readonly ParticleEmitter _stars = Sparkle.Stars();

    /// <summary>
    /// One emitter serves all zones of the picture. It stays quiet when the picture appears, since
    /// PlayOnEnable is off, and its puffs fade from an alpha of 0.7 to 0.
    /// </summary>
    private readonly ParticleEmitter _puffs = new()
    {
        PlayOnEnable = false,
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
        // A zone's paint is the index of its color in the list, so zones of one color share an
        // identifier. Drawings are counted from 1: the zone at index 0 uses "zone-1".
        _picture.Add(new ColoringZonesContainer
        {
            ColoringZones = [.. zones.Select((zone, i) => AddZone(zone, $"zone-{i + 1}", paint: colors.IndexOf(zone.Color)))],
        });
        _picture.Add("Lines", new SpriteRenderer { Sprite = Art("lines") });
        AddParts();
        _picture.Add("Puffs", _puffs);
        _picture.Add(_labels);
        _stars.Speed = (1, 3);
        _picture.Add("Stars", _stars);
    }

    /// <summary>The templates of all pictures. The drawings of each come and go with it.</summary>
    public static IEnumerable<GameTemplate> All => PictureCollections.Pictures.Select(static name =>
        new GameTemplate(KeyOf(name), () => new PictureTemplate(name)._picture) { ArtFolders = [FolderOf(name)] });

    public static string KeyOf(string picture) => $"ColoringPicture-{picture}";

    public static string FolderOf(string picture) => $"{ColoringByTaskGame.Pack}/pictures/{picture}";

    /// <summary>
    /// For the picture "cow" the layer "lines" is looked up as "cow-lines" within the game's pack.
    /// </summary>
    private Sprite Art(string layer) => Content.Art($"{ColoringByTaskGame.Pack}/{_name}-{layer}");

    private ColoringZone AddZone(PictureZone data, string drawing, int paint)
    {
        // The label's place is stored in pixels and becomes world units here. Its width and height
        // stay as they are, because they size a rectangle on the labels canvas.
        var place = new Vector2(data.LabelX, data.LabelY) / Screen.PixelsPerUnit;
        var renderer = new SpriteRenderer { Sprite = Art(drawing) };
        var reactions = new TaskActionVisualizer();
        // The object is named after its drawing, such as "zone-3", and AddLimbs depends on that
        // name to find the parts that belong to it.
        var touched = _picture.Add(drawing, renderer, new PolygonCollider { IsTrigger = true }, new TaskActionInvoker(), reactions);
        // The text lives on the shared canvas and not below its zone. The zone gets the label by
        // reference, and a child named "Place" marks the spot.
        var label = _labels.Add("Value", LayoutRect.At(Alignment.Center, size: (data.Width, data.Height)),
            new Label { Color = ZoneValues.Ink, TakesPointers = false });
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
        var touches = touched.Add(new ZoneTouches { _zone = zone, _stars = _stars, _puffs = _puffs });
        // A tap goes in through touches.Touch, and the verdict comes back through these two
        // events: a right answer paints the zone, a wrong one refuses.
        reactions._correctAction.Add(touches.Paint);
        reactions._wrongAction.Add(touches.Refuse);
        // Two fingers that land together are one answer.
        touched.OnTap(touches.Touch, touched.Add(new ByTimeRestriction { _delay = 0.1f }));
        return zone;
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
        AddLimbs(parts);
        _picture.Add(new LivingPicture { _comeAlive = PictureAnimations.AddTo(parts, _name), _call = Content.Sound($"end-{_name}") });
    }

    /// <summary>What moves above a zone but belongs to it, such as an arm, is painted and touched along with it.</summary>
    private void AddLimbs(SceneObject parts)
    {
        // The parts are grouped by name, so that "zone-3" finds every part called "like-zone-3". A
        // lookup gives an empty sequence for a missing name, so a zone without such parts needs no
        // check.
        var skins = parts.GetAllBelow<SpriteRenderer>(Search.All).ToLookup(static skin => skin.SceneObject.Name);
        foreach (var zone in _picture.Get<ColoringZonesContainer>()!.ColoringZones)
            foreach (var skin in skins[$"like-{zone.ZoneTransform.SceneObject.Name}"])
            {
                // The list already holds the zone's own renderer, so whatever colors the zone's
                // renderers reaches this part as well.
                zone.SpriteRenderers.Add(skin);
                skin.SceneObject.Add(new PolygonCollider { IsTrigger = true });
                skin.SceneObject.Add(new ZoneOverlay { _zone = zone.ZoneTransform.Get<ZoneTouches>()! });
                // The press is passed to the zone's own PointerDown, so touching an arm runs
                // through the same handling as touching its zone. That component must already be
                // there, which is why the zones are made first.
                skin.SceneObject.Add(new PointerDownProxy())._pointerDown.Add(zone.ZoneTransform.Get<PointerDown>()!.PointingDown);
            }
    }
}
