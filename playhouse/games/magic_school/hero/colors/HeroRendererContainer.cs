namespace Playhouse.Games.MagicSchool;

/// <summary>The pictures of the raccoon's body, by the colours that they share.</summary>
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

    public void UpdateColors(HeroColorContainer newColors)
    {
        Paint(_headRenderers, newColors.headColor);
        Paint(_headMaskRenderers, newColors.headMaskColor);
        Paint(_muzzleRenderers, newColors.muzzleColor);
        Paint(_noseRenderers, newColors.noseColor);
        Paint(_noseBlickRenderers, newColors.noseBlickColor);
        Paint(_eyeOutlineRenderers, newColors.eyeOutlineColor);
        Paint(_eyeBlinkRenderers, newColors.eyeBlinkColor);
        Paint(_eyeLidRenderers, newColors.eyeLidColor);
        Paint(_earOutRenderers, newColors.earOutColor);
        Paint(_earInRenderers, newColors.earInColor);
        Paint(_handRenderers, newColors.handColor);
        Paint(_tailRenderers, newColors.tailColor);
        Paint(_tuftRenderers, newColors.tuftColor);
        Paint(_tuftTopRenderers, newColors.tuftTopColor);
    }

    private static void Paint(SpriteRenderer[] renderers, Color color)
    {
        foreach (var renderer in renderers)
            renderer.Color = color;
    }
}
