namespace Playhouse.Games.ColoringByTask;

/// <summary>The size of photos for each shape of screen.</summary>
internal sealed class ScreenTextureSizeData(params IReadOnlyList<ScreenTextureSizeType> textureSizeTypes) : Asset
{
    public IReadOnlyList<ScreenTextureSizeType> TextureSizeTypes { get; } = textureSizeTypes;

    /// <summary>The first size for that shape of screen; null when there is none.</summary>
    public ScreenTextureSizeType? GetTextureSizeType(RatioType ratioType) =>
        TextureSizeTypes.FirstOrDefault(type => type.RatioType == ratioType);
}
