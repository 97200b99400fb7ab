using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Sounds when the car comes by.</summary>
public sealed class SoundOnCollider : Component, ITriggerEnter
{
    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Car)
            Get<Sound>()?.PlaySound();
    }
}
