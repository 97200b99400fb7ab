namespace Playhouse.Shell;

/// <summary>A screen is about to be shown.</summary>
public sealed class ScreenShowedSignal : ASignal;
