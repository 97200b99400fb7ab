/*
 * Builds the sunny world behind the cards of the sorting menu, which carries AddMeadow as its
 * AddWorld action. Sky, sun and clouds go in first, then hills and grass, then the things that
 * stand in front. AddToys returns the transforms of what it adds, and these go straight on to
 * Swing and Bob.
 */
namespace Playhouse.Games.AnimalMixing;

// A sunny day, for the sorting games.
internal static partial class MenuWorlds
{
    /// <summary>
    /// Bottom of the sky, top of the grass and height of the hills: one value, so that they always
    /// meet.
    /// </summary>
    private const float Horizon = 0.6f;

    /// <summary>
    /// Each round starts at 0 again, so the rays must look alike every 60 degrees, or they would
    /// jump.
    /// </summary>
    private static readonly Clip _shine = new("shine", 6,
        Clip.Turn("rays", Key.Linear(0, 0), Key.Linear(6, -60)),
        Clip.Show("lids", (0, "open"), (3.4f, "closed"), (3.6f, "open")))
    { Loops = true };

    private static readonly Clip _buzz = new("buzz", 0.12f, Clip.Turn("wing*", (0, -8), (0.06f, 8), (0.12f, -8))) { Loops = true };

    public static void AddMeadow(SceneObject root)
    {
        // Sky and meadow don't overlap: without a graphics card, every pixel that is drawn twice costs time.
        AddSky(root, bottom: Horizon, "#72c6f2", "#a9e0fa", "#eaf9f4");
        AddToys(root, Movements.Squash, "sparkle", new Actor("card-sun", 7.75f, 3.85f, 0.9f, _shine));
        // Counted from the hub, so a cloud at y 33.9 stands at 3.9 in the world.
        AddRing(root, hub: (0, -30), speed: 1,
            new("card-cloud-small", -6.3f, 34.65f), new("card-cloud-big", 3.6f, 33.9f), new("card-cloud-big", 9.4f, 32.45f));
        AddStill(root, new Actor("card-hills", 0, Horizon));
        root.Add("Meadow", SkyGradient.Make(Horizon, -Top, new Gradient(Color.Parse("#b4e38e"), Color.Parse("#86cf58"))));

        AddToys(root, Movements.Squash, "swish", new("card-tree", -8.3f, 0.15f, 0.8f), new("card-tree", 8.45f, 0.2f, 0.62f));
        AddToys(root, Movements.Squash, "boing", new Actor("mushroom", 6.75f, 0.4f, 0.45f));
        AddStill(root, new("card-tuft", -9.1f, -1.5f, 0.7f), new("card-tuft", 9.15f, -0.9f, 0.6f), new("card-tuft", 9.1f, -3.1f, 0.8f));
        Swing(root, degrees: 6, AddToys(root, _pushed, "pop-small",
            new("card-daisy", -6.6f, 0, 0.6f), new("card-daisy", -9.13f, -3.4f, 0.6f), new("card-daisy", -9.12f, -5.2f, 0.7f),
            new("card-daisy", 9.12f, -5.15f, 0.7f)));
        Bob(root, AddToys(root, Movements.Spin, "slide-whistle-up",
            new("card-butterfly", -6.7f, 3.1f, Loop: Movements.Fly), new("card-bee", 6.65f, 1.9f, Loop: _buzz)));
    }
}
