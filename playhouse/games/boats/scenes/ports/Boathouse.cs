/*
 * Builds the house from the port's drawing and gives it a door that opens, closes and answers
 * knocks. Make sets the drawing orders, masks the door, adds the touch reaction and hands the
 * door's animator to BoatsGarrage. A port has either a rolling door or a curtain; both use the
 * same three states and differ only in how the part called door moves.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The house in which a boat waits behind its door.</summary>
internal static class Boathouse
{
    private const float Scale = 0.8f;
    private const float DoorSeconds = 0.8f;

    // In the drawing's units, from its origin on the water line.
    private const float DoorTop = 6;
    /// <summary>
    /// The opening is 7.6 high, from -1.6 to 6. Rising by 6.6 brings the door's lower edge to 5, so
    /// one unit of it still hangs below the top.
    /// </summary>
    private const float DoorRises = 6.6f;
    private const float DoorHalf = 3.6f;
    private const float DoorBottom = -1.6f;

    /// <summary>What is left of a curtain's height.</summary>
    private const float Gathered = 0.14f;

    /// <summary>
    /// Shares become heights: opening goes from 0 to 1, thus from 0 to 6.6, and closing runs the
    /// same way back.
    /// </summary>
    private static readonly AnimatorMachine _rollingDoor = Door(static (from, to) =>
        Clip.Lift("door", (0, DoorRises * from), (DoorSeconds, DoorRises * to)));

    /// <summary>
    /// A curtain is squeezed instead of lifted: share 0 is its full height and share 1 leaves 0.14
    /// of it, while its width stays 1.
    /// </summary>
    private static readonly AnimatorMachine _curtain = Door(static (from, to) =>
        Clip.Scale("door", (0, 1, Calc.Lerp(1, Gathered, from)), (DoorSeconds, 1, Calc.Lerp(1, Gathered, to))));

    public static SceneObject Make(Port port)
    {
        var house = new SceneObject("Boathouse");
        var drawing = house.Add(Content.Figure($"boats/house-{port.Drawings}", Scale), at: (0, SeaScene.WaterLine));
        var figure = drawing.Get<Figure>()!;
        // The boat is between its parts, so they are no group.
        SetOrder(drawing, SeaSortingOrders.BoathouseDoor);
        // Must follow the call for the whole drawing, which also reaches this part and would
        // overwrite its order.
        SetOrder(figure.Part("inside"), SeaSortingOrders.BoathouseRoom);
        HideAboveOpening(drawing, figure.Part("door"));
        AnswerKnocks(drawing);

        house.Add(new BoatsGarrage
        {
            _garageDoor = drawing.Add(new Animator(port.HasCurtain ? _curtain : _rollingDoor)),
            _boatRunPosition = house.Add("Place before the port", at: (13, 0)).Transform,
            _wall = house.Add("Wall", at: (-4, 0), PortBuilder.Wall(1)),
            _doorOpens = Content.Sound("boats/boathouse-door"),
            _doorCloses = Content.Sound("boats/boathouse-door-close"),
            _view = (0, 0.8f),
        });
        return house;
    }

    /// <summary>A door that has rolled up would stand above the roof.</summary>
    private static void HideAboveOpening(SceneObject house, SceneObject door)
    {
        // The door is seen only inside the mask made below, which ends 0.1 above the opening. What
        // rises past that is cut off.
        door.SetMaskingBelow(Masking.Inside);
        house.Add("Opening", new PolygonRenderer
        {
            Points = [(-DoorHalf, DoorBottom), (DoorHalf, DoorBottom), (DoorHalf, DoorTop + 0.1f), (-DoorHalf, DoorTop + 0.1f)],
            Masking = Masking.Mask,
            Order = SeaSortingOrders.BoathouseDoor,
        });
    }

    /// <summary>
    /// Everything here is added to the drawing, which is scaled by 0.8, so the collider can use the
    /// drawing's units: 7.2 wide, 7.6 high, with its middle at 2.2.
    /// </summary>
    private static void AnswerKnocks(SceneObject house)
    {
        house.Add(new SoundSource { Reach = PortBuilder.Reach });
        var knock = house.Add(new SoundWithSource { clip = Content.Sound("knock") });
        // The points are whole scales and not factors on the present one, hence the multiplication
        // by Scale: 1.03 becomes 0.824. Without it the house would jump to nearly its full drawn
        // size at each knock.
        var squeeze = house.Add(new FeedbackAnimation
        {
            _scalePoints = [(Scale * 1.03f, Scale * 0.95f, 1), (Scale * 0.985f, Scale * 1.02f, 1)],
            _endWithStartScale = true,
        });
        house.Add(new BoxCollider
        {
            Size = (DoorHalf * 2, DoorTop - DoorBottom),
            Offset = (0, (DoorTop + DoorBottom) / 2),
            IsTrigger = true,
        });
        house.Add(new CornerTouchFilter());
        house.Add(new TouchReaction
        {
            _reaction = () =>
            {
                knock.PlaySound();
                squeeze.PlayFeedback();
            },
        });
    }

    /// <summary>
    /// Reaches every renderer below the part, so a part that needs an order of its own has to be
    /// set afterwards.
    /// </summary>
    private static void SetOrder(SceneObject part, int order)
    {
        foreach (var renderer in part.GetAllBelow<Renderer>(Search.All))
            renderer.Order = order;
    }

    /// <param name="way">From one share of its height to another: 0 is closed.</param>
    private static AnimatorMachine Door(Func<float, float, ClipItem> way) => new()
    {
        States =
        [
            new("Garage_Closed", Movements.Still),
            new("Garage_Open", new Clip("open", DoorSeconds, way(0, 1)) { StaysAtEnd = true }),
            new("Garage_Close", new Clip("close", DoorSeconds, way(1, 0))),
        ],
    };
}
