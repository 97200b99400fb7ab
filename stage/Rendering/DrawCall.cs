namespace Stage;

/// <summary>A run of triangles that the graphics card draws in one go.</summary>
internal struct DrawCall
{
    public int FirstIndex;
    public int IndexCount;

    /// <summary>Where its solid triangles begin, counted back from the end of the list's.</summary>
    public int SolidFromEnd;
    public int SolidCount;

    public Material Material;

    /// <summary>Null means the material's own picture.</summary>
    public Texture? Texture;

    /// <summary>Nothing outside of this part of the picture is drawn; in pixels, null for all of it.</summary>
    public Rect? Clip;

    public Stencil Stencil;

    /// <summary>
    /// All of it lies at exactly the depth of this layer; null for things of several. Where triangles lie over each other that one sees
    /// through, only the first one shows.
    /// </summary>
    public int? Layer;
}
