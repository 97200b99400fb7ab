using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Helpers for the animals' clips. Angles are degrees to the left.</summary>
internal static class AnimalClipBuilder
{
    /// <summary>Seconds of a greeting: about as long as a call.</summary>
    public const float CallTime = 1.1f;

    /// <summary>Turns a part from rest to both sides and back.</summary>
    public static ClipItem Wag(string part, float angle, int times = 2) =>
        Turn(part,
        [
            (0, 0),
            .. Enumerable.Range(0, 2 * times).Select(i => (Key)(CallTime * (i + 0.5f) / (2 * times), i % 2 == 0 ? angle : -angle)),
            (CallTime, 0),
        ]);

    /// <summary>Turns a part from rest to one side and back.</summary>
    public static ClipItem Flap(string part, float angle, int times = 1) => Turn(part, ToAndFro(CallTime, times, 0, angle));

    /// <summary>"ear" means "ear-left" and "ear-right", as in a mirror; above 0 they rise.</summary>
    public static ClipItem[] FlapBoth(string part, float angle, int times = 1) =>
        [Flap($"{part}-left", -angle, times), Flap($"{part}-right", angle, times)];

    /// <summary>Turns a part to and fro between two angles, for clips that loop.</summary>
    public static ClipItem Rock(string part, float from, float to, float seconds, int times = 1) =>
        Turn(part, ToAndFro(seconds, times, from, to));

    public static ClipItem Mouth(string shape) => Show("mouth", (0.05f, shape), (CallTime - 0.15f, null));

    public static Clip Greeting(params ReadOnlySpan<ClipItem> items) => new("greeting", CallTime, items);

    public static Clip Living(float seconds, params ReadOnlySpan<ClipItem> items) => new("living", seconds, items) { Loops = true };
}
