namespace Playhouse.Games.AnimalMixing;

/// <summary>What the movements of both sorting games are written with.</summary>
internal static class CategoryMoves
{
    /// <summary>The state that answers a finger.</summary>
    public const string Touched = "Touch";

    /// <summary>The state in which everything rests.</summary>
    public const string Default = "Default";

    public static MachineState Once(string state, Clip clip, string then = Default, float rounds = 1) =>
        new(state, clip) { Transitions = [new(then) { After = rounds }] };

    /// <summary>From one value to the other and back, so many times.</summary>
    public static Key[] ToAndFro(float seconds, int rounds, Vector2 from, Vector2 to) =>
        [.. Enumerable.Range(0, 2 * rounds + 1).Select(i => i % 2 == 0 ? from : to).Select((value, i) => new Key(seconds * i / (2 * rounds), value.X, value.Y))];

    /// <inheritdoc cref="ToAndFro(float, int, Vector2, Vector2)"/>
    public static Key[] ToAndFro(float seconds, int rounds, float from, float to) => ToAndFro(seconds, rounds, (from, from), (to, to));

    /// <summary>Out to either side in turn, less each time, and back to 0.</summary>
    public static Key[] DyingSwings(float seconds, int count, float widest) =>
    [
        (0, 0),
        .. Enumerable.Range(0, count).Select(i => (Key)(seconds * (i + 0.5f) / (count + 0.5f), widest * (i % 2 == 0 ? 1 : -1) * (count - i) / count)),
        (seconds, 0),
    ];
}
