namespace Playhouse.Games.Boats;

/// <summary>Somebody who lives in a port.</summary>
/// <param name="Limb">The part that waves.</param>
/// <param name="Swing">How far it goes up and down, in degrees to the left.</param>
/// <param name="Voice">A sound.</param>
internal sealed record PortFriend(string Limb, Vector2 Swing, string Voice);
