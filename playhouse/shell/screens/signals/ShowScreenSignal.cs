namespace Playhouse.Shell;

/// <summary>Asks for the screen with this id.</summary>
public sealed class ShowScreenSignal : ASignal<int>;
