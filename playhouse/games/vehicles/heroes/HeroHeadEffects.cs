using static Stage.Clip;

namespace Playhouse.Games.Vehicles;

/// <summary>Notes, stars, cream and full cheeks about a hero's head, each hidden until a movement shows it.</summary>
public static class HeroHeadEffects
{
    private const int Stars = 3;

    public static void AddTo(SceneObject head)
    {
        for (var i = 0; i < Stars; i++)
            Add(head, $"star-{i}", "garage/hero-star", at: (0, 3.1f));
        Add(head, "note-0", "garage/hero-note", at: (-2.4f, 1.9f));
        Add(head, "note-1", "garage/hero-note", at: (-3.3f, 0.9f));
        Add(head, "cheeks", "garage/hero-cheeks", at: (0.08f, 0.28f));
        Add(head, "cream", "garage/hero-cream", at: (0.05f, 1.1f));
    }

    /// <param name="drawing">With the name of its pack.</param>
    public static void Add(SceneObject head, string name, string drawing, Vector3 at) =>
        head.Add(name, at, new SpriteRenderer { Sprite = Content.Art(drawing) }).Active = false;

    /// <summary>Stars go round his head, so many times.</summary>
    public static IEnumerable<ClipItem> Dizzy(float seconds, int rounds)
    {
        for (var i = 0; i < Stars; i++)
        {
            var (star, start) = ($"star-{i}", MathF.Tau * i / Stars);
            yield return Switch(star, (0, true));
            yield return Move(star, Round(seconds, rounds, start, (x, y) => (0.26f * x, 0.06f * y)));
            yield return Scale(star, Round(seconds, rounds, start, (_, y) => Vector2.One * (0.85f - 0.25f * y)));
        }
    }

    /// <summary>Notes that fly up at these times, when he is heard to whistle them.</summary>
    public static IEnumerable<ClipItem> Tune(params float[] times)
    {
        for (var i = 0; i < times.Length; i++)
        {
            var (note, at) = ($"note-{i}", times[i]);
            yield return Switch(note, (at, true), (at + 1.5f, false));
            yield return Move(note, (at, 0.08f, -0.05f), (at + 1.5f, -0.03f, 0.2f));
            yield return Turn(note, (at, 14), (at + 0.5f, -10), (at + 1, 12), (at + 1.5f, -6));
            yield return Scale(note, (at, 0.4f), (at + 0.2f, 1), (at + 1.2f, 0.9f), (at + 1.5f, 0));
        }
    }

    /// <param name="shape">What to make of each point of a circle with the radius 1.</param>
    private static Key[] Round(float seconds, int rounds, float start, Func<float, float, Vector2> shape)
    {
        const int Steps = 8;
        var keys = new Key[Steps * rounds + 1];
        for (var i = 0; i < keys.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(start + MathF.Tau * i / Steps);
            var (x, y) = shape(cos, sin);
            keys[i] = (seconds * i / (keys.Length - 1), x, y);
        }
        return keys;
    }
}
