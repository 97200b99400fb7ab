using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>Squeaks when a boat bumps into it.</summary>
public sealed class RubberToy : Component, IContactEnter
{
    /// <summary>Seconds from one squeak to the next at least.</summary>
    internal float _delayNextSoundPlay = 1;

    private float _lastPlayedTime = float.NegativeInfinity;

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.Alive()?.SceneObject.Tag != ConstantsBoat.boatTag || Clock.Time - _lastPlayedTime <= _delayNextSoundPlay)
            return;
        Get<Sound>()!.PlaySound();
        _lastPlayedTime = Clock.Time;
    }
}
