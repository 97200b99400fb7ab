namespace Playhouse.Shell;

/// <summary>Lets the menu's camera dive into the island in front; the action runs when it is there.</summary>
public sealed class MenuCameraZoomInSignal : ASignal<Action?>;
