using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

// A sunny day, for the sorting games.
internal static partial class MenuWorlds
{
    private static readonly Clip _shine = new("shine", 6,
        Clip.Turn("rays", Key.Linear(0, 0), Key.Linear(6, -60)),
        Clip.Show("lids", (0, "open"), (3.4f, "closed"), (3.6f, "open")))
    { Loops = true };

    private static readonly Clip _buzz = new("buzz", 0.12f, Clip.Turn("wing*", (0, -8), (0.06f, 8), (0.12f, -8))) { Loops = true };

    public static void AddMeadow(SceneObject root)
    {
        AddSky(root, bottom: -3.2f, "#72c6f2", "#a9e0fa", "#eaf9f4");
        AddToys(root, Movements.Squash, "sparkle", new Actor("card-sun", 1.3f, 3.95f, 0.95f, _shine));
        AddRing(root, hub: (0, -30), speed: 1,
            new("mix-cloud-b", -9, 32.3f, 0.8f), new("mix-cloud-a", -3.6f, 34.2f), new("mix-cloud-b", 5.2f, 34.1f), new("mix-cloud-a", 10, 32.9f, 0.85f));

        AddHills(root, "#c2e8c0", (-7.5f, -0.9f, 1.3f), (0.5f, -1.3f, 1.3f), (8, -0.7f, 1.4f));
        AddToys(root, Movements.Squash, "swish", new("card-tree", -8.95f, -2.2f, 0.8f), new("card-tree", 9, -2.1f, 0.9f));
        root.Add(Balloons.Make(seconds: 18, lanes: [9, -9]));
        AddHills(root, "#b2e28a", (-6, -2.2f, 1.8f), (6.5f, -2.1f, 1.8f));
        AddHills(root, "#96d866", (-8.5f, -3.9f, 1.2f), (8.5f, -3.8f, 1.2f), (0, -3.2f, 2.2f));

        AddStill(root, new("card-tuft", -6.3f, -4.9f), new("card-tuft", -1.9f, -4.4f, 0.8f), new("card-tuft", 0.6f, -5),
            new("card-tuft", 4.5f, -4.5f, 0.8f), new("card-tuft", 7.3f, -5.1f));
        AddToys(root, Movements.Squash, "boing", new("mushroom", -4.6f, -4.6f, 0.5f), new("mushroom", 5.9f, -4.65f, 0.42f));
        Swing(root, degrees: 6, AddToys(root, _pushed, "pop-small",
            new("card-daisy", -8.8f, -5.1f), new("card-daisy", -7.7f, -5.25f, 0.75f), new("card-daisy", -2.9f, -5.2f, 0.8f),
            new("card-daisy", 2.7f, -5.15f, 0.85f), new("card-daisy", 8.7f, -5.2f)));
        Bob(root, AddToys(root, Movements.Spin, "slide-whistle-up",
            new("home-butterfly", -1.7f, 3.3f, 0.5f, Movements.Fly), new("home-bee", -0.8f, -4.6f, 0.45f, _buzz)));
    }
}
