namespace Stage;

/// <summary>Where a trail was drawn, and when.</summary>
/// <param name="Way">What the object had traveled by then, in units.</param>
/// <param name="Begins">Nothing joins it to the point before.</param>
internal readonly record struct TrailPoint(Vector3 Place, double Time, float Way, bool Begins);
