namespace Stage;

/// <summary>
/// The area that a mesh covers, seen straight on. Rays through space find the very point of its surface, see
/// <see cref="ColliderQuery.RaycastMeshes"/>.
/// </summary>
public sealed class MeshCollider : Collider
{
    /// <summary>Set it again after changing its vertices.</summary>
    public Mesh? Mesh { get; set { field = value; Changed(); } }

    internal override void Trace(Outline outline)
    {
        if (Mesh == null)
            return;
        outline.MayOverlapItself = true;
        var triangles = Mesh.Triangles;
        for (var i = 0; i < triangles.Length; i += 3)
        {
            ReadOnlySpan<Vector2> corners = [Place(triangles[i]), Place(triangles[i + 1]), Place(triangles[i + 2])];
            outline.AddClosed(corners, Matrix.Identity, default);
        }
    }

    /// <summary>The nearest point of the surface on the ray, from either side.</summary>
    internal MeshHit? Raycast(Ray ray, float length)
    {
        if (Mesh == null)
            return null;
        var triangles = Mesh.Triangles;
        var (first, shareB, shareC) = (-1, 0f, 0f);
        for (var i = 0; i < triangles.Length; i += 3)
        {
            Vector3 a = Place(triangles[i]), b = Place(triangles[i + 1]), c = Place(triangles[i + 2]);
            // Of several in one plane the last one is drawn on top.
            if (Calc.RayHitsTriangle(ray.Origin, ray.Direction, a, b, c, out var distance, out var u, out var v) && distance <= length)
            {
                first = i;
                shareB = u;
                shareC = v;
                length = distance;
            }
        }
        return first < 0 ? null : HitOn(triangles.Slice(first, 3), shareB, shareC, ray, length);
    }

    private MeshHit HitOn(ReadOnlySpan<ushort> triangle, float shareB, float shareC, Ray ray, float distance)
    {
        var vertices = Mesh!.Corners;
        Vector2 uvA = vertices[triangle[0]].Uv, uvB = vertices[triangle[1]].Uv, uvC = vertices[triangle[2]].Uv;
        return new MeshHit(this, ray.At(distance), distance, uvA + (uvB - uvA) * shareB + (uvC - uvA) * shareC);
    }

    private Vector3 Place(ushort vertex) => Transform.World.Point(Mesh!.Corners[vertex].Position + (Vector3)Offset);
}
