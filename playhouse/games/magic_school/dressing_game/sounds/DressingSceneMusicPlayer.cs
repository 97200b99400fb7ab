namespace Playhouse.Games.Dressing;

/// <summary>Each room has its own tune. All other sounds end when a room goes.</summary>
public sealed class DressingSceneMusicPlayer : Component;
