using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>A constellation that appears whenever it is switched on.</summary>
public sealed class ConstellarFade : ConstellationFade
{
    protected override void OnEnable() => ConstellationFadeIn();

    public void ConstellarFadeOut() => ConstellationFadeOut();
}
