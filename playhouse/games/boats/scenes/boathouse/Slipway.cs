using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The boat's cradle on its rail, and the boathouse that goes by as the winch lets the cradle roll on.</summary>
internal sealed class Slipway
{
    /// <summary>Seconds from one department to the next.</summary>
    private const float StepSeconds = 1.2f;

    /// <summary>The x of the cradle. There, masts and hats rise beside the tools.</summary>
    public const float Middle = -2.5f;

    private const float CradleScale = 0.8f;
    private const float CradleHeight = 1.53f * CradleScale;

    /// <summary>The keel hangs a little lower than the cradle's arms.</summary>
    private const float KeelHeight = GarageRoom.Line + CradleHeight - 0.36f;

    private const float WheelRadius = 0.42f * CradleScale;
    private const float DrumRadius = 0.95f;

    /// <summary>Cradle and winch are drawn the other way round, and so are the turns of their parts.</summary>
    private static readonly Vector3 _mirrored = (-1, 1, 1);

    public Slipway(SceneObject root)
    {
        var room = new GarageRoom(root, ["boats/boathouse-wall-a", "boats/boathouse-wall-b"], "boats/dock-floor");
        var rope = new TowRope();
        room.Back.Add("Rope", new LineRenderer { Width = 0.08f, Color = Color.Parse("#8a5a33") }, rope);
        var winch = AddMirrored(room.Floor, "winch", at: (-8.1f, GarageRoom.Line));
        winch.SceneObject.Add(new TouchReaction { _reaction = () => Wind(winch), _sound = Content.Sound("boats/anchor-up") });
        var cradle = AddMirrored(room.Back, "slip", at: (Middle, GarageRoom.Line + CradleHeight));
        cradle.Transform.Scale *= CradleScale;
        (rope._from, rope._to) = (winch.Part("rope").Transform, cradle.SceneObject.Add("Ring", at: (5.2f, -0.83f)).Transform);

        // The wheels roll, and the drum gives rope.
        var rolling = GarageRoom.WheelSpeed(WheelRadius, StepSeconds);
        var winding = -GarageRoom.WheelSpeed(DrumRadius, StepSeconds);
        Conveyor = room.MakeConveyor(StepSeconds, "garage/belt",
            new(cradle.Part("wheel-left"), rolling), new(cradle.Part("wheel-right"), rolling),
            new(winch.Part("drum"), winding), new(winch.Part("crank"), winding));
    }

    public GarageAnimations Conveyor { get; }

    /// <summary>Where a boat is, when its hull stands in the middle of the cradle.</summary>
    /// <param name="scale">The scale of the hull's drawing in the boathouse.</param>
    public static Vector2 PlaceFor(SpriteRenderer body, float scale)
    {
        var (middle, shape) = (body.Transform.LocalPosition, body.Sprite!.Shape);
        return (Middle - (middle.X + shape.Center.X) * scale, KeelHeight - (middle.Y + shape.Y) * scale);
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
