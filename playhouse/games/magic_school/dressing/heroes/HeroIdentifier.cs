/*
 * Holds one hero's name and compares others with it, so that components can pick out signals meant
 * for their hero.
 */
namespace Playhouse.Games.Dressing;

/// <summary>Tells which hero this is.</summary>
public sealed class HeroIdentifier : Component
{
    internal HeroName _heroName;

    public HeroName HeroName => _heroName;

    public bool IsSelectedHero(HeroName name) => name == _heroName;
}
