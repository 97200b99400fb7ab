/*
 * Groups a hero's sprite renderers by body part, so that one call paints each group in the
 * matching color of a costume. BodyCostume makes that call when DressingHero puts it on.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>What of a hero's body a costume colors.</summary>
public sealed class CostumeRendererContainer
{
    internal SpriteRenderer[] _eyeRenderers = [];
    internal SpriteRenderer[] _armRenderers = [];
    internal SpriteRenderer[] _legRenderers = [];
    internal SpriteRenderer[] _footTopRenderers = [];
    internal SpriteRenderer[] _footBottomRenderers = [];
    internal SpriteRenderer[] _bodyBottomRenderers = [];

    public void UpdateColors(CostumeColorContainer newColors, bool canColorEyes)
    {
        _armRenderers.Paint(newColors.armColor);
        _legRenderers.Paint(newColors.legColor);
        _footTopRenderers.Paint(newColors.footTopColor);
        _footBottomRenderers.Paint(newColors.footBottomColor);
        _bodyBottomRenderers.Paint(newColors.bodyBottomColor);
        // With false the eyes keep their present color; BodyCostume passes true.
        if (canColorEyes)
            _eyeRenderers.Paint(newColors.eyeColor);
    }
}
