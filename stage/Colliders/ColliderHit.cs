namespace Stage;

/// <summary>Where a ray or a moving circle met a collider.</summary>
/// <param name="Point">On the collider's edge; where the ray began when that lay inside.</param>
/// <param name="Normal">Away from the edge, of length 1.</param>
/// <param name="Distance">From the start; 0 when that lay inside.</param>
public readonly record struct ColliderHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
