using Stage;
using static Stage.Clip;

namespace Director.Trials.Band;

/// <summary>
/// How each <see cref="Musician"/> moves while its sounds play, in the time of these, and breathes and blinks below it. Clips are called
/// like their sounds.
/// </summary>
internal static class BandMovements
{
    /// <summary>Seconds for a beat, in all tunes.</summary>
    private const float Beat = 0.6f;

    /// <summary>A sequence tells of a sound so many seconds before it is heard.</summary>
    private const float Lead = 0.11f;

    /// <summary>The bars that sound in each piece of the octopus's song.</summary>
    private static readonly int[][] _song = [[3, 5, 6], [7, 6], [5, 6, 7], [6, 5], [3, 4, 5], [6, 5], [4, 5, 4], [3, 3]];

    /// <summary>How far an arm of the octopus turns to each bar.</summary>
    private static readonly float[] _reaches = [10, 37, 59, 80, -79, -54, -28, -3];

    public static AnimatorMachine Bells { get; } = Machine(
    [
        Layer([.. Enumerable.Range(1, 5).Select(Chirping)]),
        .. Enumerable.Range(1, 5).Select(bell => Layer([Ringing(bell)])),
    ]);

    /// <summary>Each stroke pushes the gong anew, while it rings on.</summary>
    public static AnimatorMachine Gong { get; } = Machine(
    [
        Layer([new("band-gong", 4.5f, Show("lids", (0, "closed"), (0.5f, null)), Show("mouth", (0, "o"), (1.7f, null)))]),
        Layer(
        [
            new("band-gong-stroke", 4.5f,
                Turn("arm-left", (0, 0), (0.07f, -62), (0.12f, -58), (0.32f, 16), (0.55f, 0)),
                Turn("raccoon", (0, 0), (0.07f, 9), (0.12f, 9), (0.34f, -5), (0.6f, 0)),
                Turn("gong", SwingingOut(-9, period: 0.9f, seconds: 4.5f))),
        ]),
    ]);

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
            Show("mouth", (0, "o"))) { Loops = true },
    ]));

    public static AnimatorMachine Drum { get; } = Machine(Layer(
    [
        Drumming("band-drum-1", left: [0], right: [0]),
        Drumming("band-drum-2", left: [0, 0.45f, 0.6f], right: [0.3f, 0.6f]),
        Drumming("band-drum-3", left: [0, 0.15f, 0.3f, 0.45f, 0.6f], right: [0.075f, 0.225f, 0.375f, 0.6f]),
        Drumming("band-drum-4", left: [0, 0.3f, 0.6f], right: [0.15f, 0.45f, 0.9f]),
    ]));

    public static AnimatorMachine Marimba { get; } = Machine(
    [
        Layer([.. _song.Select(Hammering)]),
        Layer([Rippling()]),
        Layer([.. Enumerable.Range(1, 4).Select(Striking)]),
        Layer([.. Enumerable.Range(5, 4).Select(Striking)]),
        .. Enumerable.Range(1, 8).Select(bar => Layer([new($"band-bar-{bar}", 0.4f, Jumping(bar, [0.04f]))])),
    ]);

    public static AnimatorMachine MusicBox { get; } = Machine(
    [
        Layer(
        [
            new("band-music-box", 6 * Beat,
                Turn("crank", Key.Linear(0, 0), (6 * Beat, -720)),
                Turn("cog", Key.Linear(0, 0), (6 * Beat, 360)),
                Turn("penguin", Rocking(6 * Beat, 2, -8, 8)),
                Turn("arm-left", Rocking(6 * Beat, 2, -100, -60)),
                Turn("arm-right", Rocking(6 * Beat, 2, 60, 100)),
                Show("mouth", (0, "open"))) { Loops = true },
        ]),
        Layer(
        [
            new("band-twirl", 1,
                Scale("penguin", (0, 1, 1), (0.16f, -1, 1), (0.32f, 1, 1), (0.48f, -1, 1), (0.64f, 1, 1), (0.82f, -1, 1), (1, 1, 1)),
                Lift("penguin", (0, 0), (0.3f, 0.16f), (0.7f, 0.16f), (1, 0)),
                Show("lids", (0, "closed"), (0.9f, null))),
        ]),
    ]);

    public static AnimatorMachine Accordion { get; } = Machine(
    [
        Layer([Squeezing("band-polka", beats: 2), Squeezing("band-waltz", beats: 3), Squeezing("band-evening", beats: 4)]),
        Layer(
        [
            new("band-trill", 0.9f,
                Lift(Whole, (0, 0), (0.14f, 0.3f), (0.28f, 0), (0.42f, 0.2f), (0.56f, 0)),
                Turn("head", Rocking(0.9f, 2, 0, 12)),
                Turn("ear-left", Rocking(0.9f, 3, 0, 16)),
                Turn("ear-right", Rocking(0.9f, 3, 0, -16)),
                Show("lids", (0, "closed"), (0.8f, null))),
        ]),
    ]);

    /// <summary>The owl puts a feather to its beak.</summary>
    public static Clip Hush { get; } = new("hush", 0.9f,
        Lift("face", (0, -0.06f), (0.15f, -0.06f), (0.3f, 0)),
        Turn("wing", (0, 0), (0.2f, 8), (0.6f, 8), (0.9f, 0)),
        Show("lids", (0, "closed"), (0.8f, null)));

    /// <summary>The rugs of those whom an owl hushes light up.</summary>
    public static Clip LightUp { get; } = new("light-up", 1,
        Show("light", (0, "on"), (1, null)),
        Fade("light.on", (0, 1), (0.5f, 1), (1, 0)));

    public static Clip Billow { get; } = new("billow", 1,
        Scale("cloth", (0, 1, 1), (0.15f, 1.09f, 1), (0.4f, 0.95f, 1), (0.7f, 1.03f, 1), (1, 1, 1)));

    public static Clip Dangle { get; } = new("dangle", 1.5f, Turn("tuft", SwingingOut(24, period: 0.5f, seconds: 1.5f)));

    public static AnimatorMachine Parrot(string[] lines) => Machine(
    [
        Layer([.. lines.Select(Chattering)]),
        Layer(
        [
            new("band-squawk", 0.9f,
                Turn("head", (0, 0), (0.1f, 20), (0.26f, -6), (0.38f, 18), (0.9f, 0)),
                Turn("wing-near", [.. At([0, 0.26f, 0.52f], (0, 0), (0.12f, -100)), (0.9f, 0)]),
                Turn("wing-far", [.. At([0, 0.26f, 0.52f], (0, 0), (0.12f, 80)), (0.9f, 0)]),
                Show("mouth", (0, "open"), (0.16f, "smile"), (0.2f, "open"), (0.5f, null))),
        ]),
    ]);

    private static AnimatorMachine Machine(params MachineLayer[] layers) => new() { States = ["idle"], Above = layers };

    /// <summary>What doesn't loop leads back to rest.</summary>
    private static MachineLayer Layer(Clip[] clips) => new(clips[0].Name,
    [
        new("rest", Movements.Still),
        .. clips.Select(clip => new MachineState(clip.Name, clip) { Transitions = clip.Loops ? [] : [new("rest")] }),
    ]);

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
        Turn("stick-left", Strokes([.. left.Select(time => (time, -28f))], lift: 60)),
        Turn("stick-right", Strokes([.. right.Select(time => (time, 28f))], lift: -60)),
        Scale("skin", At([.. left.Union(right).Order()], (0, 1, 0.9f), (0.05f, 1, 1))),
        Show("mouth", (0, "open"), (1.1f, null)));

    private static Clip Hammering(int[] bars, int piece)
    {
        (float Time, int Bar)[] notes = [.. bars.Select((bar, i) => (Lead + i * (bars.Length == 3 ? 0.3f : 0.6f), bar))];
        return new($"band-marimba-{piece + 1}", 2 * Beat + Lead,
            Mallets(notes),
            Turn("wave-left", Rocking(2 * Beat, 1, 0, 14)),
            Turn("wave-right", Rocking(2 * Beat, 1, 0, -14)),
            new ClipItems([.. notes.GroupBy(note => note.Bar, note => note.Time).Select(bar => Jumping(bar.Key, [.. bar]))]),
            Show("mouth", (0, "open")));
    }

    /// <summary>A quick run from the third bar up to the last.</summary>
    private static Clip Rippling()
    {
        (float Time, int Bar)[] notes = [.. Enumerable.Range(3, 6).Select((bar, i) => (0.04f + i * 0.07f, bar))];
        return new("band-ripple", 0.9f,
            Mallets(notes),
            new ClipItems([.. notes.Select(note => Jumping(note.Bar, [note.Time]))]),
            Turn("wave-left", Rocking(0.9f, 2, 0, 26)),
            Turn("wave-right", Rocking(0.9f, 2, 0, -26)),
            Show("lids", (0, "closed"), (0.8f, null)));
    }

    private static Clip Striking(int bar) => new($"band-bar-{bar}", 0.4f, Mallets((0.04f, bar)));

    /// <summary>Each arm strikes the bars on its side.</summary>
    private static ClipItem Mallets(params (float Time, int Bar)[] notes)
    {
        var strokes = notes.ToLookup(note => note.Bar <= 4, note => (note.Time, _reaches[note.Bar - 1]));
        var arms = new List<ClipItem>();
        if (strokes.Contains(true))
            arms.Add(Turn("arm-left", Strokes([.. strokes[true]], lift: -35)));
        if (strokes.Contains(false))
            arms.Add(Turn("arm-right", Strokes([.. strokes[false]], lift: 35)));
        return new ClipItems([.. arms]);
    }

    private static ClipItem Jumping(int bar, float[] times) => new ClipItems(
        Lift($"bar-{bar}", At(times, (-0.02f, 0), (0.02f, -0.1f), (0.12f, 0.05f), (0.24f, 0))),
        Scale($"bar-{bar}", At(times, (-0.02f, 1), (0.04f, 1.2f), (0.24f, 1))));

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

    /// <summary>Repeats some keys at each of these times.</summary>
    private static Key[] At(float[] times, params Key[] keys) =>
        [.. times.SelectMany(time => keys.Select(key => key with { Time = time + key.Time }))];

    /// <summary>Keys of a stick that comes down to these angles at their times, and goes up before and after.</summary>
    private static Key[] Strokes((float Time, float Down)[] strokes, float lift)
    {
        var keys = new List<Key>();
        var last = (Time: 0f, Down: 0f);
        foreach (var stroke in strokes)
        {
            // A quick run has no time for it.
            if (stroke.Time > last.Time + 0.1f)
                keys.Add((stroke.Time - 0.07f, stroke.Down + lift));
            keys.Add((stroke.Time, stroke.Down));
            last = stroke;
        }
        return [.. keys, (last.Time + 0.12f, last.Down + lift), (last.Time + 0.3f, 0)];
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
