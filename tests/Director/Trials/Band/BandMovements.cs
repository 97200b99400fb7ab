using Stage;
using static Stage.Clip;

namespace Director.Trials.Band;

/// <summary>
/// How each <see cref="Musician"/> moves while its sounds play, in the time of these, and breathes and blinks below it. Clips are called
/// like their sounds.
/// </summary>
internal static class BandMovements
{
    /// <summary>In seconds, of all tunes.</summary>
    private const float Beat = 0.6f;

    /// <summary>A sequence tells of a sound so many seconds before it is heard.</summary>
    private const float Lead = 0.11f;

    public static AnimatorMachine Bells { get; } = Machine(
    [
        Layer([.. Enumerable.Range(1, 5).Select(Chirping)]),
        .. Enumerable.Range(1, 5).Select(bell => Layer([Ringing(bell)])),
    ]);

    /// <summary>The mallet waits beside the gong, to be there as soon as a finger is.</summary>
    public static AnimatorMachine Gong { get; } = Machine(Layer(
        [
            new("band-gong", 4.5f,
                Turn("arm-left", (0, 14), (0.12f, 0), (1.4f, -22)),
                Turn("gong", SwingingOut(7, period: 0.9f, seconds: 4.5f)),
                Turn("raccoon", SwingingOut(2.5f, period: 0.16f, seconds: 1.6f)),
                Show("lids", (0, "closed"), (0.5f, null)),
                Show("mouth", (0, "o"), (1.7f, null))),
        ],
        rest: new("ready", 1, Turn("arm-left", (0, -22)))));

    public static AnimatorMachine Chimes { get; } = Machine(Layer(
    [
        new("band-chimes", 4 * Beat,
            Turn("tube-1", Rocking(4 * Beat, 2, 8, -8)),
            Turn("tube-2", Rocking(4 * Beat, 2, -6, 10)),
            Turn("tube-3", Rocking(4 * Beat, 1, 7, -7)),
            Turn("tube-4", Rocking(4 * Beat, 2, 9, -6)),
            Turn("tube-5", Rocking(4 * Beat, 1, -8, 8)),
            Turn("tube-6", Rocking(4 * Beat, 2, -9, 7)),
            Turn("star", Rocking(4 * Beat, 1, -14, 14)),
            Show("lids", (0, "closed")),
            Show("mouth", (0, "o")))
        { Loops = true },
    ]));

    public static AnimatorMachine Drum { get; } = Machine(Layer(
    [
        Drumming("band-drum-1", left: [0], right: [0]),
        Drumming("band-drum-2", left: [0, 0.45f, 0.6f], right: [0.3f, 0.6f]),
        Drumming("band-drum-3", left: [0, 0.15f, 0.3f, 0.45f, 0.6f], right: [0.075f, 0.225f, 0.375f, 0.6f]),
        Drumming("band-drum-4", left: [0, 0.3f, 0.6f], right: [0.15f, 0.45f, 0.9f]),
    ]));

    public static AnimatorMachine Marimba { get; } = Machine(Layer([.. Enumerable.Range(1, 8).Select(Hammering)]));

    public static AnimatorMachine MusicBox { get; } = Machine(Layer(
    [
        new("band-music-box", 6 * Beat,
            Turn("crank", Key.Linear(0, 0), (6 * Beat, -720)),
            Turn("cog", Key.Linear(0, 0), (6 * Beat, 360)),
            Turn("penguin", Rocking(6 * Beat, 2, -8, 8)),
            Turn("arm-left", Rocking(6 * Beat, 2, -100, -60)),
            Turn("arm-right", Rocking(6 * Beat, 2, 60, 100)),
            Show("mouth", (0, "open")))
        { Loops = true },
    ]));

    public static AnimatorMachine Accordion { get; } = Machine(Layer(
        [Squeezing("band-polka", beats: 2), Squeezing("band-waltz", beats: 3), Squeezing("band-evening", beats: 4)]));

    /// <summary>The owl puts a feather to its beak.</summary>
    public static Clip Hush { get; } = new("hush", 0.9f,
        Lift("face", (0, -0.06f), (0.15f, -0.06f), (0.3f, 0)),
        Turn("wing", (0, 0), (0.2f, 8), (0.6f, 8), (0.9f, 0)),
        Show("lids", (0, "closed"), (0.8f, null)));

    public static AnimatorMachine Parrot(string[] lines) => Machine(Layer([.. lines.Select(Chattering)]));

    private static AnimatorMachine Machine(params MachineLayer[] layers) => new() { States = ["idle"], Above = layers };

    private static MachineLayer Layer(Clip[] playing, Clip? rest = null) =>
        new(playing[0].Name, [new("rest", rest ?? Movements.Still), .. playing.Select(clip => new MachineState(clip.Name, clip))]);

    private static Clip Chirping(int bell) => new($"band-bell-{bell}", 0.7f,
        Lift("bird", (0, 0), (0.14f, 0.16f), (0.28f, 0), (0.38f, 0.06f), (0.48f, 0)),
        Turn("wing-near", (0, 0), (0.1f, -50), (0.22f, 10), (0.34f, -30), (0.5f, 0)),
        Turn("wing-far", (0, 0), (0.1f, -40), (0.22f, 10), (0.34f, -20), (0.5f, 0)),
        Show("mouth", (0, "open"), (0.6f, null)));

    private static Clip Ringing(int bell) => new($"band-bell-{bell}", 2.4f,
        Turn($"bell-{bell}", SwingingOut(16, period: 0.6f, seconds: 2.4f)));

    private static Clip Chattering(string line) => new(line, 1.2f,
        Turn("head", (0, 0), (0.2f, -7), (0.4f, 5), (0.6f, -4), (0.9f, 8), (1.2f, 0)),
        Turn("wing-near", (0, 0), (0.15f, -28), (0.3f, 0), (0.45f, -28), (0.6f, 0), (1.2f, 0)),
        Turn("wing-far", (0, 0), (0.6f, 0), (0.75f, 30), (0.9f, 0), (1.05f, 30), (1.2f, 0)),
        Turn("tail", Rocking(1.2f, 2, 0, -8)),
        Show("mouth", (0, "open"), (0.12f, null), (0.2f, "open"), (0.36f, null), (0.44f, "open"), (0.54f, null), (0.66f, "open"),
            (0.82f, null), (0.9f, "open"), (1.08f, null)))
    { Loops = true };

    private static Clip Drumming(string sound, float[] left, float[] right) => new(sound, 1.2f,
        Turn("arm-left", Strokes(left, down: -15, up: 25)),
        Turn("arm-right", Strokes(right, down: 15, up: -25)),
        Scale("skin", At([.. left.Union(right).Order()], (0, 1, 0.9f), (0.05f, 1, 1))),
        Show("mouth", (0, "open"), (1.1f, null)));

    private static Clip Hammering(int piece)
    {
        float[] notes = piece % 2 == 1 ? [Lead, Lead + 0.3f, Lead + 0.6f] : [Lead, Lead + 0.6f];
        return new($"band-marimba-{piece}", 2 * Beat,
            Turn("arm-left", Strokes([Lead, Lead + 0.6f], down: 0, up: -12)),
            Turn("arm-right", Strokes([Lead + 0.3f, Lead + 0.9f], down: 0, up: 12)),
            Turn("wave-left", Rocking(2 * Beat, 1, 0, 14)),
            Turn("wave-right", Rocking(2 * Beat, 1, 0, -14)),
            Lift($"bar-{piece}", At(notes, (-0.02f, 0), (0.02f, -0.1f), (0.12f, 0.05f), (0.24f, 0))),
            Scale($"bar-{piece}", At(notes, (-0.02f, 1), (0.04f, 1.2f), (0.24f, 1))),
            Show("mouth", (0, "open")));
    }

    /// <summary>Draws the bellows out in one bar, and pushes them together in the next.</summary>
    private static Clip Squeezing(string tune, int beats)
    {
        // To each side. Farther out, the shoulders would come off.
        const float pushed = 0.14f;
        const float drawn = 0.07f;
        const float bellows = 0.74f;
        var bar = beats * Beat;
        return new(tune, 2 * bar,
            Move("side-left", (0, pushed, 0), (bar, -drawn, 0), (2 * bar, pushed, 0)),
            Move("side-right", (0, -pushed, 0), (bar, drawn, 0), (2 * bar, -pushed, 0)),
            Scale("bellows", (0, 1 - pushed / bellows, 1), (bar, 1 + drawn / bellows, 1), (2 * bar, 1 - pushed / bellows, 1)),
            Turn("head", Rocking(2 * bar, 1, -3, 3)),
            Turn("foot-right", Rocking(2 * bar, 2 * beats, 0, 12)),
            Show("mouth", (0, "open")))
        { Loops = true };
    }

    /// <summary>The same at each of these times.</summary>
    private static Key[] At(float[] times, params Key[] keys) =>
        [.. times.SelectMany(time => keys.Select(key => key with { Time = time + key.Time }))];

    /// <summary>Down at these times, and up just before.</summary>
    private static Key[] Strokes(float[] times, float down, float up)
    {
        var keys = new List<Key>();
        foreach (var time in times)
        {
            if (time > 0)
                keys.Add((time - 0.06f, up));
            keys.Add((time, down));
        }
        return [.. keys, (times[^1] + 0.12f, up / 2), (times[^1] + 0.3f, 0)];
    }

    private static Key[] Rocking(float seconds, int rounds, float from, float to) =>
        [.. Enumerable.Range(0, rounds * 2 + 1).Select(i => (Key)(seconds * i / (rounds * 2), i % 2 == 0 ? from : to))];

    /// <summary>Begins with a push, and swings less and less.</summary>
    private static Key[] SwingingOut(float angle, float period, float seconds)
    {
        var count = (int)(seconds / period * 2);
        return [(0, 0), .. Enumerable.Range(1, count).Select(i => (Key)(period * (i - 0.5f) / 2, AngleOf(i)))];

        float AngleOf(int swing) => (swing % 2 == 1 ? angle : -angle) * MathF.Pow(1 - swing / (float)count, 1.5f);
    }
}
