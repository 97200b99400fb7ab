namespace Playhouse.Services;

/// <summary>Where the pictures of promoted apps lie on this device.</summary>
internal static class AdPictures
{
    /// <summary>Pictures in it stand in for languages that have none.</summary>
    public const string CommonLocale = "en";

    /// <summary>Assigns a file to each picture that this device may show, and returns the address of each by its file.</summary>
    public static Dictionary<string, string> Locate(string key, AdContainer container)
    {
        var addresses = new Dictionary<string, string>();
        foreach (var image in container.Images ?? [])
        {
            if (image == null || (image.Locale != Languages.Code && image.Locale != CommonLocale))
                continue;
            image.LocalPathImage = PathOf($"ad{key}_Version{image.Version}_{image.Locale}_{container.AppName}_{image.ImageType}.png");
            if (image.LocalPathImage != null && TrustedLocations.IsTrusted(image.ImagePath ?? ""))
                addresses.TryAdd(image.LocalPathImage, image.ImagePath!);
        }
        return addresses;
    }

    /// <summary>Where it lies once it has come. Null, and an error in the log, for an app that has none of the kind.</summary>
    public static string? FileOf(AdContainer app, ImagePropertyType type) =>
        app.Images.GetImagePropByType(type, CommonLocale)?.LocalPathImage;

    /// <summary>Titles may have marks that names of files can't have. Null for a name that leads elsewhere.</summary>
    private static string? PathOf(string name)
    {
        if (name.AsSpan().ContainsAny('/', '\\'))
        {
            Log.Warn($"[Advertising] \"{name}\" is no name of a file: left out");
            return null;
        }
        var letters = name.Select(static letter => char.IsLetterOrDigit(letter) || letter is ' ' or '-' or '.' ? letter : '_');
        return Path.Combine(Folders.Data, string.Concat(letters));
    }
}
