using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>How the pilot reacts to a thing.</summary>
/// <param name="Delay">Seconds until he does.</param>
public sealed record HeroAnimationToObject(HeroAnimationType HeroAnimationType, float Delay = 0)
{
    public bool UseDelay => Delay > 0;
}
