namespace Bookmaker;

/// <summary>A counter of the HUD, and whom pages call to change it.</summary>
internal sealed record Score(Counter Counter, Listener Raised, Listener Lowered, Listener Cleared);
