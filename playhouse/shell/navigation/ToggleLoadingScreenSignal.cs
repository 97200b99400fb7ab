namespace Playhouse.Shell;

/// <summary>True shows the loading screen, false hides it: for scenes that fill themselves after they have loaded.</summary>
public sealed class ToggleLoadingScreenSignal : ASignal<bool>;
