namespace Playhouse.Games.ColoringByTask;

/// <summary>How large a photo is on screens of one shape, in shares of its full size.</summary>
internal sealed record ScreenTextureSizeType(RatioType RatioType, float WidthRatio = 1, float HeightRatio = 1);
