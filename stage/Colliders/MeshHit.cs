namespace Stage;

/// <summary>Where a ray met a mesh.</summary>
/// <param name="Normal">Of length 1, on the side from which the ray came.</param>
/// <param name="Uv">Share of the texture there, (0, 0) being its lower left.</param>
public readonly record struct MeshHit(MeshCollider Collider, Vector3 Point, Vector3 Normal, float Distance, Vector2 Uv);
