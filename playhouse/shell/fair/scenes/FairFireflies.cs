/*
 * Builds a swarm of animated pictures that NightOnly ties to the night. AddTo makes a nested pair
 * of objects for each entry of the table, and the entry's speed sets the pace of flight, the size
 * and the flicker together.
 */
namespace Playhouse.Shell;

/// <summary>Fireflies above the bushes of the fair, at night.</summary>
internal static class FairFireflies
{
    /// <summary>
    /// In front of the bushes, which FairLand sorts at 20, and behind the owl at 25.
    /// </summary>
    private const int Order = 22;
    private const int Pictures = 6;

    /// <summary>Place and speed of each firefly. The slower one flies, the larger it is.</summary>
    private static readonly (float X, float Y, float Speed)[] _all =
        [(-11.4f, -4.6f, 0.8f), (-6.4f, -3.9f, 1.15f), (-4.9f, -6.3f, 0.9f), (5.2f, -6.1f, 1), (6.7f, -4.2f, 0.75f), (11.2f, -5.6f, 1.1f)];

    /// <summary>The size of a firefly's picture in pixels.</summary>
    private static readonly Vector2 _size = (80, 80);

    /// <summary>
    /// Ends at zero, where it begins, so the loop shows no jump. At speed 0.8 its 16 seconds take
    /// 20.
    /// </summary>
    private static readonly Clip _roams = new("roams", 16, Clip.Move(Clip.Middle,
        (0, 0, 0), (2, 0.9f, 0.5f), (4, 1.5f, -0.1f), (6, 0.7f, -0.5f), (8, -0.3f, 0.3f), (10, -1.1f, 0.8f), (12, -1.5f, 0.1f),
        (14, -0.7f, -0.4f), (16, 0, 0)))
    { Loops = true, StaggersStart = true };

    public static void AddTo(SceneObject root)
    {
        var swarm = root.Add("Fireflies", new SortingGroup { Order = Order }, new NightOnly());
        foreach (var (x, y, speed) in _all)
        {
            // The outer object holds the place, so the clip can move round zero without overriding
            // it.
            var firefly = swarm.Add("Place", at: (x, y)).Add("Firefly",
                new Animator(new AnimatorMachine { States = [new MachineState(_roams.Name, _roams) { Speed = speed }] }));
            // Speed 0.8 gives a size of 1.25, and 1.15 gives about 0.87.
            firefly.Transform.Scale = Vector3.One / speed;
            var picture = new RawImage { TakesPointers = false };
            firefly.Add("Picture", LayoutRect.At(Alignment.Center, default, _size), picture, new ResourceImageAnimator
            {
                image = picture,
                imageName = "firefly-",
                fromIndex = 1,
                toIndex = Pictures,
                animationSpeed = 0.09f / speed,
                playOnEnable = true,
            });
        }
    }
}
