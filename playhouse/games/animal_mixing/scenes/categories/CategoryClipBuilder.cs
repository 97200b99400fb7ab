namespace Playhouse.Games.AnimalMixing;

/// <summary>Helpers for the clips of both sorting games.</summary>
internal static class CategoryClipBuilder
{
    /// <summary>The state that answers a finger.</summary>
    public const string Touched = "Touch";

    /// <summary>The state in which everything rests.</summary>
    public const string Default = "Default";

    public static MachineState Once(string state, Clip clip, string then = Default, float rounds = 1) =>
        new(state, clip) { Transitions = [new(then) { ExitTime = rounds }] };

    /// <summary>Keys that swing to either side in turn, less each time, and end at 0.</summary>
    public static Key[] DyingSwings(float seconds, int count, float widest) =>
    [
        (0, 0),
        .. Enumerable.Range(0, count)
            .Select(i => (Key)(seconds * (i + 0.5f) / (count + 0.5f), widest * (i % 2 == 0 ? 1 : -1) * (count - i) / count)),
        (seconds, 0),
    ];
}
