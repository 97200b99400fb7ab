namespace Playhouse.Games.Dressing;

/// <summary>A costume as a hero wears it. It colors arms and legs too.</summary>
public sealed class BodyCostume : HeroCloth
{
    internal CostumeColorContainer colors = null!;

    public override ClothType type => ClothType.BodyCostume;

    public void ApplyColorsTo(CostumeRendererContainer clothRenderers) => clothRenderers.UpdateColors(colors, canColorEyes: true);
}
