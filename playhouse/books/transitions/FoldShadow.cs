namespace Playhouse.Books;

/// <summary>The soft shadow that a turning page throws on the one below: dark at its middle, and gone at its long sides.</summary>
public sealed class FoldShadow : MeshImage
{
    private static readonly (float Share, byte Alpha)[] _stripes = [(0, 0), (0.25f, 22), (0.5f, 70), (0.75f, 22), (1, 0)];

    protected override void OnWake()
    {
        Mesh = new Mesh();
        var shape = Rect.Shape;
        foreach (var (share, alpha) in _stripes)
        {
            Mesh.Add(new MeshVertex(shape.PointAt((share, 0))) { Color = new Color32(60, 40, 60, alpha) });
            Mesh.Add(new MeshVertex(shape.PointAt((share, 1))) { Color = new Color32(60, 40, 60, alpha) });
        }
        for (var i = 0; i + 3 < Mesh.VertexCount; i += 2)
            Mesh.AddQuad(i, i + 1, i + 3, i + 2);
    }
}
