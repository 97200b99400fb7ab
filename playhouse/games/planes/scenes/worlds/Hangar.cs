using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The hangar of a world, which has room for a plane between its back and its gate.</summary>
internal static class Hangar
{
    /// <summary>An empty part, in which a plane stands behind the gate, its wheels on the floor.</summary>
    public const string Inside = "inside";

    /// <summary>The part that slides up, and is seen only within the opening.</summary>
    public const string Gate = "gate";

    /// <summary>How far the gate slides, in units of the drawing.</summary>
    public const float GateHeight = 6.6f;

    private const float FlightScale = 0.5f;

    /// <summary>A depth at which it hides the road that it stands on.</summary>
    private const float BeforeRoad = -0.01f;

    /// <summary>The sorting order of the gate, over a plane that stands inside.</summary>
    private const int GateOrder = 201;

    /// <summary>The movements of those who live on the roofs, and of what the wind moves there.</summary>
    public static Clip Life { get; } = new("life", 12,
        Turn("vane", ToAndFro(12, 3, -14, 14)),
        Turn("windsock", ToAndFro(12, 5, -6, 6)),
        Turn("dish", ToAndFro(12, 2, -12, 12)),
        Turn("wheel", Key.Linear(0, 0), (12, -360)),
        Turn("bobble", ToAndFro(12, 4, -5, 5)),
        Turn("star", ToAndFro(12, 4, -5, 5)),
        Stretch("hen", ToAndFro(12, 6, 1, 1.06f)),
        Move("smoke", ToAndFro(12, 4, (0, 0), (0.1f, 0.14f))),
        Fade("glow", ToAndFro(12, 6, 1, 0.5f)),
        Fade("sign", ToAndFro(12, 6, 1, 0.7f)),
        Scale("eyes*", Blinks.At(5)))
    { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        States =
        [
            new("Closed", new Clip("closed", 1)),
            new("GarageDoorOpen", new Clip("garage-door-open", 0.8f,
                Move(Gate, (0, 0, 0), (0.12f, 0, -0.12f), (0.7f, 0, GateHeight + 0.1f), (0.8f, 0, GateHeight))) { StaysAtEnd = true }),
            new("GarageDoorClose", new Clip("garage-door-close", 0.8f,
                Move(Gate, (0, 0, GateHeight), (0.5f, 0, 0), (0.62f, 0, 0.3f), (0.74f, 0, 0), (0.8f, 0, 0))) { StaysAtEnd = true }),
        ],
        Above = [new("Life", new MachineState("life", Life))],
    };

    /// <summary>Makes a closed hangar, with its origin in the middle of its foot.</summary>
    public static SceneObject Make(PlaneWorld world, float scale)
    {
        var hangar = Content.Figure($"planes/hangar-{world.Name}", scale);
        var figure = hangar.Get<Figure>()!;
        var (opening, gate) = (figure.Part("opening"), figure.Part(Gate));
        var place = opening.Transform.Index;
        hangar.Add(Inside).Transform.Index = place;
        // The hole cuts nothing but its own gate.
        var door = hangar.Add("door", new SortingGroup());
        door.Transform.Index = place + 1;
        opening.SetParent(door, Keep.Local);
        gate.SetParent(door, Keep.Local);
        foreach (var hole in opening.GetAllBelow<Renderer>(Search.All))
            hole.Masking = Masking.Mask;
        gate.SetMaskingBelow(Masking.Inside);
        return hangar;
    }

    /// <summary>Where a flight begins and ends, with a gate that opens by itself.</summary>
    public static SceneObject MakeForFlight(PlaneWorld world)
    {
        var hangar = Make(world, FlightScale);
        hangar.Transform.LocalPosition = (0, 0, BeforeRoad);
        var door = hangar.Child("door")!.Get<SortingGroup>()!;
        door.Order = GateOrder;
        hangar.Add(new PlanesGarageNew
        {
            _gate = hangar.Add(new Animator(_machine)),
            _doorSorting = door,
            _opens = Content.Sound("planes/hangar-open"),
            _closes = Content.Sound("planes/hangar-close"),
        });
        return hangar;
    }
}
