namespace Playhouse.Games.Garage;

/// <summary>Takes pictures of what a camera sees.</summary>
public static class Photo
{
    public const int Width = 1024;
    public const int Height = 768;

    /// <summary>
    /// At once, whatever the shape of the screen. Switch off before what isn't to be seen, and dispose of the picture when nobody
    /// looks at it any more.
    /// </summary>
    public static Texture Take(Camera camera, string name = "Photo")
    {
        var photo = new Texture(Width, Height) { Name = name, IsOpaque = true };
        camera.DrawInto(photo);
        return photo;
    }
}
