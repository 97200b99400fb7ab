namespace Playhouse.Games.Planes;

/// <summary>Makes the pilot do one certain thing when his plane, or his face, meets its object.</summary>
public sealed class PlayHeroAnimation : Component, ITriggerEnter
{
    internal string triggerName = "";
    internal bool _playOnCollision = true;
    internal bool _collideWithFace;

    public void OnTriggerEnter(Collider other)
    {
        if (_playOnCollision && other.SceneObject.Tag == (_collideWithFace ? ConstantsPlanes.playerFace : ConstantsPlanes.player))
            PlayHeroAnimationOnly();
    }

    public void PlayHeroAnimationOnly() => HeroPlanes.instance?.SetHeroTrigger(triggerName);

    public void PlayAnimationByName(string state) => HeroPlanes.instance?.PlayAnimation(state);
}
