namespace Playhouse.Games.Cars;

/// <summary>Strands of bubble gum, thick enough to be seen at full speed.</summary>
internal static class GooStrand
{
    /// <summary>The order of a strand: over the car, also among the parts of the car when one of its ends clings to a wheel.</summary>
    private const int Order = 5;

    /// <summary>Longer, it tears or snaps back: the car is still in the picture, and so is the other end.</summary>
    private const float Longest = 14;

    // Stretching makes it thinner, and its curves make up for that: a slack strand has a third of this width.
    private const float Width = 3;
    private const float GlowWidth = 5;

    /// <summary>A strand that waits for a wheel and snaps back.</summary>
    /// <param name="tip">Its sticky end, from its origin.</param>
    public static SceneObject Free(RoadStyle style, StickToObjects target, Vector3 tip) =>
        Make(style, End(), Tip(target, tip), slowsCar: true);

    /// <summary>
    /// A band that waits for the front wheel and tears in its middle. What is left on the wheel clings to the road a few times.
    /// </summary>
    /// <inheritdoc cref="Free"/>
    public static SceneObject Band(RoadStyle style, Vector3 tip)
    {
        var left = Make(style, End(), Tip(target: null, tip / 2), slowsCar: false);
        var taken = Make(style, End(), Tip(StickToObjects.FrontWheel, tip), slowsCar: true);
        var (a, b) = (left.Get<GooSegment>()!, taken.Get<GooSegment>()!);
        a._isConnected = b._isConnected = true;
        b._unsticksToDestroy = 3;
        return new SceneObject("Band", left, taken, new SceneObject("Joint", new GooConnector
        {
            _SegmentA = a,
            _SegmentB = b,
            _breakDistance = Longest,
            _unstickParticle = Splash(),
        }));
    }

    private static SceneObject Make(RoadStyle style, SceneObject start, SceneObject end, bool slowsCar)
    {
        var line = new LineRenderer { Sprite = Content.Art("goo-strand"), Order = Order };
        var strand = new SceneObject("Strand", start, end, line, new GooSegment
        {
            _startStickTrigger = start.Get<GooStickTrigger>()!,
            _endStickTrigger = end.Get<GooStickTrigger>()!,
            _width = Width,
            _unstickDistance = Longest,
            _normalCurve = new((0, 0.42f), (0.5f, 0.33f), (1, 0.33f)),
            _stretchedCurve = new((0, 1.8f), (0.5f, 0.9f), (1, 1.4f)),
            _stretchedConnectedCurve = new((0, 1.3f), (0.5f, 0.75f), (1, 1.3f)),
            stickSound = Content.Sound("cars/goo-stick"),
            unstickSound = Content.Sound("cars/goo-snap"),
        });
        if (slowsCar)
            strand.Add(new GooSlowdownCar { slowDownMultiplier = 0.6f });
        if (style.GooGlow is { } light)
            strand.Add("Glow", new LineRenderer
            {
                Points = line.Points,
                IsInWorld = true,
                Sprite = Content.Art("goo-glow"),
                Width = GlowWidth,
                Color = light,
                IsAdditive = true,
                Order = Order - 1,
            });
        return strand;
    }

    /// <param name="target">Null sticks to nothing yet.</param>
    private static SceneObject Tip(StickToObjects? target, Vector3 at)
    {
        var tip = End();
        var trigger = tip.Get<GooStickTrigger>()!;
        (trigger._isActive, trigger.targetStickObject) = (target != null, target ?? default);
        tip.Add(RoadScenery.Picture("goo-blob", default, Order + 1));
        tip.Transform.LocalPosition = at;
        return tip;
    }

    private static SceneObject End()
    {
        var area = new CircleCollider { Radius = 0.8f, IsTrigger = true };
        return new SceneObject("End", area, new GooStickTrigger { _collider = area, _unstickParticle = Splash() });
    }

    private static Template Splash()
    {
        var drop = Content.Art("goo-drop");
        return new Template("Goo splash", () => new SceneObject("Goo splash", new GooParticleDestroy(), new ParticleEmitter
        {
            Sprites = [drop],
            Order = Order + 2,
            Shape = new RoundShape { Size = (0.5f, 0.5f) },
            Loops = false,
            Burst = 9,
            Life = (0.3f, 0.5f),
            Speed = (5, 12),
            Size = (1.5f, 4),
            Force = (0, -30),
            SizeOverLife = Curve.Line((0, 1), (1, 0.3f)),
        }));
    }
}
