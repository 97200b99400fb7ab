namespace Playhouse.Games.Garage;

/// <summary>Pictures that become paint.</summary>
internal static class PaintPictures
{
    /// <summary>The same picture with its pixels at hand: reading them back from the graphics card in mid-play would be felt.</summary>
    public static Sprite AtHand(this Sprite picture) => picture.Repainted(Bitmap.Of(picture));
}
