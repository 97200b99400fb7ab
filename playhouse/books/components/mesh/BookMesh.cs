/*
 * Turns a book's records into meshes, and builds plain rectangles for shapes that have no vertex
 * list. Read adds the vertices first, because AddTriangles checks corners against their count.
 * Forget may run only after Read, as a later Read of that record would give an empty mesh.
 */
namespace Playhouse.Books;

/// <summary>Makes meshes out of records.</summary>
internal static class BookMesh
{
    /// <summary>Makes the mesh of a record, with a part for each list of "indices".</summary>
    public static Mesh Read(Table record)
    {
        var positions = record.GetArray<Vector3>("vertices") ?? [];
        var uvs = record.GetArray<Vector2>("uv0") ?? [];
        var secondUvs = record.GetArray<Vector2>("uv1") ?? [];
        var mesh = new Mesh();
        // A vertex past the end of a coordinate list gets default coordinates, so a short or
        // missing list doesn't fail.
        for (var i = 0; i < positions.Length; i++)
            mesh.Add(new MeshVertex(positions[i], uvs.ElementAtOrDefault(i)) { SecondUv = secondUvs.ElementAtOrDefault(i) });
        AddTriangles(mesh, record["indices"] as List<object?> ?? []);
        return mesh;
    }

    /// <summary>Takes out of a record what only <see cref="Read"/> needs, as it would stay in memory with the book.</summary>
    public static void Forget(Table record)
    {
        foreach (var key in (ReadOnlySpan<string>)["vertices", "uv0", "uv1", "indices"])
            record.Remove(key);
    }

    public static Mesh Rectangle(Vector2 middle, Vector2 size)
    {
        var mesh = new Mesh();
        // With middle (0, 0) and size (2, 4), the corner (0, 0) lands at (-1, -2) and (1, 1) at
        // (1, 2).
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0, 0), (1, 0), (1, 1), (0, 1)])
            mesh.Add(new MeshVertex((middle.X + (x - 0.5f) * size.X, middle.Y + (y - 0.5f) * size.Y), (x, y)));
        mesh.AddTriangle(0, 1, 2);
        mesh.AddTriangle(0, 2, 3);
        return mesh;
    }

    private static void AddTriangles(Mesh mesh, List<object?> parts)
    {
        for (var part = 0; part < parts.Count; part++)
        {
            // A list without corners still begins its part, so that later parts stay in step with
            // their materials.
            if (part > 0)
                mesh.BeginPart();
            var corners = BookTables.ToArray<int>(parts[part]) ?? [];
            foreach (var corner in corners)
                if (corner < 0 || corner >= mesh.VertexCount)
                    throw new FormatException($"a triangle has the corner {corner}, and there are {mesh.VertexCount} vertices");
            // Corners beyond the last full three are dropped: 7 corners give 2 triangles.
            for (var i = 0; i + 2 < corners.Length; i += 3)
                mesh.AddTriangle(corners[i], corners[i + 1], corners[i + 2]);
        }
    }
}
