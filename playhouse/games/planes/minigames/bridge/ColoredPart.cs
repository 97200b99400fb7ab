/*
 * Keeps two colors and paints each onto its own group of sprites; setting either one repaints both
 * groups at once.
 */
namespace Playhouse.Games.Planes;

/// <summary>A drawing in two colors.</summary>
public sealed class ColoredPart : Component
{
    /// <summary>
    /// Replacing this array repaints nothing: new sprites keep their own color until UpdateColor
    /// runs.
    /// </summary>
    internal SpriteRenderer[] _primarySprites = [];
    internal SpriteRenderer[] _secondarySprites = [];

    private Color _primaryColor = Color.White;
    private Color _secondaryColor = Color.White;

    public Color PrimaryColor
    {
        get => _primaryColor;
        set
        {
            _primaryColor = value;
            UpdateColor();
        }
    }

    public Color SecondaryColor
    {
        get => _secondaryColor;
        set
        {
            _secondaryColor = value;
            UpdateColor();
        }
    }

    public void UpdateColor()
    {
        foreach (var sprite in _primarySprites)
            sprite.Color = _primaryColor;
        // Runs last, so a sprite in both arrays ends up in the secondary color.
        foreach (var sprite in _secondarySprites)
            sprite.Color = _secondaryColor;
    }
}
