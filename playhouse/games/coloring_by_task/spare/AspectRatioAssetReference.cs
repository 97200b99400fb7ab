namespace Playhouse.Games.ColoringByTask;

/// <summary>The value is the key of a template, or the name of a drawing.</summary>
internal sealed record AspectRatioAssetReference(RatioType RatioType, string Value) : AspectRatioData<string>(RatioType, Value);
