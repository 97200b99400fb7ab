namespace Playhouse.Books;

// How a vector clip poses a mesh: it bends a copy, since other components may show the same mesh.
public partial class MeshComponent
{
    /// <summary>Where the vertices were made, while a clip moves them.</summary>
    internal Vector2[]? swfOriginalVertices;

    /// <summary>What it shows meanwhile, in place of its look's mesh.</summary>
    private Mesh? _posed;

    private Color _clipColor = Color.White;

    /// <summary>Places the mesh for one frame of a clip, by the terms of its placement matrix.</summary>
    /// <param name="tint">Multiplied with its color.</param>
    public void SetSWFProperties(
        float pivotX, float pivotY, float rotate0, float rotate1, float scaleX, float scaleY, Color32 tint)
    {
        if (_look == null)
            return;
        _posed ??= _look.Mesh.Copy();
        var vertices = _posed.Vertices;
        if (swfOriginalVertices == null)
        {
            swfOriginalVertices = new Vector2[vertices.Length];
            for (var i = 0; i < vertices.Length; i++)
                swfOriginalVertices[i] = vertices[i].Position;
        }
        for (var i = 0; i < vertices.Length; i++)
        {
            var (x, y) = (swfOriginalVertices[i].X + pivotX, swfOriginalVertices[i].Y + pivotY);
            vertices[i].Position = (x * scaleX - y * rotate1, y * scaleY - x * rotate0, 0);
        }
        _clipColor = tint;
        meshRenderer?.Mesh = _posed;
        ShowColor();
        if (meshCollider is { Enabled: true })
            meshCollider.Mesh = Shape;
    }

    /// <summary>Shows its mesh as it was made.</summary>
    private void Unpose()
    {
        if (_posed == null)
            return;
        _posed = null;
        swfOriginalVertices = null;
        _clipColor = Color.White;
        meshRenderer?.Mesh = _look!.Mesh;
        ShowColor();
    }

    private void ShowColor() => meshRenderer?.Color = color * _clipColor;
}
