namespace Playhouse.Shell;

/// <summary>Marks the bar that shows a download.</summary>
public sealed class DownloadSliderShow : Component;
