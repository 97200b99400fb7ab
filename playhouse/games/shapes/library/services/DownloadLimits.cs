namespace Playhouse.Games.Shapes;

/// <summary>What a download may take at most; 0 stands for no limit.</summary>
public readonly record struct DownloadLimits(float Seconds, long Bytes);
