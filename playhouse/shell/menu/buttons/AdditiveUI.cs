namespace Playhouse.Shell;

/// <summary>The glow of something in the world.</summary>
public sealed class AdditiveUI() : PressGlow<SpriteRenderer>(pressedAlpha: 0.4f);
