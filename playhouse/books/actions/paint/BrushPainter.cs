/*
 * Carries a stroke from the screen to the paint layers of a mesh. The public Paint first projects
 * every vertex to the screen, then hands each part whose main texture has a layer to the private
 * one. That one looks up the projected corners by vertex index, so they must be filled for this
 * mesh and camera first.
 */
namespace Playhouse.Books;

/// <summary>Paints strokes of the screen onto the pictures of meshes.</summary>
internal sealed class BrushPainter
{
    /// <summary>Where the mesh's vertices are seen.</summary>
    private Vector2[] _seen = [];

    public void Paint(MeshComponent shown, Camera camera, BrushLayers layers, in BrushStroke stroke)
    {
        if (shown.GetMesh() is not { } mesh)
            return;
        ReadOnlySpan<MeshVertex> vertices = mesh.Vertices;
        // The buffer only grows, so it may be longer than this mesh; entries past its vertices are
        // left from earlier ones and not read.
        if (_seen.Length < vertices.Length)
            _seen = new Vector2[vertices.Length];
        for (var i = 0; i < vertices.Length; i++)
            _seen[i] = camera.ToScreen(shown.Transform.ToWorld(vertices[i].Position));

        var materials = shown.Materials;
        // A part without a material, or a material without a part, is passed over.
        for (var part = 0; part < Math.Min(mesh.PartCount, materials.Length); part++)
            if (layers.Find(materials[part].GetTexture("_MainTex")) is { } layer)
                Paint(layer, vertices, mesh.TrianglesOf(part), stroke);
    }

    private void Paint(Bitmap layer, ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<ushort> corners, in BrushStroke stroke)
    {
        var size = new Vector2(layer.Width, layer.Height);
        for (; corners.Length >= 3; corners = corners[3..])
        {
            var (a, b, c) = (_seen[corners[0]], _seen[corners[1]], _seen[corners[2]]);
            // Compares bounding boxes only, which spares triangles far from the stroke the work on
            // their pixels.
            if (!Rect.Between(Vector2.Min(a, Vector2.Min(b, c)), Vector2.Max(a, Vector2.Max(b, c))).Overlaps(stroke.Reach))
                continue;
            // Each corner pairs its place in the layer with its place on the screen: a Uv of (0.5,
            // 0.25) on a 512 by 256 layer is pixel (256, 64).
            new PaintedTriangle(
                (Vector2.Scale(vertices[corners[0]].Uv, size), a),
                (Vector2.Scale(vertices[corners[1]].Uv, size), b),
                (Vector2.Scale(vertices[corners[2]].Uv, size), c)).Paint(layer, stroke);
        }
    }
}
