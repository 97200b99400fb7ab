/*
 * Shows or hides a cloth's scene objects and recolors their sprites. SaveDefaultColors has to run
 * before the first recoloring, since it fills both the renderer list and the colors that are
 * written back later. HeroDressing calls it each time it puts a cloth on.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>A cloth as the raccoon wears it.</summary>
public abstract class HeroCloth
{
    internal ClothName name;

    /// <summary>All that shows it on the raccoon.</summary>
    internal SceneObject[] componentObjects = [];

    private SpriteRenderer[] _renderers = [];
    private Color[] _defaultColors = [];

    public abstract ClothType type { get; }

    public void ToggleComponents(bool newState)
    {
        foreach (var component in componentObjects)
            component.Active = newState;
    }

    public void GetSpriteRenderers()
    {
        // Gathered once and then kept, so objects added later are not painted.
        if (_renderers is [])
            _renderers = [.. componentObjects.SelectMany(component => component.GetAllBelow<SpriteRenderer>(Search.All))];
    }

    /// <summary>Notes the colors once: later it may be sooty.</summary>
    public void SaveDefaultColors()
    {
        if (_defaultColors is not [])
            return;
        GetSpriteRenderers();
        _defaultColors = [.. _renderers.Select(renderer => renderer.Color)];
    }

    public void ChangeSpritesToDefaultColor()
    {
        // Pairs by index and stops at the shorter list, so nothing changes before the colors are
        // saved.
        foreach (var (renderer, color) in _renderers.Zip(_defaultColors))
            renderer.Color = color;
    }

    public void ChangeSpritesToColor(Color color) => _renderers.Paint(color);
}
