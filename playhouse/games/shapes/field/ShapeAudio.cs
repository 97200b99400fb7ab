namespace Playhouse.Games.Shapes;

/// <summary>Seam. Says what a shape is.</summary>
public sealed class ShapeAudio : Component
{
    internal GameField? mGameField;
    internal ShapeSounds? mShapeSounds;
    internal ShapeDescriptions? mShapeDescriptions;

    public bool IsPlay => false;
}
