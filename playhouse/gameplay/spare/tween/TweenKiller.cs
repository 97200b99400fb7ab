namespace Playhouse.Gameplay;

/// <summary>Lets a scene's events end tweens where they are.</summary>
public sealed class TweenKiller : Component
{
    /// <summary>Ends every tween that runs, those of the shell too.</summary>
    public void KillAllTween() => Tweens.KillAll();

    public void TransformKillTween(Transform target) => Tweens.Kill(target);
}
