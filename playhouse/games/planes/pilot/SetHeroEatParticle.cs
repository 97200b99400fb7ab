namespace Playhouse.Games.Planes;

/// <summary>Gives the pilot's crumbs the colors of its object.</summary>
public sealed class SetHeroEatParticle : Component
{
    internal Gradient color = new();

    public void SetHeroParticleColor() => HeroPlanesParticle.instance?.SetHeroEatParticle(color);
}
