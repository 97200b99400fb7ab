using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A place of the road where the driver cheers when his car passes it tilted.</summary>
public sealed class HeroJoySound : Component, ITriggerEnter
{
    // Of the rotation's z: about 23 degrees.
    private const float Tilted = 0.2f;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Car && MathF.Abs(other.Transform.Rotation.Z) >= Tilted)
            Get<Sound>()?.PlaySoundClip(Chance.Range(0, 2));
    }
}
