namespace Playhouse.Games.Planes;

/// <summary>Birds that fly after a plane which has come to them.</summary>
public sealed class BirdFlock : Component;
