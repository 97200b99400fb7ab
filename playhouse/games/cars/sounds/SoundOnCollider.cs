using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Sounds when the car comes by.</summary>
public sealed class SoundOnCollider : Component, ITriggerEnter
{
    // Its wheels, which come by too, are silent.
    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() != null)
            Get<Sound>()?.PlaySound();
    }
}
