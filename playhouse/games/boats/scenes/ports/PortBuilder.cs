namespace Playhouse.Games.Boats;

/// <summary>Builds a port: the boathouse from which a boat sails out, and to its left the quay at which one arrives.</summary>
internal static class PortBuilder
{
    /// <summary>Farther away nothing of a port is seen or touched.</summary>
    public const float Reach = 40;

    /// <summary>Where the port's landmark stands, seen from the boathouse and from the quay.</summary>
    private const float LandmarkByHouse = 8;
    private const float LandmarkByQuay = 2.6f;

    /// <summary>The x of the ground's middle, between the quay and the boathouse.</summary>
    private const float GroundMiddle = -4.6f;
    private const float GroundTop = SeaScene.Floor + 6.2f;

    /// <summary>Whatever of it a town has. Its lights are there at night alone.</summary>
    private static readonly Clip _life = new("life", 12,
        Clip.Move("gull-a", Clip.ToAndFro(12, 2, (0, 0), (0.3f, 0.15f))),
        Clip.Move("gull-b", Clip.ToAndFro(12, 3, (0, 0), (-0.25f, 0.12f))),
        Clip.Turn("gull*", Clip.ToAndFro(12, 5, -4, 5)),
        Clip.Lift("fall", Clip.ToAndFro(12, 16, 0.08f, -0.12f)),
        Clip.Fade("fall", Clip.ToAndFro(12, 12, 1, 0.6f)),
        Clip.Move("smoke", Clip.ToAndFro(12, 3, (0, 0), (0.06f, 0.12f))),
        Clip.Scale("smoke", Clip.ToAndFro(12, 3, 1, 1.12f)),
        Clip.Turn("flag", Clip.ToAndFro(12, 9, -4, 3)),
        Clip.Fade("lights", Clip.ToAndFro(12, 7, 1, 0.75f)))
    { Loops = true, StaggersStart = true };

    public static SceneObject Make(Port port)
    {
        var root = new SceneObject(port.Name);
        Landing.AddFireworks(root);
        AddGround(root);
        var townByDay = AddTown(root, port, LandmarkByHouse);
        // Dark at this time of the day, until somebody knocks.
        townByDay.Child("lights")!.LitBySky();
        var townByNight = AddTown(root, port, Quay.Middle + LandmarkByQuay);
        townByNight.Active = false;
        var house = root.Add(Boathouse.Make(port));
        var quay = root.Add(Quay.Make(port), at: (Quay.Middle, SeaScene.WaterLine + Quay.Height));
        house.Get<BoatsGarrage>()!._onOpen.Add(quay.Get<Welcome>()!.Greet);
        Landing.AddTo(root, quay);
        var lanterns = root.Add(FloatingLanterns.Make());
        lanterns.Active = false;
        root.Add(PortNight.Make(townByDay, quay, onlyByNight: [townByNight, lanterns]));
        root.Add(new ObjectView { disableChildren = true, width = Reach });
        return root;
    }

    /// <summary>A wall as high as a boat can be.</summary>
    public static BoxCollider Wall(float width, bool isTrigger = false) => new()
    {
        Size = (width, SeaScene.Ceiling - SeaScene.Floor),
        Offset = (0, (SeaScene.Floor + SeaScene.Ceiling) / 2),
        IsTrigger = isTrigger,
    };

    /// <summary>The ground on which quay and boathouse stand.</summary>
    private static void AddGround(SceneObject root)
    {
        foreach (var side in (float[])[-1, 1])
            root.Add("Ground", at: (GroundMiddle, GroundTop),
                new SpriteRenderer { Sprite = Content.Art("port-ground"), Order = SeaSortingOrders.Shallows })
                .LitBySky().Transform.Scale = (side, 1, 1);
    }

    private static SceneObject AddTown(SceneObject root, Port port, float landmark)
    {
        var town = root.Add(Content.Figure($"boats/town-{port.Drawings}"), at: (landmark - port.Landmark, SeaScene.WaterLine - 0.4f));
        town.Add(new SortingGroup { Order = SeaSortingOrders.Town });
        town.Get<Figure>()!.Part("lights").Active = false;
        return town.Enliven(_life);
    }
}
