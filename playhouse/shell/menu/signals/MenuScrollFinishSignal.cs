namespace Playhouse.Shell;

/// <summary>The wheel has presented itself and stands still.</summary>
public sealed class MenuScrollFinishSignal : ASignal;
