namespace Playhouse.Games.Cooking;

/// <summary>Ends whatever moves its object, and leaves it where it is.</summary>
public sealed class TweenKiller : Component
{
    public void KillAllTweens() => Tweens.Kill(Transform);
}
