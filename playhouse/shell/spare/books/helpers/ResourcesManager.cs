namespace Playhouse.Shell;

/// <summary>
/// Pictures from the resources beside the program, and templates, by folder and name. What is missing is null.
/// </summary>
public static class ResourcesManager
{
    private const string Stickers = "Stickers";

    /// <summary>A routine that hands over the picture without holding up a frame.</summary>
    public static IEnumerator<Wait> GetStickerAsyncByIndex(int index, Action<Texture?> onComplete)
    {
        var loading = LoadTextureFromCache.GetTextureByWorker(PathOf(Stickers, NameOf(index)));
        while (!loading.IsCompleted)
            yield return Wait.EndOfFrame;
        onComplete(loading.Result);
    }

    public static Sprite? GetStickerByIndex(int index) => GetStickerByKey(NameOf(index));

    public static Sprite? GetStickerByKey(string key) => LoadSpriteFromResources(Stickers, key);

    public static Sprite? LoadSpriteFromResources(string path, string key) =>
        LoadTexture2DFromResources(path, key) is { } texture ? new Sprite(texture) : null;

    public static Texture? LoadTexture2DFromResources(string path, string key)
    {
        if (PathOf(path, key) is { } file && File.Exists(file))
            return LoadTextureFromCache.GetTextureByPath(file);
        Log.Error($"Can't find sprite with key={key} in Resources/{path} folder");
        return null;
    }

    public static Template? LoadTemplateFromResources(string path, string key)
    {
        var template = Templates.Find($"{path}/{key}");
        if (template == null)
            NDebug.LogError($"Can't find template with key={key} in Resources/{path} folder");
        return template;
    }

    /// <summary>All in the folder.</summary>
    public static Template[]? LoadTemplatesFromResources(string path)
    {
        if (Templates.In(path) is [_, ..] templates)
            return templates;
        NDebug.LogError($"Can't find templates in Resources/{path} folder");
        return null;
    }

    private static string NameOf(int index) => $"sticker_{index}";

    /// <summary>Null when it would lie elsewhere.</summary>
    private static string? PathOf(string path, string key) => Folders.Below(Folders.Resources, $"{path}/{key}.png");
}
