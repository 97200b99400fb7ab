using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>A place of the road where the driver cheers when his car passes it tilted.</summary>
public sealed class HeroJoySound : Component, ITriggerEnter
{
    /// <summary>The least that counts, of the rotation's z: 0.2 is about 23 degrees.</summary>
    internal float tilt;

    // The car's wheels come by too, and are turned anyhow.
    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Car && other.Get<CarWheel>() != null && MathF.Abs(other.Transform.Rotation.Z) >= tilt)
            Get<Sound>()?.PlaySoundClip(Chance.Range(0, 2));
    }
}
