namespace Stage;

/// <summary>Where a ray met a mesh.</summary>
/// <param name="Uv">Share of the texture there, (0, 0) being its lower left.</param>
public readonly record struct MeshHit(MeshCollider Collider, Vector3 Point, float Distance, Vector2 Uv);
