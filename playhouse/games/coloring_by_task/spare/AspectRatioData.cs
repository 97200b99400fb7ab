namespace Playhouse.Games.ColoringByTask;

/// <summary>A value that holds for screens of one shape.</summary>
internal abstract record AspectRatioData<T>(RatioType RatioType, T Value);
