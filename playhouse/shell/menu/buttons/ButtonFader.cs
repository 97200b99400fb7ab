namespace Playhouse.Shell;

/// <summary>The glow of something on a canvas.</summary>
public sealed class ButtonFader() : PressGlow<Image>(pressedAlpha: 0.31f);
