namespace Playhouse.Core;

public static class LoadTextureFromCache
{
    /// <summary>Null, and a warning, when there is no picture at the path.</summary>
    public static Texture? GetTextureByPath(string? path) => ReadFile(path) is { } file ? MakeTexture(path, Unpack(file)) : null;

    /// <summary>Reads a picture without holding up a frame: a worker unpacks it.</summary>
    public static async Task<Texture?> GetTextureByWorker(string? path) =>
        ReadFile(path) is { } file ? MakeTexture(path, await Task.Run(() => Unpack(file))) : null;

    private static byte[]? ReadFile(string? path)
    {
        if (string.IsNullOrEmpty(path))
        {
            Log.Warn("empty load path");
            return null;
        }
        var file = SafeFile.Read(path);
        if (file == null)
            Log.Warn(path + " - path doesn't exist");
        return file;
    }

    private static (Bitmap? Picture, string Fault) Unpack(byte[] file)
    {
        try
        {
            return (PictureFile.Read(file), "");
        }
        catch (InvalidDataException error)
        {
            return (null, error.Message);
        }
    }

    private static Texture? MakeTexture(string? path, (Bitmap? Picture, string Fault) unpacked)
    {
        if (unpacked.Picture != null)
            return new Texture(unpacked.Picture) { Name = "LocalTexture" };
        Log.Warn($"{path} is not shown: {unpacked.Fault}");
        return null;
    }
}
