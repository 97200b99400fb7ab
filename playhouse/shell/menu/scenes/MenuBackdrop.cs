namespace Playhouse.Shell;

/// <summary>What lies behind the islands: sky, sun and clouds, and a small round world that turns along with their wheel.</summary>
internal static class MenuBackdrop
{
    private const int Order = -100;

    /// <summary>The picture's corners lie a little less than this to either side of the hub.</summary>
    private const float DegreesInView = 32;

    private const float SkyRadius = 19.5f;
    private const int CloudCount = 35;

    /// <summary>The hub of the small world: lower than that of the islands, so that the horizon reaches from corner to corner.</summary>
    private static readonly Vector3 _hub = (0, -22);

    private static readonly (float Height, string Color)[] _sky =
        [(0, "#fff5de"), (0.64f, "#fff5de"), (2.02f, "#dcf2f9"), (3.86f, "#b7e5fa"), (6.44f, "#8fd3f6"), (9.2f, "#6fc3f2")];

    private static readonly Ring _mountains = new("mountains", Radius: 19.1f, Segments: 5, Smoother: 0.14f);
    private static readonly Ring _hills = new("hills", Radius: 17.5f, Segments: 4, Smoother: 0.3f);
    private static readonly Ring _meadow = new("meadow", Radius: 16.9f, Segments: 6, Smoother: 0.5f);

    /// <summary>Where the mill's axle is in a segment of the hills.</summary>
    private static readonly (float Angle, float Radius) _mill = (-12, 20.06f);

    /// <summary>The clouds around the sky, repeated until it is full. The lead is in degrees from an even spacing.</summary>
    private static readonly (string Art, float Radius, float Scale, float Lead)[] _clouds =
    [
        ("big", 25.6f, 0.9f, 0),
        ("small", 23.3f, 0.75f, -1),
        ("long", 25.2f, 0.8f, 1),
        ("big", 23.4f, 0.62f, 0),
        ("small", 26.1f, 0.85f, -1.5f),
        ("long", 23.1f, 0.6f, -2),
        ("small", 24.4f, 0.6f, -1),
    ];

    private static readonly Clip _grinding = new("grinding", 14,
        Clip.Turn("sails", Key.Linear(0, 0), Key.Linear(14, -360)))
    { Loops = true };

    /// <param name="wheel">What carries the islands.</param>
    /// <param name="wheelMoved">Raised whenever it has turned.</param>
    public static SceneObject Make(Transform wheel, SceneEvent wheelMoved)
    {
        var backdrop = new SceneObject("Backdrop", new SortingGroup { Order = Order });
        backdrop.Add("Sky", at: _hub, RingSegment.Of(_sky, SkyRadius, 2 * DegreesInView));
        backdrop.Add("Sun", at: (-5.1f, 2.9f), new SpriteRenderer { Sprite = Art("sun") });
        backdrop.Add(Clouds(), at: _hub);

        foreach (var ring in (Ring[])[_mountains, _hills, _meadow])
        {
            var follower = Follower(ring, wheel);
            backdrop.Add(follower.SceneObject, at: _hub);
            wheelMoved.Add(follower.OnUpdateContentPosition);
        }
        return backdrop;
    }

    private static SceneObject Clouds()
    {
        var clouds = new SceneObject("Clouds");
        for (var i = 0; i < CloudCount; i++)
        {
            var (art, radius, scale, lead) = _clouds[i % _clouds.Length];
            Spoke(clouds, "Spoke", 360f * i / CloudCount + lead)
                .Add("Cloud", at: (0, radius), new SpriteRenderer { Sprite = Art($"cloud-{art}") })
                .Transform.Scale = Vector3.One * scale;
        }
        clouds.Add(new CloudMoveMainMenu { clouds = [.. clouds.Transform.Children] });
        return clouds;
    }

    private static FollowMainMenuScrollContent Follower(Ring ring, Transform wheel)
    {
        var land = new SceneObject(ring.Art);
        var degrees = 360f / ring.Segments;
        for (var i = 0; i < ring.Segments; i++)
        {
            var segment = Spoke(land, "Segment", i * degrees);
            segment.Add(RingSegment.Of(Art(ring.Art), ring.Radius, degrees));
            if (ring == _hills)
                Spoke(segment, "Mill", _mill.Angle)
                    .Add(Content.Figure("menu/backdrop-sails"), at: (0, _mill.Radius))
                    .Add(new ClipPlayer { First = _grinding });
        }

        return land.Add(new FollowMainMenuScrollContent
        {
            _followContent = wheel,
            _currentContent = land.Transform,
            _followObjects = [.. land.Transform.Children],
            _tresholdAngle = degrees / 2 + DegreesInView,
            smoother = ring.Smoother,
        });
    }

    private static SceneObject Spoke(SceneObject hub, string name, float angle)
    {
        var spoke = hub.Add(name);
        spoke.Transform.Angle = angle;
        return spoke;
    }

    private static Sprite Art(string name) => Content.Art($"menu/backdrop-{name}");

    /// <param name="Radius">The radius of its drawing's lower edge, which the next ring covers.</param>
    private sealed record Ring(string Art, float Radius, int Segments, float Smoother);
}
