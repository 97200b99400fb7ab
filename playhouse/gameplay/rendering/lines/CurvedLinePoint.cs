namespace Playhouse.Gameplay;

/// <summary>Marks an object that a <see cref="CurvedLineRenderer"/> above it goes through.</summary>
public sealed class CurvedLinePoint : Component;
