namespace Playhouse.Games.Garage;

public static class TextureExtension
{
    /// <summary>A copy whose pixels can be read and painted. It belongs to the caller.</summary>
    public static Bitmap DeCompress(Texture source) => Bitmap.Of(source);
}
