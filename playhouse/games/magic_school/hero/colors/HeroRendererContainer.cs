/*
 * Sorts the raccoon's body sprites into groups, one for each color in HeroColorContainer, and
 * paints them all in one pass. HeroColorChange hands it the default set, the black one or one of
 * the magic ones, and raises its painted event afterwards. An empty group paints nothing, and a
 * sprite in no group keeps its color.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The pictures of the raccoon's body, by the colors that they share.</summary>
public sealed class HeroRendererContainer
{
    internal SpriteRenderer[] _headRenderers = [];
    internal SpriteRenderer[] _headMaskRenderers = [];
    internal SpriteRenderer[] _muzzleRenderers = [];
    internal SpriteRenderer[] _noseRenderers = [];
    internal SpriteRenderer[] _noseBlickRenderers = [];
    internal SpriteRenderer[] _eyeOutlineRenderers = [];
    internal SpriteRenderer[] _eyeBlinkRenderers = [];
    internal SpriteRenderer[] _eyeLidRenderers = [];
    internal SpriteRenderer[] _earOutRenderers = [];
    internal SpriteRenderer[] _earInRenderers = [];
    internal SpriteRenderer[] _handRenderers = [];
    internal SpriteRenderer[] _tailRenderers = [];
    internal SpriteRenderer[] _tuftRenderers = [];
    internal SpriteRenderer[] _tuftTopRenderers = [];

    /// <summary>
    /// Each group is written at every call, so one set can follow another without a reset between.
    /// A color not set in the container is white: if only headColor is set, the other thirteen
    /// groups turn white.
    /// </summary>
    public void UpdateColors(HeroColorContainer newColors)
    {
        _headRenderers.Paint(newColors.headColor);
        _headMaskRenderers.Paint(newColors.headMaskColor);
        _muzzleRenderers.Paint(newColors.muzzleColor);
        _noseRenderers.Paint(newColors.noseColor);
        _noseBlickRenderers.Paint(newColors.noseBlickColor);
        _eyeOutlineRenderers.Paint(newColors.eyeOutlineColor);
        _eyeBlinkRenderers.Paint(newColors.eyeBlinkColor);
        _eyeLidRenderers.Paint(newColors.eyeLidColor);
        _earOutRenderers.Paint(newColors.earOutColor);
        _earInRenderers.Paint(newColors.earInColor);
        _handRenderers.Paint(newColors.handColor);
        _tailRenderers.Paint(newColors.tailColor);
        // A sprite listed in both tuft groups would end up with the top's color, as that is
        // painted last.
        _tuftRenderers.Paint(newColors.tuftColor);
        _tuftTopRenderers.Paint(newColors.tuftTopColor);
    }
}
