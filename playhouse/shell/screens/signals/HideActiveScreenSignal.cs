namespace Playhouse.Shell;

/// <summary>Closes the screen on top.</summary>
public sealed class HideActiveScreenSignal : ASignal;
