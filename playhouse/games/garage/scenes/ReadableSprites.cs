namespace Playhouse.Games.Garage;

internal static class ReadableSprites
{
    /// <summary>
    /// A copy whose pixels lie in memory, for a picture that becomes paint. To read them back from the graphics card in mid-play would
    /// be felt.
    /// </summary>
    public static Sprite Readable(this Sprite picture) => picture.Repainted(Bitmap.Of(picture));
}
