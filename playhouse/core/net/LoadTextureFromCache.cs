namespace Playhouse.Core;

public static class LoadTextureFromCache
{
    /// <summary>Null, and a warning, when there is no picture at the path.</summary>
    /// <param name="room">The size at which it is seen, in pixels: one that is much larger takes no more memory than it needs.</param>
    public static Texture? GetTextureByPath(string? path, Vector2? room = null)
    {
        if (string.IsNullOrEmpty(path))
        {
            Log.Warn("empty load path");
            return null;
        }
        if (SafeFile.Read(path) is not { } file)
        {
            Log.Warn(path + " - path doesn't exist");
            return null;
        }
        try
        {
            return PictureFile.ReadTexture("LocalTexture", file, room);
        }
        catch (InvalidDataException error)
        {
            Log.Warn($"{path} is not shown: {error.Message}");
            return null;
        }
    }

    /// <summary>Reads a picture without holding up a frame: a worker unpacks one after the other.</summary>
    /// <inheritdoc cref="GetTextureByPath"/>
    public static Task<Texture?> GetTextureByWorker(string? path, Vector2? room = null) =>
        SafeFile.InBackground(() => GetTextureByPath(path, room));
}
