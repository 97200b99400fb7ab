namespace Stage;

/// <summary>The graphics card. Everything above it works without one.</summary>
internal abstract class Graphics(Log log) : IDisposable
{
    private Texture? _white;
    private Texture? _standIn;

    /// <summary>The longest side that a texture may have.</summary>
    public abstract int MaxTextureSize { get; }

    /// <summary>Real pixels on the display for each pixel of the picture.</summary>
    public virtual float PixelScale => 1;

    /// <summary>Draws into the window and shows it.</summary>
    public abstract void Present(DrawList picture);

    /// <summary>Draws into a texture, over what it holds.</summary>
    public abstract void Draw(DrawList picture, Texture target);

    /// <summary>The pixels of a texture, four bytes each, premultiplied, the top row first.</summary>
    public abstract void Read(Texture texture, Span<byte> pixels);

    /// <summary>Replaces a part of an uploaded texture; x and y count from its upper left corner.</summary>
    public abstract void Update(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels);

    /// <summary>Brings a texture's pixels to the card now instead of when it is first drawn.</summary>
    public void Upload(Texture texture)
    {
        if (texture.IsGone || texture.DeviceId != 0)
            return;

        if (Fault(texture) is { } fault)
        {
            log.Write(new LogEntry(LogLevel.Warning, $"{texture} {fault}; a grey one stands in for it"));
            texture.DeviceId = StandIn;
        }
        else
        {
            texture.DeviceId = Create(texture);
            texture.Released = Free;
        }
        texture.Pixels = null;
        texture.Copies = null;
    }

    public virtual void Dispose() { }

    /// <summary>The card's number for a texture that is about to be drawn. None is plain white.</summary>
    protected uint Ready(Texture? texture)
    {
        if (texture == null)
            return White;
        if (texture.IsGone)
            return StandIn;
        if (texture.DeviceId == 0)
            Upload(texture);
        if (texture.HasNewLook)
            SetLook(texture);
        texture.HasNewLook = false;
        return texture.DeviceId;
    }

    /// <summary>Makes room for a texture and fills it with its pixels; without pixels it is clear.</summary>
    protected abstract uint Create(Texture texture);

    /// <summary>Tells the card how the texture is to be scaled, and what lies beyond its edges.</summary>
    protected abstract void SetLook(Texture texture);

    protected abstract void Free(Texture texture);

    private uint White => Plain(ref _white, 255);

    private uint StandIn => Plain(ref _standIn, 200);

    private string? Fault(Texture texture)
    {
        if (texture.Width > MaxTextureSize || texture.Height > MaxTextureSize)
            return $"is {texture.Width} x {texture.Height}, this graphics card takes {MaxTextureSize} at most";
        return texture.Pixels == null ? "has no pixels" : null;
    }

    private uint Plain(ref Texture? texture, byte grey)
    {
        if (texture == null)
        {
            texture = new Texture(1, 1, [grey, grey, grey, 255]);
            texture.DeviceId = Create(texture);
            SetLook(texture);
        }
        return texture.DeviceId;
    }
}
