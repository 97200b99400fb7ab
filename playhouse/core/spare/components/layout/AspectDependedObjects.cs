namespace Playhouse.Core;

/// <summary>Shows only those of its objects that are meant for a screen of this shape.</summary>
public sealed class AspectDependedObjects : Component
{
    internal TargetApect[] targetApects = [];

    protected override void OnWake()
    {
        foreach (var target in targetApects)
            Switch(target, false);
        var ratio = RatioOf(Screen.Width, Screen.Height);
        Switch(Array.Find(targetApects, t => t.ratio == ratio)
            ?? throw new InvalidOperationException($"Nothing is listed for a screen of {ratio}, so all of its objects stay hidden"), true);
    }

    /// <summary>The shape of a screen, whichever way it is held.</summary>
    internal static AspectRatio RatioOf(float width, float height) =>
        (MathF.Max(width, height) / MathF.Min(width, height)).IsNearlyEqual(1.33f, 0.01f) ? AspectRatio.Aspect_4by3
            : AspectRatio.AspectOthers;

    private static void Switch(TargetApect target, bool active)
    {
        foreach (var thing in target.dependentObjects)
            thing.Active = active;
    }
}
