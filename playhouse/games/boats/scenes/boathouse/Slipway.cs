using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The boat's cradle on its rail, and the boathouse that goes by as the winch lets the cradle roll on.</summary>
internal sealed class Slipway
{
    /// <summary>The height of the rail, on which all stands.</summary>
    public const float Rail = -3.5f;

    private const float Width = 19.2f;
    private const int Departments = 2;

    /// <summary>Seconds from one department to the next.</summary>
    private const float StepSeconds = 1.2f;

    private const float CradleHeight = 1.53f;

    /// <summary>The keel hangs a little lower than the cradle's arms.</summary>
    private const float KeelHeight = Rail + CradleHeight - 0.45f;

    /// <summary>In degrees a second: the wheels roll, and the drum gives rope.</summary>
    private const float WheelSpeed = Width / StepSeconds / 0.42f / Calc.ToRadians;
    private const float DrumSpeed = -Width / StepSeconds / 0.95f / Calc.ToRadians;

    /// <summary>Cradle and winch are drawn the other way round, and so are the turns of their parts.</summary>
    private static readonly Vector3 _mirrored = (-1, 1, 1);

    public Slipway(SceneObject root)
    {
        var back = root.Add("Boathouse", new SortingGroup { Order = Orders.Backdrop });
        var walls = back.Add("Walls");
        foreach (var (i, name) in ((string[])["a", "b"]).Index())
            walls.Add("Wall", at: (i * Width, 0), new SpriteRenderer { Sprite = Content.Art($"boats/boathouse-wall-{name}") });

        var floor = Content.Art("boats/dock-floor");
        var quay = back.Add("Quay");
        quay.Add("Floor", at: (Width * (Departments - 1) / 2, Rail - floor.Shape.Height / 2),
            new SpriteRenderer { Sprite = floor, Mode = SpriteMode.Tiled, Size = (Width * Departments, floor.Shape.Height) });
        var rope = new TowRope();
        back.Add("Rope", new Line { Width = 0.08f, Color = Color.Parse("#8a5a33") }, rope);
        var winch = AddMirrored(quay, "winch", at: (-6.9f, Rail));
        winch.SceneObject.Add(new Tickles { _answer = () => Wind(winch), _sound = Content.Sound("boats/anchor-up") });
        var cradle = AddMirrored(back, "slip", at: (0, Rail + CradleHeight));
        (rope._from, rope._to) = (winch.Part("rope").Transform, cradle.SceneObject.Add("Ring", at: (5.2f, -0.83f)).Transform);

        Conveyor = new GarageAnimations
        {
            time = StepSeconds,
            gears = back.Add(new GearRotation
            {
                gears =
                [
                    new(cradle.Part("wheel-left"), WheelSpeed), new(cradle.Part("wheel-right"), WheelSpeed),
                    new(winch.Part("drum"), DrumSpeed), new(winch.Part("crank"), DrumSpeed),
                ],
            }),
            beltSound = Content.Sound("garage/belt"),
            paralaxLayers = [new(walls, ParalaxMethod.XPosition, Width), new(quay, ParalaxMethod.XPosition, Width)],
        };
    }

    public GarageAnimations Conveyor { get; }

    /// <summary>Where a boat is, when its hull stands in the middle of the cradle.</summary>
    /// <param name="scale">Of the hull's drawing, in the boathouse.</param>
    public static Vector2 PlaceFor(SpriteRenderer body, float scale)
    {
        var (middle, shape) = (body.Transform.LocalPosition, body.Sprite!.Shape);
        return (-(middle.X + shape.Center.X) * scale, KeelHeight - (middle.Y + shape.Y) * scale);
    }

    private static Figure AddMirrored(SceneObject parent, string drawing, Vector2 at)
    {
        var figure = parent.Add(Content.Figure($"boats/{drawing}"), at: at);
        figure.Transform.Scale = _mirrored;
        return figure.Get<Figure>()!;
    }

    /// <summary>The crank turns to and fro: the boat is held.</summary>
    private static void Wind(Figure winch)
    {
        var crank = winch.Part("crank").Transform;
        Tweens.Finish(crank);
        crank.PunchTurn(40, 0.8f, swings: 4);
    }
}
