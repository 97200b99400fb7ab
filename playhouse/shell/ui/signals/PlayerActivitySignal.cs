namespace Playhouse.Shell;

/// <summary>The child has begun to touch the screen.</summary>
public sealed class PlayerActivitySignal : ASignal;
