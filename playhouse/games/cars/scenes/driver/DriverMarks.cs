/*
 * Hangs small hidden drawings on the driver's head and makes the clip lines that show and move
 * them. AddTo must run on the head before a clip with these lines plays, since Dizzy and Tune find
 * the drawings by the names given there.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What is seen about the driver's head in some moods: notes, stars, and a cake that hit him. Hidden until a movement shows it.</summary>
internal static class DriverMarks
{
    /// <summary>
    /// Shared by AddTo and Dizzy, so that each star that is moved also exists.
    /// </summary>
    private const int Stars = 3;

    public static void AddTo(SceneObject head)
    {
        for (var i = 0; i < Stars; i++)
            Add(head, $"star-{i}", "driver-star", at: (0, 3.1f));
        // Two notes, so Tune can be given two times at most.
        Add(head, "note-0", "driver-note", at: (-2.4f, 1.9f));
        Add(head, "note-1", "driver-note", at: (-3.3f, 0.9f));
        Add(head, "cream", "driver-cream", at: (0.05f, 1.1f));
    }

    /// <summary>Round his head, so many times.</summary>
    public static IEnumerable<ClipItem> Dizzy(float seconds, int rounds)
    {
        for (var i = 0; i < Stars; i++)
        {
            // Spreads the stars evenly: they start at 0, 120 and 240 degrees.
            var start = 360f / Stars * i;
            yield return Switch($"star-{i}", (0, true));
            yield return Move($"star-{i}", Circle(seconds, rounds, angle => (0.26f * MathF.Cos(angle + start * Calc.ToRadians), 0.06f * MathF.Sin(angle + start * Calc.ToRadians))));
            // Smallest at the top of the ring, 0.6, and largest at the bottom, 1.1, so that a star
            // seems to pass behind the head and then before it.
            yield return Scale($"star-{i}", Circle(seconds, rounds, angle => new Vector2(1, 1) * (0.85f - 0.25f * MathF.Sin(angle + start * Calc.ToRadians))));
        }
    }

    /// <summary>Two notes, each as he is heard to whistle it.</summary>
    public static IEnumerable<ClipItem> Tune(params float[] times)
    {
        for (var i = 0; i < times.Length; i++)
        {
            // The first time belongs to note-0, the second to note-1; each is seen for 1.5 s.
            var (note, at) = ($"note-{i}", times[i]);
            yield return Switch(note, (at, true), (at + 1.5f, false));
            yield return Move(note, (at, 0.08f, -0.05f), (at + 1.5f, -0.03f, 0.2f));
            yield return Turn(note, (at, 14), (at + 0.5f, -10), (at + 1, 12), (at + 1.5f, -6));
            yield return Scale(note, (at, 0.4f), (at + 0.2f, 1), (at + 1.2f, 0.9f), (at + 1.5f, 0));
        }
    }

    private static Key[] Circle(float seconds, int rounds, Func<float, Vector2> place)
    {
        const int Steps = 8;
        // One key more than there are steps, to close the last round: 2 rounds give 17 keys, which
        // for 2 seconds lie 0.125 s apart. Needs at least one round, as the time is divided by the
        // number of keys less one.
        var keys = new Key[Steps * rounds + 1];
        for (var i = 0; i < keys.Length; i++)
        {
            var (x, y) = place(MathF.Tau * i / Steps);
            keys[i] = (seconds * i / (keys.Length - 1), x, y);
        }
        return keys;
    }

    private static void Add(SceneObject head, string name, string drawing, Vector3 at) =>
        head.Add(name, at, new SpriteRenderer { Sprite = Content.Art($"cars/{drawing}") }).Active = false;
}
