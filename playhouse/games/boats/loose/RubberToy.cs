using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>Squeaks when a boat bumps into it, and under a finger.</summary>
public sealed class RubberToy : Component, IContactEnter
{
    /// <summary>Seconds from one squeak at boats to the next at least.</summary>
    internal float _delayNextSoundPlay = 1;

    internal readonly SceneEvent _onSqueak = new();

    private float _lastPlayedTime = float.NegativeInfinity;

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.IsBoat() && Clock.Time - _lastPlayedTime > _delayNextSoundPlay)
            Squeak();
    }

    public void Squeak()
    {
        Get<Sound>()!.PlaySound();
        _lastPlayedTime = Clock.Time;
        _onSqueak.Raise();
    }
}
