namespace Bookmaker;

/// <summary>Many small pictures that fly.</summary>
/// <param name="Shape">Null for soft dots.</param>
internal sealed record ParticlesLook(Shape? Shape, Swarm Swarm, float Scale) : Look;
