namespace Playhouse.Shell;

/// <summary>The two kinds of railways that lie around the rides, with the trolleys that go on them.</summary>
internal static class FairRails
{
    /// <summary>Below all trolleys, those behind the ride too.</summary>
    private const int TrackOrder = -200;

    private const float Middle = -0.3f;
    private static readonly Vector2 _radius = (5, 0.78f);

    /// <summary>Of the way round; one waits behind the ride while the others stand at its sides.</summary>
    private static readonly float[] _stops = [0.1f, 0.433f, 0.767f];

    private static readonly string[] _drawnFromTheSide = ["duck", "cat"];

    private static readonly PerRun<Material> _paint = new(static () => new Material(Shaders.Sprite));

    public static Template Oval { get; } = new("Oval rails", static () => Make("oval", hill: 0, "duck", "bucket", "cup"));

    public static Template Hilly { get; } = new("Hilly rails", static () => Make("hilly", hill: 0.34f, "mushroom", "cat", "strawberry"));

    /// <summary>Of all rails, for the night to colour.</summary>
    public static Material Paint => _paint.Value;

    private static SceneObject Make(string kind, float hill, params string[] trolleys)
    {
        var ways = trolleys.Select(name => new RoundTrip
        {
            Radius = _radius,
            Middle = Middle,
            Hill = hill,
            FacesChild = !_drawnFromTheSide.Contains(name),
        }).ToArray();
        var rails = new SceneObject("Rails");
        rails.Add("Far", new SpriteRenderer { Sprite = Content.Art($"rails-{kind}-far"), Order = TrackOrder, Material = Paint });
        rails.Add("Near", new SpriteRenderer { Sprite = Content.Art($"rails-{kind}-near"), Order = TrackOrder, Material = Paint });
        var sprites = trolleys.Select((name, i) => AddTrolley(rails, name, ways[i], _stops[i])).ToArray();
        var riding = new Clip("riding", 1, [.. trolleys.SelectMany((name, i) => ways[i].Move(name, _stops[i]))]);
        var animator = new Animator(new AnimatorMachine
        {
            Parameters = [Parameter.Float("Way")],
            States = [new("Riding", riding) { Follows = "Way" }],
        })
        { Enabled = false };
        rails.Add(animator);
        rails.Add(new AttractionRails { _animator = animator, _sprites = sprites, _colorNightTrolley = Color.Parse("#a9aee6") });
        rails.Add(new TrolleyDrive { _secondsPerRound = 11, _halts = trolleys.Length });
        return rails;
    }

    private static SpriteRenderer AddTrolley(SceneObject rails, string name, RoundTrip way, float stop)
    {
        var sprite = new SpriteRenderer { Sprite = Content.Art($"trolley-{name}") };
        var trolley = rails.Add(name, at: way.At(stop), sprite, new SortingGroup(), new DepthByHeight { _middle = Middle });
        trolley.Transform.Scale = (way.ScaleAt(stop).X, way.ScaleAt(stop).Y, 1);
        return sprite;
    }
}
