using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Rough ground that is heard under the wheels.</summary>
public sealed class OffRoadSound : Component, IContactEnter
{
    /// <summary>Seconds from one bump to the next.</summary>
    internal float delay = 0.4f;

    private float _time = float.NegativeInfinity;

    public void OnContactEnter(Contact contact)
    {
        if (Clock.Time < _time + delay || !contact.Other.SceneObject.IsWheel())
            return;
        Get<Sound>()?.PlaySoundClip(Chance.Range(0, 2));
        _time = Clock.Time;
    }
}
