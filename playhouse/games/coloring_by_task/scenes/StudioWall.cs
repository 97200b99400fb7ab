/*
 * Puts the studio's backdrop into the scene and gives three of its parts a clip for a touch and
 * another for idling. AddTo is the entry; the clips are keyframes of time and value, addressed to
 * drawn parts by name. The clips of brushes and snail are built once, while Rustle computes the
 * plant's two from an angle and a length.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds the wall and the shelf behind a picture. The plant, the brushes and a sleepy snail on it answer a touch.</summary>
internal static class StudioWall
{
    /// <summary>
    /// Rustle addresses leaf-1 to leaf-10, so the names in the drawing have to match this count.
    /// </summary>
    private const int Leaves = 10;

    /// <summary>
    /// The brushes swing out of step, and yellow comes to rest last, at 1.1 seconds, which sets the
    /// clip's length.
    /// </summary>
    private static readonly Clip _rattle = new("rattle", 1.1f,
        Turn("brush-red", (0, 0), (0.1f, -9), (0.3f, 3), (0.5f, -6), (0.7f, 2), (0.9f, 0)),
        Turn("brush-yellow", (0, 0), (0.12f, -9), (0.34f, 8), (0.56f, -5), (0.8f, 3), (1.1f, 0)),
        Turn("brush-blue", (0, 0), (0.08f, 8), (0.26f, -3), (0.46f, 6), (0.7f, -1), (0.9f, 0)));

    private static readonly Clip _lean = new("lean", 1.6f, Turn("brush-yellow", (0, 0), (0.4f, 6), (0.9f, -3), (1.6f, 0)));

    /// <summary>Wakes, looks about and falls asleep again.</summary>
    private static readonly Clip _wake = new("wake", 4,
        Show("left-eye", (0, "open"), (1.55f, "closed"), (1.68f, "open"), (3.4f, null)),
        Show("right-eye", (0, "open"), (1.55f, "closed"), (1.68f, "open"), (3.1f, null)),
        Look("left-eye.open"),
        Look("right-eye.open"),
        Show("mouth", (0, "open"), (0.6f, null)),
        Turn("feeler-left", (0, 0), (0.15f, -30), (0.35f, 12), (0.6f, -6), (0.8f, 6), (1.5f, 6), (1.8f, -14), (2.7f, -14), (3.4f, 0)),
        Turn("feeler-right", (0, 0), (0.15f, -24), (0.35f, 14), (0.6f, -6), (0.8f, 8), (1.5f, 8), (1.8f, -16), (2.7f, -16), (3.4f, 0)),
        Stretch("shell", (0, 1), (0.12f, 0.9f), (0.28f, 1.08f), (0.44f, 0.97f), (0.6f, 1)));

    /// <summary>Sleeps, and opens one eye now and then.</summary>
    private static readonly Clip _doze = new("doze", 3.2f,
        Scale("shell", (0, 1), (0.8f, 1.035f), (1.6f, 1), (2.4f, 1.035f), (3.2f, 1)),
        Turn("feeler-right", (0.9f, 0), (1.2f, -16), (1.9f, -12), (2.3f, 0)),
        Show("right-eye", (1.1f, "open"), (2, null)),
        Move("right-eye.open", (1.3f, 0, 0), (1.5f, 0.03f, 0.02f), (1.8f, 0.03f, 0.02f), (1.95f, 0, 0)));

    public static void AddTo(SceneObject studio)
    {
        var wall = studio.AddBackdrop("studio-wall");
        wall.Part("plant").WithTouchReaction(Rustle(5, seconds: 1.8f), "rustle", idle: Rustle(1.5f, seconds: 3));
        wall.Part("brushes").WithTouchReaction(_rattle, "pot", idle: _lean);
        wall.Part("snail").WithTouchReaction(_wake, "bubble", idle: _doze);
    }

    /// <summary>Makes the leaves rustle one after the other.</summary>
    private static Clip Rustle(float angle, float seconds) => new("rustle", seconds, [.. Enumerable.Range(1, Leaves).Select(leaf =>
    {
        // Each leaf starts 2% of the length after the one before. Of 1.8 seconds, leaf 10 starts
        // at 0.36 and makes its last swing at 0.36 + 4 * 0.288 = 1.512, before the closing key.
        // From 18 leaves on, that swing would no longer come before the end.
        var (start, step) = (seconds * 0.02f * leaf, seconds * 0.16f);
        return Turn($"leaf-{leaf}",
            (start, 0), (start + step, angle), (start + step * 2, -angle * 0.8f),
            (start + step * 3, angle * 0.4f), (start + step * 4, -angle * 0.15f), (seconds, 0));
    })]);

    /// <summary>
    /// The glance crosses from left to right between 1.5 and 1.8 seconds, while the blink in the
    /// waking clip hides part of the move. It is centered again at 2.8, before the first eye shuts
    /// at 3.1.
    /// </summary>
    private static ClipItem Look(string eye) =>
        Move(eye, (0.7f, 0, 0), (0.85f, -0.04f, 0), (1.5f, -0.04f, 0), (1.8f, 0.04f, 0.025f), (2.6f, 0.04f, 0.025f), (2.8f, 0, 0));
}
