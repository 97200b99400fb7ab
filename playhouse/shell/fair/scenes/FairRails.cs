using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>The two kinds of railways that lie around the rides, with the trolleys that go on them.</summary>
internal static class FairRails
{
    /// <summary>The sorting order of the track: below all trolleys, those behind the ride too.</summary>
    private const int TrackOrder = -200;

    private const float Middle = -0.3f;
    private static readonly Vector2 _radius = (5, 0.78f);

    /// <summary>Where the three trolleys rest, as shares of the way round: one behind the ride, the others at its sides.</summary>
    private static readonly float[] _stops = [0.1f, 0.433f, 0.767f];

    /// <summary>The size of a trolley's collider: what a small finger needs at rides that stand at a side.</summary>
    private static readonly Vector2 _fingertip = (2.2f, 2.2f);

    private static readonly Clip _somersault = new("somersault", 1.1f,
        Stretch(Whole, (0, 1), (0.08f, 0.86f), (0.2f, 1), (0.86f, 1), (0.94f, 0.86f), (1.1f, 1)),
        Lift(Clip.Middle, Key.Corner(0.08f, 0), (0.48f, 1.2f), Key.Corner(0.88f, 0)),
        Turn(Clip.Middle, (0.08f, 0), (0.86f, -360), Key.Stepped(1.1f, -360)));

    private static readonly PerRun<Material> _paint = new(static () => new Material(Shaders.Sprite));

    public static Template Oval { get; } = new("Oval rails", static () => Make("oval", hill: 0,
        new("duck", "toy-duck", FacesChild: false), new("bucket", "home-pig-call"), new("cup", "toy-bear")));

    public static Template Hilly { get; } = new("Hilly rails", static () => Make("hilly", hill: 0.34f,
        new("mushroom", "tailor-squeaks"), new("cat", "cat-purr", FacesChild: false), new("strawberry", "chick-peep")));

    /// <summary>The material of all rails, for the night to color.</summary>
    public static Material Paint => _paint.Value;

    private static SceneObject Make(string kind, float hill, params Trolley[] trolleys)
    {
        var ways = trolleys.Select(trolley => new RoundTrip
        {
            Radius = _radius,
            Middle = Middle,
            Hill = hill,
            FacesChild = trolley.FacesChild,
        }).ToArray();
        var rails = new SceneObject("Rails");
        rails.Add("Far", new SpriteRenderer { Sprite = Content.Art($"rails-{kind}-far"), Order = TrackOrder, Material = Paint });
        rails.Add("Near", new SpriteRenderer { Sprite = Content.Art($"rails-{kind}-near"), Order = TrackOrder, Material = Paint });
        var sprites = trolleys.Select((trolley, i) => AddTrolley(rails, trolley, ways[i], _stops[i])).ToArray();
        var riding = new Clip("riding", 1, [.. trolleys.SelectMany((trolley, i) => ways[i].Move(trolley.Name, _stops[i]))]);
        var animator = new Animator(new AnimatorMachine
        {
            Parameters = [Parameter.Float("Way")],
            States = [new("Riding", riding) { TimeParameter = "Way" }],
        })
        { Enabled = false };
        rails.Add(animator);
        rails.Add(new AttractionRails { _animator = animator, _sprites = sprites, _colorNightTrolley = Color.Parse("#ead2c4") });
        rails.Add(new TrolleyDrive { _secondsPerRound = 11, _halts = trolleys.Length });
        return rails;
    }

    private static SpriteRenderer AddTrolley(SceneObject rails, Trolley trolley, RoundTrip way, float stop)
    {
        var place = rails.Add(trolley.Name, at: way.At(stop), new SortingGroup(), new HeightSorting { _middle = Middle });
        place.Transform.Scale = (way.ScaleAt(stop).X, way.ScaleAt(stop).Y, 1);
        var sprite = new SpriteRenderer { Sprite = Content.Art($"trolley-{trolley.Name}") };
        // It keeps its clicks, which would open the ride.
        var touch = new BoxCollider { Size = _fingertip, Offset = (0, _fingertip.Y * 0.4f), IsTrigger = true };
        place.Add("Picture", sprite, touch, new PointerClickProxy())
            .WithTouchReaction(idle: null, (Movements.Bounce, trolley.Sound), (_somersault, trolley.Sound));
        return sprite;
    }

    /// <param name="FacesChild">False for one that is drawn from the side, and looks where it goes.</param>
    private readonly record struct Trolley(string Name, string Sound, bool FacesChild = true);
}
