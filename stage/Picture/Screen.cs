namespace Stage;

/// <summary>The screen as all code sees it, whatever the window: 16:9, origin at the lower left.</summary>
public static class Screen
{
    public const int Width = 1920;
    public const int Height = 1080;

    /// <summary>Of the world, as cameras show it unless a scene says otherwise.</summary>
    public const float PixelsPerUnit = 100;

    public static Rect All => new(0, 0, Width, Height);

    /// <summary>Nothing is ever hidden behind a notch.</summary>
    public static Rect SafeArea => All;

    /// <summary>
    /// Puts what was drawn last into an off-screen picture, without bars, for pages that turn and the like. After the end of a frame
    /// it is that frame's.
    /// </summary>
    public static void DrawInto(Texture picture) => Host.Current.Painter.DrawAgain(picture);

    /// <summary>The pixels of what was drawn last, or of a part of it.</summary>
    public static Bitmap TakePicture(Rect? part = null)
    {
        using var whole = new Texture(Width, Height) { Name = "screen", IsOpaque = true };
        DrawInto(whole);
        return Bitmap.Of(whole, part);
    }

    /// <summary>On canvases that lie over everything, a point of the picture is a point of the world.</summary>
    internal static Ray RayThrough(Vector2 point) => new(point, Vector3.Forward);

    /// <summary>As the camera sees it through which a finger came down. The finger may stay longer than its scene: then the main one counts.</summary>
    /// <param name="camera">Null for what lies over everything.</param>
    internal static Ray RayThrough(Vector2 point, Camera? camera) =>
        camera == null ? RayThrough(point) : (camera.Alive() ?? Camera.Main)?.RayThrough(point) ?? RayThrough(point);
}
