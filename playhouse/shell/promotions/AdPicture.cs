using Playhouse.Services;

namespace Playhouse.Shell;

internal static class AdPicture
{
    /// <summary>The one in English, as others may be missing. The caller disposes of it. Null, and a line in the log, when it isn't there.</summary>
    public static Texture? LoadPicture(this AdContainer container, ImagePropertyType type) =>
        container.Images.GetImagePropByType(type, "en") is { } image ? LoadTextureFromCache.GetTextureByPath(image.LocalPathImage) : null;
}
