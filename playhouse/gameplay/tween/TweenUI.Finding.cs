namespace Playhouse.Gameplay;

// Reaches tweens by their target and their tags. A target is the very object that a tween was given, not another part of it.
public sealed partial class TweenUI
{
    public static void StopAll()
    {
        foreach (var tween in Running)
            tween.Stop();
    }

    /// <param name="tag">Null for all tweens of the target.</param>
    public static void Stop(object? target, string? tag = null) => ForTarget(target, tag, static tween => tween.Stop());

    /// <summary>Acts on all tweens that carry any of the tags.</summary>
    public static void Stop(string[] tags) => ForTags(tags, static tween => tween.Stop());

    /// <summary>The target's tweens of exactly this class, but for the given one.</summary>
    public static void Stop<T>(Base? tween, object? target) where T : Base
    {
        foreach (var other in Running)
            if (!other.stop && other != tween && other.GetType() == typeof(T) && other.BelongsTo(target))
                other.Stop();
    }

    /// <param name="tag">Null for all tweens of the target.</param>
    public static void Finish(object? target, string? tag = null) => ForTarget(target, tag, static tween => tween.Finish());

    /// <param name="tag">Null for all tweens of the target, also those that have just stopped.</param>
    public static void Pause(object? target, string? tag = null) => SetPaused(target, tag, isPaused: true);

    /// <summary>Acts on all tweens that carry any of the tags.</summary>
    public static void Pause(string[] tags) => ForTags(tags, static tween => tween.Pause());

    /// <inheritdoc cref="Pause(object?, string?)"/>
    public static void Unpause(object? target, string? tag = null) => SetPaused(target, tag, isPaused: false);

    /// <inheritdoc cref="Pause(string[])"/>
    public static void Unpause(string[] tags) => ForTags(tags, static tween => tween.Unpause());

    /// <summary>Hands over the target's running tweens; without a target, everybody's.</summary>
    public static void Iterate(object? target, Action<Base>? action)
    {
        foreach (var tween in Running)
            if (!tween.stop && (target == null || tween.BelongsTo(target)))
                action?.Invoke(tween);
    }

    /// <summary>
    /// Whether a tween of this target and tag runs. Any part of the same scene object counts as the target, and a stopped tween until the
    /// next frame.
    /// </summary>
    public static new bool IsRunning(object? target, string? tag)
    {
        if (TransformOf(target) is not { } transform)
            return false;
        foreach (var tween in Running)
            if (tween.transform == transform && (tag == null || tween.HasTag(tag)))
                return true;
        return false;
    }

    /// <summary>Whether one that hasn't stopped carries any of the tags.</summary>
    public static new bool IsRunning(string[] tags)
    {
        foreach (var tag in tags)
            foreach (var tween in Running)
                if (!tween.stop && tween.HasTag(tag))
                    return true;
        return false;
    }

    /// <summary>The live array, in the order of their starts; behind <paramref name="count"/> it is empty.</summary>
    public static Base[] GetTweens(out int count) => Running.GetTweens(out count);

    private static void ForTarget(object? target, string? tag, Action<Base> action)
    {
        foreach (var tween in Running)
            if (!tween.stop && tween.BelongsTo(target) && (tag == null || tween.HasTag(tag)))
                action(tween);
    }

    private static void ForTags(string[] tags, Action<Base> action)
    {
        foreach (var tag in tags)
            foreach (var tween in Running)
                if (!tween.stop && tween.HasTag(tag))
                    action(tween);
    }

    private static void SetPaused(object? target, string? tag, bool isPaused)
    {
        foreach (var tween in Running)
            if (tween.BelongsTo(target) && (tag == null || (!tween.stop && tween.HasTag(tag))))
                tween.paused = isPaused;
    }
}
