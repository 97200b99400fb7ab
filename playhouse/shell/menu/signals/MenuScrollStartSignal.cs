namespace Playhouse.Shell;

/// <summary>Lets the wheel present itself, if it has not yet in this run.</summary>
public sealed class MenuScrollStartSignal : ASignal;
