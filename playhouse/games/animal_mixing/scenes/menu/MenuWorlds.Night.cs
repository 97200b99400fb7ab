/*
 * Builds the night world behind the card of the lullaby menu, which carries AddNight as its
 * AddWorld action. It works from back to front: sky and turning stars, then rows of hills that get
 * darker and lower, with firs and cottages between them, and at last the hanging cloud, the moon
 * and the flock. Star and Fireflies only make things, while AddNight places them.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

// A starry night, for the lullaby. The sky above y 2.5 belongs to the leaping sheep.
internal static partial class MenuWorlds
{
    public static void AddNight(SceneObject root)
    {
        AddSky(root, bottom: -4.4f, "#20245a", "#3f3f8c", "#8f76c0");
        AddRing(root, hub: (0, -3), speed: 3,
            Star("little-star", 0, 7.3f, 0.6f), Star("twinkle", 1.4f, 5.9f, 0.55f), Star("twinkle", 3, 7.6f, 0.7f),
            Star("little-star", -1.7f, 9.1f, 0.45f), Star("twinkle", -1.9f, 6.2f, 0.35f), Star("twinkle", 1, 8.6f, 0.4f),
            Star("little-star", 2.4f, 10.2f, 0.65f), Star("twinkle", -1, 10.8f, 0.6f));

        // The farthest row comes first. Firs and cottages follow before the nearer hills, which
        // can then overlap their feet.
        AddHills(root, "#5c5aa6", (-6.8f, -2.5f, 1.3f), (7.2f, -2.3f, 1.3f), (0, -3.2f, 1.2f));
        AddStill(root, new("card-fir", -8.8f, -3.3f, 0.9f), new("card-fir", -5.2f, -3.1f, 0.7f),
            new("card-fir", 5.4f, -3, 0.65f), new("card-fir", 9, -3.1f));
        AddToys(root, Movements.Squash, "knock", new("card-cottage", -7, -2.95f, 0.75f), new("card-cottage", 7.2f, -2.8f, 0.62f));
        AddHills(root, "#3f4688", (-6.5f, -3.7f, 1.5f), (6.5f, -3.6f, 1.5f));
        AddHills(root, "#343a74", (0, -4.2f, 2));
        root.Add("Fireflies", at: (0, -4.2f), Fireflies());

        // The stars hang on the cloud as its children, placed from its middle: -1.05 is 5.95 in
        // the world. So bobbing the cloud carries them along, while Swing turns each star alone.
        var cloud = root.Add("Cloud", at: (7, 1.2f));
        Swing(root, degrees: 5, AddToys(cloud, _pushed, "star",
            new("card-star-on-string", -1.05f, 0.1f, 0.7f), new("card-star-on-string", 0.05f, -0.1f, 0.9f),
            new("card-star-on-string", 1.1f, 0.2f, 0.65f)));
        AddStill(cloud, new Actor("card-night-cloud", 0, 0.2f));
        Bob(root, [cloud.Transform, .. AddToys(root, _pushed, "magic", new Actor("card-moon", -6.9f, 0.2f))]);
        root.Add(Flock.MakeForMenu());
    }

    /// <param name="hills">The hills, each by its summit.</param>
    private static void AddHills(SceneObject root, string color, params (float X, float Y, float Scale)[] hills) =>
        AddStill(root, [.. hills.Select(hill => new Actor("card-hill", hill.X, hill.Y, hill.Scale) { Tint = Color.Parse(color) })]);

    /// <summary>
    /// Makes a star whose size sets its pace. It must twinkle in step with the one whose place it takes when the ring snaps back.
    /// </summary>
    private static Actor Star(string drawing, float x, float y, float scale)
    {
        // The pace depends on nothing but the scale, so all copies of a star around the ring share
        // it. A scale of 0.6 gives 3.6 seconds, with the star smallest at 1.8.
        var seconds = 6 * scale;
        var twinkle = new Clip("twinkle", seconds, Clip.Scale(Clip.Middle, (0, 1.15f), (seconds / 2, 0.65f), (seconds, 1.15f)))
        { Loops = true };
        return new(drawing, x, y, scale, twinkle) { Tint = Color.Parse("#fff0a8") };
    }

    /// <summary>
    /// At 5 a second and 3 to 5 seconds of life, about 20 are in the air. The prewarming has some
    /// there from the start, and alpha 0 at both ends keeps them from popping in or out.
    /// </summary>
    private static ParticleEmitter Fireflies() => new()
    {
        Sprites = [Content.Art("spark")],
        Shape = new BoxShape { Size = (19, 2) },
        Rate = 5,
        PrewarmTime = 4,
        Life = (3, 5),
        Size = (0.35f, 0.7f),
        Velocity = ((-0.25f, 0.25f), (0, 0.25f)),
        StartColor = Bursts.Gold,
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.4f, 1), (1, 0)] },
    };
}
