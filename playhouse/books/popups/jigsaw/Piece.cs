using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A piece of a puzzle: a part of the picture within its outline. It follows one finger at a time.</summary>
public sealed partial class Piece : MeshImage
{
    /// <summary>Its vertices count in these.</summary>
    private const float Unit = 100;

    // Below a piece that lies loose.
    private static readonly Vector2 _shadowAt = new(5, -8);
    private static readonly Color32 _shadow = new(40, 30, 60, 70);

    private static readonly Color32 _plain = new(255, 255, 255);

    internal Jigsaw jigsaw = null!;

    /// <summary>Its corners, from its middle.</summary>
    internal Vector3[] vertices = [];

    /// <summary>The corners' coordinates on the texture of outlines. Those on the picture are in <see cref="uv1"/>.</summary>
    internal Vector2[] uv0 = [];

    internal Vector2[] uv1 = [];

    /// <summary>Where its middle belongs, from the middle of the board.</summary>
    internal int x;

    internal int y;

    /// <summary>The size of the piece on the board.</summary>
    internal int width;

    internal int height;

    internal byte[]? opaqueData;

    /// <summary>It is where it belongs, and stays there.</summary>
    internal bool placed;

    /// <summary>It was lifted from its place around the board since the finger took it.</summary>
    internal bool picked;

    internal SoundSource? matchAudioSource;
    internal SoundSource? pickAudioSource;
    internal SoundSource? rotationAudioSource;

    /// <summary>How large it was before it was lifted.</summary>
    internal Vector2 sizeOnPanel;

    /// <summary>The finger may still lift it out of the row.</summary>
    internal bool dragPick = true;

    internal bool dragging;

    /// <summary>Where it was when the finger took it.</summary>
    internal Vector2 initialPosition;

    /// <summary>It waits in the row.</summary>
    public bool OnPanel { get; set; } = true;

    /// <summary>Tells every component of this kind above it, from its parent on.</summary>
    public void DoForParents<T>(Action<T> action) where T : class
    {
        foreach (var above in SceneObject.Parent?.GetAllAbove<T>() ?? [])
            action(above);
    }

    /// <summary>In the row a finger finds it also beside its outline, half the way to the next one.</summary>
    protected override bool Covers(Vector2 point) => base.Covers(OnPanel ? point * Jigsaw.WaitingShare : point);

    protected override void OnWake()
    {
        Mesh = new Mesh();
        Rect.Resized.Add(Fill);
        Fill();
    }

    protected override void OnDisable()
    {
        TweenUI.Stop(this);
        TweenUI.Stop(Rect);
        foreach (var source in (ReadOnlySpan<SoundSource?>)[matchAudioSource, pickAudioSource, rotationAudioSource])
            jigsaw.player.audioManager.Cut(source);
        dragging = false;
        _finger = null;
    }

    /// <summary>As large as its rectangle allows without bending it.</summary>
    private void Fill()
    {
        var mesh = Mesh!;
        mesh.Clear();
        var shape = Rect.Size;
        var high = MathF.Min(shape.Y, shape.X * height / width);
        var wide = MathF.Min(shape.X, high * width / height);
        var scale = new Vector2(wide * Unit / width, high * Unit / height);
        if (!placed)
            AddOutline(mesh, scale, _shadowAt * (wide / width), _shadow);
        AddOutline(mesh, scale, Vector2.Zero, _plain);
    }

    private void AddOutline(Mesh mesh, Vector2 scale, Vector2 at, Color32 color)
    {
        var first = mesh.VertexCount;
        for (var i = 0; i < vertices.Length; i++)
        {
            var corner = Vector2.Scale(vertices[i], scale) + at;
            mesh.Add(new MeshVertex(corner, uv0[i]) { SecondUv = uv1[i], Color = color });
        }
        mesh.AddTriangle(first, first + 2, first + 1);
        mesh.AddTriangle(first, first + 3, first + 2);
    }
}
