namespace Playhouse.Shell;

/// <summary>A screen that was not open is about to be shown.</summary>
public sealed class ScreenShowedSignal : ASignal;
