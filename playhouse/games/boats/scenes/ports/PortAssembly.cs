/*
 * Assembles one port as a tree of scene objects below a single root, with the boathouse at x 0.
 * Make places the town and the quay from the port's drawings, then AddBoathouse adds the door, the
 * room and a wall, and AddFinish prepares the arrival. The quay has to exist before AddFinish,
 * which hangs the hero's place below it. Town, quay wall, berth and finish line are all placed
 * from the quay's constants, so they move along when it is moved.
 */
namespace Playhouse.Games.Boats;

/// <summary>Builds a port: the boathouse from which a boat sails out, and to its left the quay at which a boat arrives.</summary>
internal static class PortAssembly
{
    public const float WaterLine = -1.5f;

    /// <summary>
    /// The x of the quay's middle. With a half width of 6 it reaches from -16.5 to -4.5, where the
    /// boathouse's wall begins. That wall has a fixed x of its own and does not follow a change
    /// here.
    /// </summary>
    private const float Quay = -10.5f;
    private const float QuayHalf = 6;
    private const float QuayHeight = 0.45f;

    /// <summary>From the quay's end to the middle of the boat that lies at it.</summary>
    private const float Berth = 2.7f;

    /// <summary>
    /// The finish line reaches this far out from the quay's end, from -30.5 to -16.5, so the berth
    /// at -19.2 lies within it.
    /// </summary>
    private const float LineBefore = 14;
    private const float DoorSeconds = 0.8f;
    private const float DoorHeight = 6;

    /// <summary>From the floor of the sea to the end of the sky.</summary>
    private const float Floor = -9;
    private const float Ceiling = 14;

    /// <summary>
    /// Opening and closing mirror each other between 0 and DoorHeight, so one can follow the other
    /// without a jump. No state has a transition: whoever holds the animator must choose the state
    /// by its name.
    /// </summary>
    private static readonly AnimatorMachine _door = new()
    {
        States =
        [
            new("Garage_Closed", new Clip("closed", 1, Clip.Move("door", (0, 0, 0)))),
            new("Garage_Open", new Clip("open", DoorSeconds, Clip.Move("door", (0, 0, 0), (DoorSeconds, 0, DoorHeight)))),
            new("Garage_Close", new Clip("close", DoorSeconds, Clip.Move("door", (0, 0, DoorHeight), (DoorSeconds, 0, 0)))),
        ],
    };

    public static SceneObject Make(Port port)
    {
        var root = new SceneObject(port.Name);
        var town = root.Add(Content.Figure($"boats/town-{port.Drawings}"), at: (Quay - 1.5f, WaterLine - 0.4f));
        town.Add(new SortingGroup { Order = SeaOrders.Town });
        var quay = root.Add(Content.Figure($"boats/quay-{port.Drawings}"), at: (Quay, WaterLine + QuayHeight));
        quay.Add(new SortingGroup { Order = SeaOrders.Quay });
        AddBoathouse(root, port);
        AddFinish(root, quay);
        return root;
    }

    private static void AddBoathouse(SceneObject root, Port port)
    {
        var house = root.Add("Boathouse");
        var figure = house.Add(Content.Figure($"boats/house-{port.Drawings}"), at: (0, WaterLine));
        foreach (var renderer in figure.GetAllBelow<Renderer>(Search.All))
            renderer.Order = SeaOrders.BoathouseDoor;
        // Has to come after the loop above, which gives the whole house the door's order. The
        // other way round, the room would end up in the door's layer too.
        foreach (var renderer in figure.Get<Figure>()!.Part("inside").GetAllBelow<Renderer>(Search.All))
            renderer.Order = SeaOrders.BoathouseRoom;
        var wall = house.Add("Wall", at: (-4, (Floor + Ceiling) / 2), new BoxCollider { Size = (1, Ceiling - Floor) });
        house.Add(new BoatsGarrage
        {
            _garageDoor = figure.Add(new Animator(_door)),
            _boatRunPosition = house.Add("Place before the port", at: (7, 0)).Transform,
            _wall = wall,
        });
    }

    private static void AddFinish(SceneObject root, SceneObject quay)
    {
        // The quay's left end, at -10.5 - 6 = -16.5. The wall starts here and goes inward, while
        // the trigger ends here and goes outward, so the two touch but do not overlap.
        var edge = Quay - QuayHalf;
        root.Add("Quay wall", at: (edge + 0.5f, (Floor + Ceiling) / 2), new BoxCollider { Size = (1, Ceiling - Floor) });
        root.Add("Fireworks", new BoastFinishFireworks());
        root.Add("Finish line", at: (edge - LineBefore / 2, (Floor + Ceiling) / 2),
            new BoxCollider { Size = (LineBefore, Ceiling - Floor), IsTrigger = true },
            new Finish
            {
                _boatPosition = root.Add("Berth", at: (edge - Berth, 0)).Transform,
                _heroPosition = quay.Add("Hero's place", at: (0, 2)).Transform,
                _cameraPosition = root.Add("Camera's way", at: (Quay, 0)).Transform,
                _boatMoveCurve = Curve.Through((0, 0), (0.5f, 0.75f), (1, 1)),
                _chest = root.Add("Chest").Add(new StickerChest()),
            });
    }
}
