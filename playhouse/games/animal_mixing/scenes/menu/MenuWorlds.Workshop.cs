/*
 * Builds the workshop behind the robot's card in the puzzle menu, which carries AddWorkshop as its
 * AddWorld action. The wall and its chalk stars come first, then the cogs from their table, the
 * floor, and the toys that lie, hang or fly before it. Each cog gets a clip of its own, because
 * its time and direction depend on its teeth.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

// A wall full of cogs, for the robot.
internal static partial class MenuWorlds
{
    /// <summary>Seconds in which a cog moves on by one tooth.</summary>
    private const float ToothTime = 1.1f;

    private const float Floor = -3.7f;

    /// <summary>Places and angles let the teeth mesh; a cog with a negative number of them turns to the right.</summary>
    private static readonly (string Drawing, float X, float Y, float Angle, int Teeth)[] _cogs =
    [
        ("small-sea", -8.5f, 1.75f, 0, 8), ("big-sun", -7.18f, -0.74f, 2, -12), ("small-red", -8.91f, -2.96f, 15, 8),
        ("small-red", 6.7f, 0.9f, 0, -8), ("big-violet", 8.59f, -1.2f, 25, 12), ("small-sea", 6.1f, -2.52f, 10, -8),
    ];

    /// <summary>
    /// Narrowing to its mirror image and back makes a flat drawing seem to spin.
    /// </summary>
    private static readonly Clip _propeller = new("propeller", 0.3f,
        Clip.Scale("propeller", (0, 1, 1), (0.15f, -1, 1), (0.3f, 1, 1)))
    { Loops = true };

    public static void AddWorkshop(SceneObject root)
    {
        AddSky(root, bottom: Floor - 0.1f, "#58bfb4", "#8fdcc6", "#d5f5e0");
        var chalk = Color.White.WithAlpha(0.45f);
        AddRing(root, hub: (0, 0.3f), speed: 10,
            new Actor("little-star", 0, 6, 1.1f) { Tint = chalk }, new Actor("twinkle", 1.8f, 4.9f, 0.9f) { Tint = chalk },
            new Actor("twinkle", 2.8f, 8.6f) { Tint = chalk });
        foreach (var (drawing, x, y, angle, teeth) in _cogs)
        {
            // Time grows with the teeth, so that meshing cogs pass them equally fast: 8 teeth take
            // 8.8 seconds, 12 take 13.2. Linear keys keep the speed even, and a full turn ends
            // where it began, so the loop doesn't show.
            var seconds = ToothTime * Math.Abs(teeth);
            var turning = new Clip("turning", seconds,
                Clip.Turn(Clip.Middle, Key.Linear(0, angle), Key.Linear(seconds, angle + 360 * Math.Sign(teeth))))
            { Loops = true };
            AddToys(root, Movements.Spin, "unlock", new Actor($"card-cog-{drawing}", x, y, Loop: turning));
        }

        // Half of the height of 1.7 above the middle at -4.56 puts the upper edge at -3.71. The
        // sky reaches down to -3.8, so no gap opens between them.
        root.Add("Floor", at: (0, Floor - 0.86f),
            new SpriteRenderer { Sprite = Content.Art("card-planks"), Mode = SpriteMode.Tiled, Size = (19.4f, 1.7f) });
        AddToys(root, Movements.Hop, "hop", new("card-piece-red", -6.3f, -4.6f, 0.8f), new("card-piece-sea", 4.4f, -4.65f, 0.8f));
        Swing(root, degrees: 4, AddToys(root, _pushed, "bell", new("card-lamp", -5.9f, Top + 0.5f), new("card-lamp", 5.9f, Top + 0.5f)));
        Bob(root, AddToys(root, Movements.Spin, "whoosh", new Actor("card-cap", 8.1f, 3.9f, Loop: _propeller)));
        root.Add(Balloons.Make(seconds: 20, lanes: [5.3f, -5.3f]));
    }
}
