/*
 * Turns what a timeline's keys hold into something that can run: names of eases and properties
 * into delegates, loose values into floats. Keys and tracks look their delegates up once, when
 * they are made. Callbacks for position, rotation and scale change only the track's copy, which
 * its Show reads from the node before and writes back after; opacity goes straight to the node.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

// What the names in its keys stand for.
public sealed partial class TimelineComponent
{
    /// <summary>Holds a value until the next key.</summary>
    internal static readonly Func<float, float> easyNone = static _ => 0;

    /// <summary>Such as "Sine.easeInOut". What names no ease is even.</summary>
    internal static Func<float, float> GetEasyFunction(string? name)
    {
        if (name == "None")
            return easyNone;
        // "Power2.easeOut" becomes "easeOutCubic". A null name, or one without exactly one dot,
        // becomes empty text, which doesn't parse and so ends as linear.
        var function = name?.Split('.') is [var family, var type] ? type + family switch
        {
            "Power1" => "Quad",
            "Power2" => "Cubic",
            "Power3" => "Quart",
            "Power4" => "Quint",
            _ => family,
        } : "";
        return TweenUI.GetEaseFunction(Enum.TryParse<TweenUI.EaseType>(function, out var ease) ? ease : TweenUI.EaseType.linear);
    }

    /// <summary>What the value of a property changes; nothing for one that there isn't.</summary>
    internal static Action<Timeline, float> GetUpdateCallback(string key) => key switch
    {
        "position.x" => static (track, value) => track.position.X = value,
        "position.y" => static (track, value) => track.position.Y = value,
        "position.z" => static (track, value) => track.position.Z = value,
        "rotation.x" => static (track, value) => track.rotation.X = value * Calc.ToDegrees,
        "rotation.y" => static (track, value) => track.rotation.Y = value * Calc.ToDegrees,
        "rotation.z" => static (track, value) => track.rotation.Z = value * Calc.ToDegrees,
        "scale.x" => static (track, value) => track.scale.X = value,
        "scale.y" => static (track, value) => track.scale.Y = value,
        "scale.z" => static (track, value) => track.scale.Z = value,
        "_opacity" => ShowOpacity,
        _ => ChangeNothing,
    };

    private static void ChangeNothing(Timeline track, float value) { }

    /// <summary>
    /// The target can't be null here, as the track's Show checks it before it calls back.
    /// </summary>
    private static void ShowOpacity(Timeline track, float value)
    {
        track.target!.DefaultOpacity = 1;
        track.target.Opacity = value;
    }

    /// <summary>
    /// Null counts as 0 too, so a key that lacks its time or value still loads.
    /// </summary>
    private static float Number(object? value) => value switch
    {
        float number => number,
        int number => number,
        _ => 0,
    };
}
