namespace Playhouse.Books;

/// <summary>A mesh with a material for each of its parts: what a component shows, or one of several things that it can show.</summary>
/// <param name="shared">The materials, which belong to all that look alike.</param>
internal sealed class MeshLook(Mesh mesh, Material[] shared)
{
    private static readonly NameId _mainTexture = "_MainTex";

    private Material[]? _copies;
    private Vector4? _mask;

    public Mesh Mesh => mesh;

    public Material[] Shared => shared;

    /// <summary>Copies that nobody else has, made when they are first asked for.</summary>
    public Material[] Copies => _copies ??= Array.ConvertAll(shared, static material => new Material(material));

    /// <summary>The copies, if there are any.</summary>
    public Material[] Shown => _copies ?? shared;

    /// <summary>One of its pictures isn't there, as when its file is damaged. What should show none has materials without a name.</summary>
    public bool LacksPicture => Array.Exists(shared, static material => material.Name != "" && material.GetTexture(_mainTexture) == null);

    /// <summary>The pictures of a shared material have come or gone.</summary>
    public void Refresh(Material changed)
    {
        for (var i = 0; i < _copies?.Length; i++)
            if (shared[i] == changed)
            {
                _copies[i].CopyValues(changed);
                SetMask(_copies[i], _mask);
            }
    }

    /// <summary>Shows only what lies within left, bottom, right and top, in the world; null for all.</summary>
    public void SetMask(Vector4? sides)
    {
        _mask = sides;
        if (sides == null && _copies == null)
            return;
        foreach (var copy in Copies)
            SetMask(copy, sides);
    }

    /// <summary>A copy for another component, with the same mesh and shared materials.</summary>
    public MeshLook Copy()
    {
        var copy = new MeshLook(mesh, shared);
        if (_mask != null)
            copy.SetMask(_mask);
        return copy;
    }

    public void DropCopies() => (_copies, _mask) = (null, null);

    /// <inheritdoc cref="SetMask(Vector4?)"/>
    public static void SetMask(Material material, Vector4? sides)
    {
        material.SetSwitch("MASK", sides != null);
        material.SetVector("_MaskRect", sides ?? default);
    }
}
