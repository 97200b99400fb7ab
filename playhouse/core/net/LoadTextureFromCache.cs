namespace Playhouse.Core;

public static class LoadTextureFromCache
{
    /// <summary>Null, and a warning, when there is no picture at the path.</summary>
    public static Texture? GetTextureByPath(string? path)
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
            return new Texture(PictureFile.Read(file)) { Name = "LocalTexture" };
        }
        catch (InvalidDataException error)
        {
            Log.Warn($"{path} is not shown: {error.Message}");
            return null;
        }
    }
}
