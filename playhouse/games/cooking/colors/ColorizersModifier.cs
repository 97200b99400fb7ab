/*
 * Passes one color on to each colorizer in the order of the array; an empty array does nothing.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Gives one color to several things.</summary>
public sealed class ColorizersModifier : Component
{
    internal IColorizer[] _colorizers = [];

    public void ChangeColors(Color color)
    {
        foreach (var colorizer in _colorizers)
            colorizer.SetColor(color);
    }
}
