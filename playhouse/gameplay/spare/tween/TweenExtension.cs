namespace Playhouse.Gameplay;

/// <summary>Adds to the stage's tweens.</summary>
public static class TweenExtension
{
    /// <summary>When it is done, calls this and kills it, in place of all that it was to call then.</summary>
    public static T OnCompleteWithAutoKill<T>(this T tween, Action? callback = null) where T : Tween
    {
        tween.Done = callback + tween.Kill;
        return tween;
    }
}
