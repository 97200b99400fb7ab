/*
 * Turns a trigger or a contact with the plane into one of three pilot reactions, at once or after
 * _delay seconds. Both kinds of touch take the same path, while a direct call of PlayAnimation
 * skips the checks for Enabled and the plane.
 */
namespace Playhouse.Games.Planes;

/// <summary>Makes the pilot react when his plane meets its object.</summary>
public sealed class HeroObjectAnimation : Component, ITriggerEnter, IContactEnter
{
    internal Animations _animation;
    internal bool _playWithDelay;

    /// <summary>In seconds.</summary>
    internal float _delay;

    public enum Animations
    {
        Laugh = 0,
        Clash = 1,
        Stun = 2,
    }

    public void OnTriggerEnter(Collider other)
    {
        if (Enabled && other.IsPlane())
            PlayAnimation();
    }

    public void OnContactEnter(Contact contact) => OnTriggerEnter(contact.Other);

    public void PlayAnimation()
    {
        if (_playWithDelay)
            Delay(PlaySeletedAnimation, _delay);
        else
            PlaySeletedAnimation();
    }

    public void PlaySeletedAnimation()
    {
        // The pilot is looked up only now, after any delay, so without one at this moment nothing
        // plays.
        if (HeroPlanes.instance is not { } pilot)
            return;
        switch (_animation)
        {
            case Animations.Laugh:
                pilot.PlayRandomLaughAnimation();
                break;
            case Animations.Clash:
                pilot.PlayClashAnimation();
                break;
            case Animations.Stun:
                pilot.PlayStunAnimation();
                break;
        }
    }
}
