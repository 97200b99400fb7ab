namespace Playhouse.Gameplay;

/// <summary>Hands out any of its colors; it needs at least one.</summary>
public class RandomizerColorData : Asset, IColorData
{
    internal Color[] _colors = [];

    public Color GetValue() => Chance.Pick(_colors);
}
