/*
 * Builds looping clips for a face from two tracks, one that switches the mouth and one that
 * switches the lids. Each mood is made once, when the class is first used, and the same clip is
 * handed out afterwards.
 */
using static Stage.Clip;

namespace Playhouse.Games.Vehicles;

/// <summary>Clips for the face of a vehicle.</summary>
internal static class VehicleFaceAnimations
{
    public static Clip Calm { get; } = Loop("calm", 5, Mouth("smile"), Blinks(1.3f, 3.9f, 4.2f));

    /// <summary>For one that goes along without haste.</summary>
    public static Clip Hums { get; } = Loop("hums", 3,
        Show("mouth", (0, "smile"), (0.7f, "open"), (1, "smile"), (1.3f, "open"), (2.1f, "smile")), Blinks(0.5f, 2.4f));

    public static Clip Merry { get; } = Loop("merry", 4, Mouth("open"), Blinks(1.1f, 3.1f));
    /// <summary>
    /// The lone key at 0 leaves the lids half shut; no blinks are laid over it.
    /// </summary>
    public static Clip Wary { get; } = Loop("wary", 2, Mouth("smile"), Show("lids", (0, "half")));
    public static Clip Amazed { get; } = Loop("amazed", 2, Mouth("open"), Show("lids", (0, "open")));

    /// <summary>Laughs with its eyes.</summary>
    public static Clip Thrilled { get; } =
        Loop("thrilled", 1.6f, Mouth("open"), Show("lids", (0, "open"), (0.7f, "happy"), (1.4f, "open")));

    public static Clip Loop(string name, float seconds, params ReadOnlySpan<ClipItem> items) =>
        new(name, seconds, items) { Loops = true, StaggersStart = true };

    public static ClipItem Mouth(string variant) => Show("mouth", (0, variant));

    /// <summary>
    /// Starts open, then adds two keys a time: 1.3 closes the lids at 1.3 and opens them at 1.44.
    /// </summary>
    private static ClipItem Blinks(params float[] times) =>
        Show("lids", [(0, "open"), .. times.SelectMany(time => ((float, string?)[])[(time, "closed"), (time + 0.14f, "open")])]);
}
