namespace Playhouse.Games.MagicSchool;

/// <summary>A costume as the raccoon wears it. It colors arms and legs too.</summary>
public sealed class BodyCostume : HeroCloth
{
    internal DressingCostumeColorContainer colors = null!;

    public override ClothType type => ClothType.BodyCostume;

    public void ApplyColorsTo(HeroCostumeRendererContainer clothRenderers) => clothRenderers.UpdateColors(colors, canColorEyes: true);

    /// <summary>Gives all parts one color, but for the eyes, which stay as they are.</summary>
    public void ApplyColorsTo(HeroCostumeRendererContainer clothRenderers, Color newColor) =>
        clothRenderers.UpdateColors(new DressingCostumeColorContainer(newColor), canColorEyes: false);
}
