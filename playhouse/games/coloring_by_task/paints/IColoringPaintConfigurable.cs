namespace Playhouse.Games.ColoringByTask;

/// <summary>Shows one of a picture's paints.</summary>
internal interface IColoringPaintConfigurable<in T>
{
    void ConfigureColoringObject(T paint);
}
