namespace Bookmaker;

/// <summary>Many small pictures that fly.</summary>
/// <param name="Shape">Null for soft dots.</param>
/// <param name="PageScale">Of the whole page, which the player gives only to the place that they come from.</param>
internal sealed record ParticlesLook(Shape? Shape, Swarm Swarm, float Scale, float PageScale) : Look;
