namespace Stage;

/// <summary>The lines that clips are written with.</summary>
public sealed partial class Clip
{
    /// <summary>The whole figure, which stands on the ground: it stretches and leans from its feet.</summary>
    public const string Whole = "@feet";

    /// <summary>The whole figure, which turns and grows about its middle.</summary>
    public const string Middle = "@middle";

    /// <summary>Moves a part away from its place, by x and y.</summary>
    public static ClipItem Move(string part, params ReadOnlySpan<Key> keys) => new ClipItems(
        new NumberTrack(part, PoseChannel.X, Values(keys, static k => k.X)),
        new NumberTrack(part, PoseChannel.Y, Values(keys, static k => k.Y)));

    /// <summary>Moves a part up and down.</summary>
    public static ClipItem Lift(string part, params ReadOnlySpan<Key> keys) =>
        new NumberTrack(part, PoseChannel.Y, Values(keys, static k => k.Y));

    /// <summary>Turns a part about its pivot, in degrees to the left.</summary>
    public static ClipItem Turn(string part, params ReadOnlySpan<Key> keys) =>
        new NumberTrack(part, PoseChannel.Turn, Values(keys, static k => k.X));

    /// <summary>Scales a part: 1 is its own size. One number for both sides, or two.</summary>
    public static ClipItem Scale(string part, params ReadOnlySpan<Key> keys) => new ClipItems(
        new NumberTrack(part, PoseChannel.ScaleX, Values(keys, static k => k.X)),
        new NumberTrack(part, PoseChannel.ScaleY, Values(keys, static k => k.Y)));

    /// <summary>Stretches a part above 1, where it gets narrower, and squashes it below 1, where it gets wider.</summary>
    public static ClipItem Stretch(string part, params ReadOnlySpan<Key> keys) => new ClipItems(
        new NumberTrack(part, PoseChannel.ScaleX, Values(keys, static k => 1 / MathF.Sqrt(k.Y))),
        new NumberTrack(part, PoseChannel.ScaleY, Values(keys, static k => k.Y)));

    /// <summary>Fades a part with all that hangs on it: 1 is as drawn, 0 is invisible.</summary>
    public static ClipItem Fade(string part, params ReadOnlySpan<Key> keys) =>
        new NumberTrack(part, PoseChannel.Alpha, Values(keys, static k => k.X));

    /// <summary>Multiplies the colors of a part, and of all that hangs on it.</summary>
    public static ClipItem Tint(string part, params ReadOnlySpan<(float Time, Color Color)> keys) => new ClipItems(
        new NumberTrack(part, PoseChannel.Red, Values(keys, static k => (k.Time, k.Color.R, Interpolation.Smooth))),
        new NumberTrack(part, PoseChannel.Green, Values(keys, static k => (k.Time, k.Color.G, Interpolation.Smooth))),
        new NumberTrack(part, PoseChannel.Blue, Values(keys, static k => (k.Time, k.Color.B, Interpolation.Smooth))),
        new NumberTrack(part, PoseChannel.Alpha, Values(keys, static k => (k.Time, k.Color.A, Interpolation.Smooth))));

    /// <summary>Chooses what a place shows: <c>Show("mouth", (0.2f, "open"), (1, null))</c>; null for what it showed before.</summary>
    public static ClipItem Show(string place, params ReadOnlySpan<(float Time, string? Variant)> keys) =>
        new DiscreteTrack(place, DiscretePropertyKind.Variant, Values(keys, static k => k.Time),
            Values(keys, static k => (object?)k.Variant));

    /// <summary>Switches a part on and off.</summary>
    public static ClipItem Switch(string part, params ReadOnlySpan<(float Time, bool Active)> keys) =>
        new DiscreteTrack(part, DiscretePropertyKind.Active, Values(keys, static k => k.Time), Values(keys, static k => (object?)k.Active));

    /// <summary>Calls something on the figure's own component of this kind when the clip gets there.</summary>
    public static ClipItem Call<T>(float time, Action<T> call) where T : class => new ClipCall(time, player =>
    {
        if (player.Get<T>() is { } found)
            call(found);
        else
            Log.Warn($"\"{player.SceneObject.Path}\" has no {typeof(T).Name}, which its clip calls");
    });

    public static ClipItem Call(float time, Action call) => new ClipCall(time, _ => call());

    /// <summary>Keys that lead from one value to the other and back, so many times within the seconds.</summary>
    /// <param name="at">When it begins. Until then, and afterwards, the first value holds.</param>
    public static Key[] ToAndFro(float seconds, int rounds, Vector2 from, Vector2 to, float at = 0)
    {
        var keys = new Key[rounds * 2 + 1];
        for (var i = 0; i < keys.Length; i++)
        {
            var value = i % 2 == 0 ? from : to;
            keys[i] = (at + seconds * i / (keys.Length - 1), value.X, value.Y);
        }
        return keys;
    }

    /// <inheritdoc cref="ToAndFro(float, int, Vector2, Vector2, float)"/>
    public static Key[] ToAndFro(float seconds, int rounds, float from, float to, float at = 0) =>
        ToAndFro(seconds, rounds, (from, from), (to, to), at);

    /// <summary>Copies keys with their values multiplied.</summary>
    /// <param name="later">Seconds.</param>
    public static Key[] Times(ReadOnlySpan<Key> keys, Vector2 factors, float later = 0)
    {
        var changed = keys.ToArray();
        foreach (ref var key in changed.AsSpan())
            key = key with { Time = key.Time + later, X = key.X * factors.X, Y = key.Y * factors.Y };
        return changed;
    }

    /// <inheritdoc cref="Times(ReadOnlySpan{Key}, Vector2, float)"/>
    public static Key[] Times(ReadOnlySpan<Key> keys, float factor, float later = 0) => Times(keys, (factor, factor), later);

    private static (float Time, float Value, Interpolation Interpolation)[] Values(ReadOnlySpan<Key> keys, Func<Key, float> value) =>
        Values(keys, k => (k.Time, value(k), k.Interpolation));

    private static TValue[] Values<TKey, TValue>(ReadOnlySpan<TKey> keys, Func<TKey, TValue> value)
    {
        var values = new TValue[keys.Length];
        for (var i = 0; i < keys.Length; i++)
            values[i] = value(keys[i]);
        return values;
    }
}
