namespace Playhouse.Games.MagicSchool;

/// <summary>How many pixels a shape is drawn on. 100 of them are a unit.</summary>
public sealed class DrawTextureSizeConfigurator : Component
{
    internal int _width = 900;
    internal int _height = 900;

    public int Width => _width;

    public int Height => _height;
}
