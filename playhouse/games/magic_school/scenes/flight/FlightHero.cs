namespace Playhouse.Games.MagicSchool;

/// <summary>The flying raccoon with what it touches, and the stars behind its broom.</summary>
internal static class FlightHero
{
    /// <summary>Above everything that it meets, and below an obstacle that it has hit.</summary>
    public const int Order = 20;

    private static readonly Vector3 _broomEnd = (-1.85f, -1.1f);

    public static SceneObject Make()
    {
        var hero = new SceneObject("Raccoon on its broom",
            new SortingGroup { Order = Order },
            new CircleCollider { Radius = 1.2f, Offset = (0.1f, 0), IsTrigger = true },
            new HeroMovementController())
        { Tag = ConstantsMagicSchool.tagPlayer };
        hero.Add(new CelebrationEntrance { _animator = hero.Add(FlightRaccoon.Make()).Get<Animator>()! });
        hero.Add("Broom's end", at: _broomEnd);
        return hero;
    }

    /// <summary>It hangs on the wind, which carries it off, while its tip stays at the broom.</summary>
    public static SceneObject MakeTrail(SceneObject hero, FlightEvents flight)
    {
        var wind = new SceneObject("Wind");
        var tip = wind.Add("Tip", new Constraint(hero.Child("Broom's end")!.Transform) { Turns = false });
        var trail = wind.Add(new LineRenderer
        {
            Sprite = FlightRoom.Art("flight-trail"),
            RepeatsSprite = true,
            Width = 0.7f,
            Widths = Curve.Through((0, 0.3f), (0.5f, 1), (1, 0.8f)),
            Colors = new Gradient { Alphas = [(0, 0), (0.6f, 0.9f), (1, 1)] },
            Order = Order - 1,
        });
        var space = wind.Add(new TrailRendererSpaceChanger
        {
            objToFollow = tip.Transform,
            _myLine = trail,
            // Less than the way of a frame: in between the trail would shrink.
            distIncrement = 0.06f,
            _limitTrailLength = true,
            _maxPositions = 44,
        });
        wind.Add(new LoopingScenery
        {
            _things = [wind.Transform],
            _defaultSpeed = FlightTrack.Speed,
            _acceleratedSpeed = FlightTrack.GreatestSpeed,
        });
        flight.BarAnimationCompleted.Add(() =>
        {
            space.Reset();
            trail.Enabled = true;
        });
        // The raccoon goes back to where it waits, across the whole picture.
        flight.GameCompleted.Add(() => trail.Enabled = false);
        return wind;
    }
}
