using Silk.NET.OpenGL;

namespace Stage;

/// <summary>Draws with OpenGL 3.3.</summary>
internal sealed unsafe class GlGraphics : Graphics
{
    /// <summary>Takes the smaller copies of a picture a little later, which keeps outlines crisp in a window below full size.</summary>
    private const float Sharpness = -0.6f;

    private readonly SdlWindow _window;
    private readonly GL _gl;
    private readonly Dictionary<uint, GlTarget> _targets = [];
    private readonly GlMultisampleBuffer _smooth;
    private readonly GlPicture _picture;
    private readonly bool _drawsInSoftware = SdlWindow.DrawsInSoftware();

    public GlGraphics(SdlWindow window, Log log) : base(log)
    {
        _window = window;
        _gl = GL.GetApi(SdlWindow.FindGlFunction);
        _smooth = new GlMultisampleBuffer(_gl);
        MaxTextureSize = _gl.GetInteger(GetPName.MaxTextureSize);
        Name = _gl.GetStringS(StringName.Renderer) ?? "";
        _picture = new GlPicture(_gl, Ready);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        _gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        _gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
    }

    public override int MaxTextureSize { get; }

    public override float PixelScale => _window.Area.Scale;

    public override void Present(DrawList picture)
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        _gl.Disable(EnableCap.ScissorTest);
        // No camera has drawn yet while the app starts.
        var around = picture.Passes.IsEmpty ? _window.Background : Color.Black;
        _gl.ClearColor(around.R, around.G, around.B, 1);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        _picture.Draw(picture, new GlViewport(_window.Area.Place, IsFlipped: false), isOpaque: true);
        _window.Present();
        _smooth.EndFrame();
    }

    public override void Finish() => _gl.Finish();

    public override void ForgetRemoved()
    {
        Finish();
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        _gl.Clear(ClearBufferMask.ColorBufferBit);
        Finish();
    }

    public override void Draw(DrawList picture, Texture target)
    {
        target.IsDrawnNext = !Shows(picture, target);
        if (!Holds(target))
            return;
        var (width, height) = (target.Width, target.Height);
        FinishStep();
        _smooth.Begin(width, height, target.IsOpaque ? Color.Black : default);
        _picture.Draw(picture, new GlViewport(new Rect(0, 0, width, height), IsFlipped: true), target.IsOpaque);
        FinishStep();
        _smooth.CopyTo(TargetFor(target), width, height);
        FinishStep();
        if (target.Mipmaps)
            MakeCopies(target);
    }

    public override void Read(Texture texture, int x, int y, int width, int height, Span<Color32> pixels)
    {
        if (pixels.Length != width * height)
            throw new ArgumentException($"{width} x {height} pixels don't fit into {pixels.Length}");
        pixels.Clear();
        if (!Holds(texture))
            return;
        TargetFor(texture).BeginReading();
        fixed (Color32* first = pixels)
            _gl.ReadPixels(x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, first);
    }

    public override void Update(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (pixels.Length != width * height * 4)
            throw new ArgumentException($"{width} x {height} pixels take {width * height * 4} bytes, not {pixels.Length}");
        _gl.BindTexture(TextureTarget.Texture2D, Ready(texture));
        fixed (byte* first = pixels)
            _gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, first);
        if (texture.Mipmaps)
            _gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    public override void SendRows(TexturePage page, int level, int row, ReadOnlySpan<byte> pixels)
    {
        var width = page.SizeOf(level).Width;
        _gl.BindTexture(TextureTarget.Texture2D, page.DeviceId);
        _gl.TexSubImage2D(
            TextureTarget.Texture2D, level, 0, row, (uint)width, (uint)(pixels.Length / (width * 4)),
            PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
    }

    public override void Dispose() => _gl.Dispose();

    protected override uint Create(Texture texture)
    {
        texture.DeviceId = _gl.GenTexture();
        // Before its pixels, or the driver makes room for smaller copies that never come.
        SetSampling(texture);
        if (texture.Mipmaps)
            _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, Sharpness);
        if (texture is TexturePage page)
            MakeLevels(page);
        else
            Fill(texture);
        return texture.DeviceId;
    }

    protected override void SetSampling(Texture texture)
    {
        _gl.BindTexture(TextureTarget.Texture2D, texture.DeviceId);
        var near = texture.Smooth ? TextureMagFilter.Linear : TextureMagFilter.Nearest;
        var far = texture.Mipmaps ? TextureMinFilter.LinearMipmapLinear : texture.Smooth ? TextureMinFilter.Linear
            : TextureMinFilter.Nearest;
        var edge = texture.Repeat ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge;
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)near);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)far);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)edge);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)edge);
    }

    protected override void Free(Texture texture)
    {
        if (_targets.Remove(texture.DeviceId, out var target))
            target.Free();
        _gl.DeleteTexture(texture.DeviceId);
        texture.DeviceId = 0;
    }

    /// <summary>Whether a picture shows the texture that it is drawn into, like a mirror in a mirror.</summary>
    private static bool Shows(DrawList picture, Texture texture)
    {
        foreach (ref readonly var call in picture.Calls)
            if (call.Texture == texture)
                return true;
        return false;
    }

    /// <summary>Without a card, the driver keeps all textures of pictures that it draws at once. A card would only be held up.</summary>
    private void FinishStep()
    {
        if (_drawsInSoftware)
            Finish();
    }

    private void MakeLevels(TexturePage page)
    {
        // Told ahead, or the driver makes room for the page alone and moves it when its copies come.
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, page.Levels - 1);
        for (var level = 0; level < page.Levels; level++)
            MakeLevel(level, page.SizeOf(level), pixels: null);
    }

    private void Fill(Texture texture)
    {
        // What is drawn or sent all over next need not be clear before.
        var isCovered = texture.IsDrawnNext || texture is Bitmap { HasChangedAllOver: true };
        var pixels = isCovered ? null : texture.Bytes ?? new byte[texture.Width * texture.Height * 4];
        MakeLevel(0, (texture.Width, texture.Height), pixels);
        if (texture.Mipmaps)
            _gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    private void MakeLevel(int level, (int Width, int Height) size, byte[]? pixels)
    {
        fixed (byte* first = pixels)
        {
            _gl.TexImage2D(
                TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)size.Width, (uint)size.Height, 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, first);
        }
    }

    private GlTarget TargetFor(Texture texture)
    {
        if (!_targets.TryGetValue(texture.DeviceId, out var target))
            _targets.Add(texture.DeviceId, target = new GlTarget(_gl, texture.DeviceId));
        return target;
    }

    private void MakeCopies(Texture texture)
    {
        _gl.BindTexture(TextureTarget.Texture2D, texture.DeviceId);
        _gl.GenerateMipmap(TextureTarget.Texture2D);
    }
}
