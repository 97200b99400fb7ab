namespace Stage;

public static class PictureExtensions
{
    /// <summary>The smallest box of the world around all sprites of this object and those below it. There must be one at least.</summary>
    public static Bounds PictureBounds(this SceneObject of) =>
        Bounds.Around(of.GetAllBelow<SpriteRenderer>().Select(static sprite => sprite.WorldBounds));
}
