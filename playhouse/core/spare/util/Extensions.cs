namespace Playhouse.Core;

/// <summary>Helpers that the vehicle games share.</summary>
public static class Extensions
{
    public static bool isNearlyEqual(this float self, float number, float epsilon) => self.IsNearlyEqual(number, epsilon);

    /// <summary>A copy whose pixels can be read and painted.</summary>
    public static Bitmap DeCompress(this Texture source) => Bitmap.Of(source);
}
