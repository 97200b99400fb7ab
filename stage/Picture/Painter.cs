namespace Stage;

/// <summary>Draws what the cameras see, from back to front, in as few batches as the pictures allow.</summary>
public sealed class Painter : IDisposable
{
    private readonly DrawList _list = new();
    private readonly Material _plain = new(Shaders.Sprite);
    private int _picture;

    internal Painter(Host host)
    {
        Sorting = new Sorting(host);
        Graphics = host.Options.Window is { } window ? new GlGraphics(window, host.Log) : new NoGraphics(host.Log);
    }

    /// <summary>In the picture's pixels; what the present renderer draws outside of it is cut off. Null cuts nothing.</summary>
    public Rect? Clip { get; set; }

    internal Graphics Graphics { get; }
    internal Sorting Sorting { get; }
    internal CameraList Cameras { get; } = new();

    internal void Draw()
    {
        _picture++;
        _list.Clear();
        Sorting.Refresh();
        foreach (var camera in Cameras.InOrder)
        {
            var view = camera.View;
            _list.BeginPass(view.Matrix, camera.Area, camera.Background);
            Paint(Sorting.World, view, camera.Layers);
        }
        if (!Sorting.Overlay.IsEmpty)
        {
            _list.BeginPass(CameraView.Pixels.Matrix, Screen.All, null);
            Paint(Sorting.Overlay, CameraView.Pixels, ObjectLayers.Everything);
        }
        Graphics.Present(_list);
    }

    /// <summary>
    /// A rectangle of a texture, with <paramref name="shape"/> in the local space of <paramref name="world"/> and
    /// <paramref name="source"/> in the texture's pixels, y up from its lower edge. A negative width or height mirrors.
    /// </summary>
    /// <param name="material">Null for the plain picture.</param>
    /// <param name="tint">Premultiplied; alpha 0 with colour left adds light.</param>
    public void Quad(Material? material, Texture texture, in Matrix world, Rect shape, Rect source, Color32 tint)
    {
        float left = source.X / texture.Width, right = source.Right / texture.Width;
        float bottom = 1 - source.Y / texture.Height, top = 1 - source.Top / texture.Height;
        var origin = world.Point(shape.X, shape.Y);
        var along = world.XAxis * shape.Width;
        var up = world.YAxis * shape.Height;

        var corners = _list.AddQuad(material ?? _plain, texture, Clip);
        corners[3] = new Vertex(origin + along, new Vector2(right, bottom), tint) { Share = new Vector2(1, 0) };
        corners[2] = new Vertex(origin + along + up, new Vector2(right, top), tint) { Share = new Vector2(1, 1) };
        corners[1] = new Vertex(origin + up, new Vector2(left, top), tint) { Share = new Vector2(0, 1) };
        corners[0] = new Vertex(origin, new Vector2(left, bottom), tint);
    }

    /// <summary>Any triangles of one texture, in world space.</summary>
    /// <param name="material">Null for the plain picture.</param>
    public void Triangles(Material? material, Texture texture, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices) =>
        _list.AddTriangles(material ?? _plain, texture, Clip, vertices, indices);

    /// <summary>
    /// Negative when <paramref name="a"/> is drawn before, so lies below, <paramref name="b"/>. An object without a picture
    /// counts as its topmost part below it, or as a plain picture at its place when there is none.
    /// </summary>
    internal int CompareDrawing(SceneObject a, SceneObject b) => Sorting.PlaceOf(a).CompareTo(Sorting.PlaceOf(b));

    public void Dispose() => Graphics.Dispose();

    /// <summary>The last picture as a PNG file: 1920 x 1080, without bars, whatever the window.</summary>
    internal byte[] TakeShot()
    {
        var target = new Texture(Screen.Width, Screen.Height) { Name = "shot" };
        var pixels = new byte[Screen.Width * Screen.Height * 4];
        Graphics.Draw(_list, target);
        Graphics.Read(target, pixels);
        target.Release();
        return PngFile.Encode(Screen.Width, Screen.Height, pixels);
    }

    internal bool IsLatest(int picture) => picture == _picture;

    private void Paint(ReadOnlySpan<Renderer> renderers, in CameraView view, int layers)
    {
        foreach (var renderer in renderers)
        {
            if ((layers >> renderer.SceneObject.Layer & 1) == 0 || !view.Sees(renderer.WorldBounds))
                continue;
            renderer.SeenIn = _picture;
            Clip = null;
            renderer.Paint(this);
        }
    }
}
