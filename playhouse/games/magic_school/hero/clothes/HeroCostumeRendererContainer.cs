/*
 * Paints the raccoon's limbs group by group from a costume's colors, for BodyCostume, which passes
 * either its own colors with the eyes or one color for all without them.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>What of the raccoon's body a costume colors.</summary>
public sealed class HeroCostumeRendererContainer
{
    internal SpriteRenderer[] _eyeRenderers = [];
    internal SpriteRenderer[] _armRenderers = [];
    internal SpriteRenderer[] _legRenderers = [];
    internal SpriteRenderer[] _footRenderers = [];
    internal SpriteRenderer[] _bodyBottomRenderers = [];

    public void UpdateColors(DressingCostumeColorContainer newColors, bool canColorEyes)
    {
        _armRenderers.Paint(newColors.armColor);
        _legRenderers.Paint(newColors.legColor);
        _footRenderers.Paint(newColors.footColor);
        _bodyBottomRenderers.Paint(newColors.bodyBottomColor);
        // A container made from one color has that color for the eyes too, so this flag alone
        // keeps them unpainted.
        if (canColorEyes)
            _eyeRenderers.Paint(newColors.eyeColor);
    }
}
