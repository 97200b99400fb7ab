namespace Playhouse.Services;

public static class ImagesPropertyExtension
{
    /// <summary>The first that fits. Null, and an error in the log, when none does.</summary>
    public static ImagesProperty? GetImagePropByType(this IEnumerable<ImagesProperty?>? images, ImagePropertyType type, string locale)
    {
        var found = images?.FirstOrDefault(image => image?.ImageType == type.ToString() && image.Locale == locale);
        if (found == null)
            Log.Error($"Invalid image type: {type}");
        return found;
    }
}
