namespace Playhouse.Games.Dressing;

/// <summary>Dresses a hero's copy for the photo as the hero is dressed.</summary>
public sealed class ScreenShotDressingHero : Component
{
    internal HeroIdentifier _heroIdentifier = null!;

    public void ApplyClothes() { }
}
