namespace Playhouse.Games.MagicSchool;

/// <summary>How many pixels a shape is drawn on. 100 of them are a unit.</summary>
public sealed class DrawTextureSizeConfigurator : Component
{
    internal int _width;
    internal int _height;

    public int Width => _width;

    public int Height => _height;
}
