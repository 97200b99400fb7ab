namespace Playhouse.Games.Cars;

public static class TextureExtension
{
    /// <summary>A copy whose pixels can be read and painted. It belongs to the caller.</summary>
    public static Bitmap DeCompress(this Texture source) => Bitmap.Of(source);
}
