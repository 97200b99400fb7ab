namespace Playhouse.Shell;

/// <summary>The buttons of some game show another state now.</summary>
public sealed class DownloadStateVisualizationUpdatedSignal : ASignal;
