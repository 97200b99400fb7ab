namespace Bookmaker;

/// <summary>When its owner reaches this exit, another cue gets an order.</summary>
internal readonly record struct Relation(string Exit, Order Order);
