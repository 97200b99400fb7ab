namespace Playhouse.Shell;

/// <summary>Lets the menu's camera draw back; the first action runs at once, the second at the end.</summary>
public sealed class MenuCameraZoomOutSignal : ASignal<Action?, Action?>;
