namespace Stage;

/// <summary>The screen as all code sees it, whatever the window: 16:9, origin at the lower left.</summary>
public static class Screen
{
    public const int Width = 1920;
    public const int Height = 1080;

    /// <summary>The size of a unit of the world, as cameras show it unless a scene says otherwise.</summary>
    public const float PixelsPerUnit = 100;

    public static Rect All => new(0, 0, Width, Height);

    /// <summary>The area that no notch hides, which is all of it.</summary>
    public static Rect SafeArea => All;

    /// <summary>
    /// Puts what was drawn last into an off-screen picture, without bars, for pages that turn and the like. After the end of a frame
    /// it is that frame's.
    /// </summary>
    public static void DrawInto(Texture picture) => Host.Current.Painter.DrawAgain(picture);

    /// <summary>The pixels of what was drawn last, or of a part of it.</summary>
    public static Bitmap TakeScreenshot(Rect? part = null)
    {
        using var whole = new Texture(Width, Height) { Name = "screen", IsOpaque = true };
        DrawInto(whole);
        return Bitmap.Of(whole, part);
    }

    /// <summary>The line through a point on canvases that lie over everything: there, pixels are units of the world.</summary>
    internal static Ray RayThrough(Vector2 point) => new(point, Vector3.Forward);

    /// <summary>
    /// The line into the world through a point, as a finger's camera sees it. A finger may outlast its scene: then the main camera counts.
    /// </summary>
    /// <param name="camera">Null for what lies over everything.</param>
    internal static Ray RayThrough(Vector2 point, Camera? camera) =>
        camera == null ? RayThrough(point) : (camera.Alive() ?? Camera.Main)?.RayThrough(point) ?? RayThrough(point);
}
