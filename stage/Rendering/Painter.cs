namespace Stage;

/// <summary>Draws what the cameras see, from back to front, in as few batches as the pictures allow.</summary>
public sealed class Painter : IDisposable
{
    /// <summary>Pixels on the display for one of a picture, from which on its solid parts are looked for.</summary>
    private const float SmallestSolid = 0.25f;

    private readonly Material _plain = new(Shaders.Sprite);
    private readonly Material _fill = new(Shaders.Fill);
    private readonly Material _maskShape = new(Shaders.Mask);
    private readonly RenderTargets _offscreen;
    private readonly Host _host;
    private DrawList _list;
    private Rect? _clip;
    private CameraProjection _view;
    private float _pixelScale;
    private List<Renderer>? _masks;
    private int _stencil;
    private byte _maskNumber;
    private bool _isDeep;

    // Nothing was seen in the one before the first.
    private int _picture = 1;

    internal Painter(Host host)
    {
        _host = host;
        Sorting = new Sorting(host);
        Graphics = host.Options.Window is { } window ? new GlGraphics(window, host.Log) : new HeadlessGraphics(host.Log);
        _offscreen = new RenderTargets(Graphics);
        _list = Picture;
    }

    /// <summary>The last picture as it went to the graphics card.</summary>
    internal DrawList Picture { get; } = new();

    internal Graphics Graphics { get; }
    internal Sorting Sorting { get; }
    internal CameraList Cameras { get; } = new();
    internal VisibilityNotifier Watched { get; } = new();

    internal void Draw()
    {
        _picture++;
        Picture.Clear();
        Sorting.Refresh();
        foreach (var camera in Cameras.InOrder)
        {
            Draw(camera);
            camera.HasDrawn = true;
        }
        DrawInto(null);
        if (!Sorting.Overlay.IsEmpty)
            Draw(Sorting.Overlay, null, CameraProjection.Pixels, ObjectLayers.Everything, null);
        _offscreen.Prepare(_host.Content.Stalls);
        _host.Content.Stalls.Prepare(Picture);
        if (!_host.Options.DrawsOnlyShots)
        {
            _offscreen.Finish();
            Graphics.Present(Picture);
        }
        Watched.Tell();
    }

    /// <summary>One camera, on or off, draws its off-screen picture between two frames.</summary>
    internal void DrawNow(Camera camera)
    {
        _host.Ui.FitCanvases();
        Sorting.Refresh();
        // It may show others, and hold something of this frame itself.
        _offscreen.Finish();
        Draw(camera);
        _offscreen.Finish();
    }

    /// <summary>
    /// A rectangle of a texture, with <paramref name="shape"/> in the local space of <paramref name="world"/> and
    /// <paramref name="source"/> in the texture's pixels, y up from its lower edge. A negative width or height mirrors.
    /// </summary>
    /// <param name="material">Null for the plain picture.</param>
    /// <param name="tint">Premultiplied; alpha 0 with color left adds light.</param>
    /// <param name="whole">The larger shape of which this is a part: gradients run over all of it.</param>
    /// <param name="solid">Parts of the texture through which nothing shows, the largest first.</param>
    public void Quad(
        Material? material, Texture texture, in Matrix world, Rect shape, Rect source, Color32 tint, Rect? whole = null,
        ReadOnlySpan<Rect> solid = default)
    {
        var picture = material == null && texture == _host.Ui.Plain ? null : texture;
        var look = LookOf(material, picture);
        var isOpaque = IsOpaque(look, tint.A);
        if (!solid.IsEmpty && (!isOpaque || IsSmall(texture, world, shape, source)))
            solid = default;
        var isSolid = picture == null ? isOpaque : !solid.IsEmpty && solid[0].Intersect(source) == source;

        var corners = _list.AddQuad(look, picture, _clip, isSolid);
        Place(corners, texture, world, shape, source, tint);
        if (whole is { } all)
        {
            Vector2 low = all.ShareOf(shape.Min), high = all.ShareOf(shape.Max);
            (corners[0].Share, corners[1].Share) = (low, new Vector2(low.X, high.Y));
            (corners[2].Share, corners[3].Share) = (high, new Vector2(high.X, low.Y));
        }
        if (!isSolid)
            AddSolidParts(solid, texture, world, shape, source, tint);
    }

    /// <summary>They lie over the whole plain picture, which then shows only around them.</summary>
    private void AddSolidParts(ReadOnlySpan<Rect> solid, Texture texture, in Matrix world, Rect shape, Rect source, Color32 tint)
    {
        foreach (var area in solid)
        {
            if (!area.Overlaps(source))
                continue;
            var part = area.Intersect(source);
            var place = Rect.Between(shape.PointAt(source.ShareOf(part.Min)), shape.PointAt(source.ShareOf(part.Max)));
            Place(_list.AddQuad(_plain, texture, _clip, isSolid: true), texture, world, place, part, tint);
        }
    }

    private static void Place(Span<Vertex> corners, Texture texture, in Matrix world, Rect shape, Rect source, Color32 tint)
    {
        float left = source.X / texture.Width, right = source.Right / texture.Width;
        float bottom = 1 - source.Y / texture.Height, top = 1 - source.Top / texture.Height;
        var origin = world.Point(shape.X, shape.Y);
        var along = world.XAxis * shape.Width;
        var up = world.YAxis * shape.Height;

        corners[3] = new Vertex(origin + along, new Vector2(right, bottom), tint) { Share = new Vector2(1, 0) };
        corners[2] = new Vertex(origin + along + up, new Vector2(right, top), tint) { Share = new Vector2(1, 1) };
        corners[1] = new Vertex(origin + up, new Vector2(left, top), tint) { Share = new Vector2(0, 1) };
        corners[0] = new Vertex(origin, new Vector2(left, bottom), tint);
    }

    /// <summary>Any triangles of one texture, in world space.</summary>
    /// <param name="material">Null for the plain picture.</param>
    public void Triangles(Material? material, Texture? texture, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
    {
        vertices.CopyTo(_list.AddVertices(vertices.Length, out var first));
        _list.AddTriangles(LookOf(material, texture), PictureOf(material, texture), _clip, first, indices, isSolid: false);
    }

    /// <summary>A whole mesh.</summary>
    /// <param name="materials">One for each part; where there is none, the part takes <paramref name="material"/>.</param>
    /// <param name="texture">Null for the materials' own pictures.</param>
    /// <param name="tint">Premultiplied; alpha 0 with color left adds light.</param>
    /// <param name="light">Null shows it evenly bright.</param>
    public void Mesh(
        Mesh mesh, ReadOnlySpan<Material?> materials, Material? material, Texture? texture, in Matrix world, Color32 tint,
        Light? light = null)
    {
        var corners = mesh.Corners;
        var drawn = _list.AddVertices(corners.Length, out var first);
        for (var i = 0; i < corners.Length; i++)
        {
            ref readonly var corner = ref corners[i];
            var uv = new Vector2(corner.Uv.X, 1 - corner.Uv.Y);
            drawn[i] = new Vertex(world.Point(corner.Position), uv, corner.Under(tint)) { Share = corner.SecondUv };
        }
        if (light != null)
            for (var i = 0; i < corners.Length; i++)
                drawn[i].Color = light.On(drawn[i].Color, world.Direction(corners[i].Normal));
        for (var part = 0; part < mesh.PartCount; part++)
        {
            var own = (part < materials.Length ? materials[part] : null) ?? material;
            var look = LookOf(own, texture);
            // What is solid is drawn from front to back, which would turn round the order of parts.
            var isSolid = texture == null && mesh.PartCount == 1 && IsOpaque(look, tint.A) && mesh.IsOpaque;
            _list.KeepsToLayer = isSolid && !_view.SeesFlat(world.Box(mesh.Bounds));
            _list.AddTriangles(look, PictureOf(own, texture), _clip, first, mesh.TrianglesOf(part), isSolid);
            _list.KeepsToLayer = false;
        }
    }

    /// <summary>Triangles in one see-through color, which doesn't add up where they lie over each other.</summary>
    public void Shape(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
    {
        _list.KeepsToLayer = true;
        Triangles(null, null, vertices, indices);
        _list.KeepsToLayer = false;
    }

    /// <summary>Whether the camera that is drawing sees a part of this box: for renderers much larger than a picture.</summary>
    public bool Sees(in Bounds bounds) => _view.Sees(bounds);

    /// <summary>The turn of what looks straight into the camera that is drawing.</summary>
    internal Quaternion Facing { get; private set; }

    /// <summary>Real pixels on the display for a unit upwards in this space, as the camera that is drawing sees it.</summary>
    public float PixelsPerUnit(in Matrix world) => _view.PixelsOf(world.YAxis, world.Origin) * _pixelScale;

    /// <summary>
    /// Negative when <paramref name="a"/> is drawn before, so lies below, <paramref name="b"/>. An object without a picture
    /// counts as its topmost part below it, or as a plain picture at its place when there is none.
    /// </summary>
    internal int CompareDrawing(SceneObject a, SceneObject b)
    {
        var byPlace = Sorting.PlaceOf(a).CompareTo(Sorting.PlaceOf(b));
        return byPlace != 0 ? byPlace : a.Transform.TreeIndex.CompareTo(b.Transform.TreeIndex);
    }

    public void Dispose() => Graphics.Dispose();

    internal void FinishOffscreen() => _offscreen.Finish();

    /// <summary>The last picture once more, into a texture.</summary>
    internal void DrawAgain(Texture target)
    {
        _offscreen.Finish();
        Graphics.Draw(Picture, target.ForCameras());
    }

    /// <summary>The last picture as a PNG file.</summary>
    internal byte[] TakeShot() => PictureFile.ToPng(Screen.TakeScreenshot());

    /// <summary>Copies pixels as the graphics card has them: premultiplied, the top row first.</summary>
    internal void Read(Texture texture, in PixelArea area, Span<Color32> pixels)
    {
        _offscreen.Finish();
        Graphics.Read(texture, area.Left, texture.Height - area.Top, area.Width, area.Height, pixels);
    }

    internal bool IsLatest(int picture) => picture == _picture;

    private void Draw(Camera camera)
    {
        DrawInto(camera.Target);
        Draw(Sorting.World, camera, camera.View, camera.Layers, camera.Background, camera.HasDepth);
    }

    /// <param name="target">Null for the screen.</param>
    private void DrawInto(Texture? target)
    {
        _list = target == null ? Picture : _offscreen.ListFor(target, _picture);
        _pixelScale = target == null ? Graphics.PixelScale : (float)target.Height / Screen.Height;
    }

    private void Draw(
        ReadOnlySpan<Renderer> renderers, Camera? camera, in CameraProjection view, int layers, Color? background, bool hasDepth = false)
    {
        (Facing, _view) = (camera?.Transform.Rotation ?? Quaternion.Identity, view);
        _masks = null;
        _maskNumber = 0;
        _isDeep = hasDepth;
        _list.BeginPass(view, background, hasDepth);
        foreach (var clip in Sorting.Clips.All)
            clip.LookThrough(view, Sorting.Clips.Outside(clip));

        foreach (var renderer in renderers)
        {
            if (!renderer.SceneObject.IsOnAny(layers) || (renderer.OnlyCamera is { } own && own != camera))
                continue;
            try
            {
                Draw(renderer, view);
            }
            catch (Exception error)
            {
                _host.Log.Failed(renderer, nameof(Renderer.Paint), error);
            }
        }
    }

    private void Draw(Renderer renderer, in CameraProjection view)
    {
        if (renderer.Masking == Masking.Mask)
            return;
        var bounds = renderer.WorldBounds;
        if (!view.Sees(bounds))
            return;
        _list.Stencil = default;
        if (renderer.Masking == Masking.Inside && !UseMasksOf(renderer))
            return;
        _clip = renderer.ClippedBy?.Seen;
        if (_clip is { } clip && !clip.Overlaps(view.PlaceOf(bounds)))
            return;
        renderer.SeenIn = _picture;
        renderer.Paint(this);
    }

    /// <summary>What is drawn next shows only inside of the renderer's masks; false when it has none.</summary>
    private bool UseMasksOf(Renderer renderer)
    {
        var masks = Sorting.MasksFor(renderer.Transform);
        if (masks == null)
            return false;
        var stencil = StencilOf(renderer);
        if (masks != _masks || stencil != _stencil)
        {
            (_masks, _stencil) = (masks, stencil);
            _maskNumber = (byte)(_maskNumber % byte.MaxValue + 1);
            _list.Stencil = new Stencil(_maskNumber, Writes: true);
            foreach (var mask in masks)
            {
                if (StencilOf(mask) != stencil)
                    continue;
                _clip = mask.ClippedBy?.Seen;
                mask.Paint(this);
            }
        }
        _list.Stencil = new Stencil(_maskNumber, Writes: false);
        return true;
    }

    private static int StencilOf(Renderer renderer) => (int)(renderer.Material?.GetNumber(ShaderProperty.StencilMask.Id) ?? 0);

    /// <summary>Nothing shows through where the picture is opaque.</summary>
    private bool IsOpaque(Material look, byte alpha) =>
        alpha == byte.MaxValue && (look == _plain || look == _fill) && _list.Stencil == default && !_isDeep;

    /// <summary>It is drawn so small that its solid parts may take color from beyond their edges.</summary>
    private bool IsSmall(Texture texture, in Matrix world, Rect shape, Rect source)
    {
        if (!texture.Mipmaps)
            return false;
        var width = _view.PixelsOf(world.XAxis * shape.Width, world.Origin) / source.Width;
        var height = _view.PixelsOf(world.YAxis * shape.Height, world.Origin) / source.Height;
        return MathF.Min(width, height) * _pixelScale < SmallestSolid;
    }

    private Material LookOf(Material? material, Texture? texture) =>
        _list.Stencil.Writes ? _maskShape : material ?? (texture == null ? _fill : _plain);

    /// <summary>Masks are drawn without their material, but in the shape of its picture.</summary>
    private Texture? PictureOf(Material? material, Texture? texture) =>
        texture ?? (_list.Stencil.Writes ? material?.GetTexture(ShaderProperty.MainTexture.Id) : null);
}
