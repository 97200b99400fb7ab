using System.Numerics;
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Access to the graphics card. All code above it also works where there is none.</summary>
internal abstract class Graphics(Log log) : IDisposable
{
    /// <summary>Pixels that a bitmap sends at a time: room for a whole one would stay taken for good.</summary>
    private const int StripPixels = 1 << 18;

    private Texture? _white;
    private Texture? _standIn;
    private Color32[] _changes = [];

    /// <summary>Textures whose memory here nobody needs any more.</summary>
    public TextureReleaseQueue ReleaseQueue { get; } = new();

    /// <summary>The name of the graphics card, as its driver tells it; "" without a card.</summary>
    public string Name { get; protected init; } = "";

    /// <summary>What all textures on the card take, with their smaller copies.</summary>
    public long TextureBytes { get; private set; }

    /// <summary>The longest side that a texture may have.</summary>
    public abstract int MaxTextureSize { get; }

    /// <summary>False without a card: then no page needs to be unpacked.</summary>
    public virtual bool TakesPixels => true;

    /// <summary>Real pixels on the display for each pixel of the picture.</summary>
    public virtual float PixelScale => 1;

    /// <summary>Draws into the window and shows it.</summary>
    public abstract void Present(DrawList picture);

    /// <summary>Returns when all that was asked for is drawn; for measuring.</summary>
    public virtual void Finish() { }

    /// <summary>
    /// Frees removed textures at once, between two frames. A driver without a card keeps them until it begins the next picture.
    /// </summary>
    public virtual void ForgetRemoved() { }

    /// <summary>Draws into a texture, in place of what it held.</summary>
    public abstract void Draw(DrawList picture, Texture target);

    /// <summary>
    /// A part of a texture, premultiplied, the top row first; x and y count from its upper left corner. It is clear when the card
    /// doesn't hold the texture.
    /// </summary>
    public abstract void Read(Texture texture, int x, int y, int width, int height, Span<Color32> pixels);

    /// <summary>Replaces a part of an uploaded texture; x and y count from its upper left corner.</summary>
    public abstract void Update(Texture texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels);

    /// <summary>Fills whole rows of a page or of one of its smaller copies, from this one downwards.</summary>
    public abstract void SendRows(TexturePage page, int level, int row, ReadOnlySpan<byte> pixels);

    /// <summary>Makes room for a page before its rows are sent. False when the card can't take it, and shows a stand-in.</summary>
    public bool MakeRoom(TexturePage page)
    {
        if (page.DeviceId == 0)
            Add(page);
        return page.Released != null;
    }

    /// <summary>Gives a texture's memory on the card back, if it has any.</summary>
    public void Remove(Texture texture)
    {
        if (texture.Released == null)
            return;
        TextureBytes -= texture.DeviceBytes;
        Free(texture);
        texture.Released = null;
        texture.ReleaseQueue = null;
        texture.HasNewSampling = true;
    }

    /// <summary>Brings the pixels that the card hasn't got yet to it now, instead of when the texture is next drawn.</summary>
    public void Upload(Texture texture)
    {
        if (texture is TexturePage { IsThere: false } page)
            Host.Current.Content.Stalls.Fetch(page.Folder);
        if (texture.IsGone)
            return;
        if (texture.DeviceId == 0)
            Add(texture);
        if (texture is Bitmap { HasChanged: true } bitmap)
            Update(bitmap);
    }

    public virtual void Dispose() { }

    /// <summary>The card's number for a texture that is about to be drawn. None is plain white.</summary>
    protected uint Ready(Texture? texture)
    {
        if (texture == null)
            return White;
        Upload(texture);
        if (texture.IsGone)
            return Placeholder;
        if (texture.HasNewSampling)
            SetSampling(texture);
        texture.HasNewSampling = false;
        return texture.DeviceId;
    }

    /// <summary>False when a stand-in is shown for it.</summary>
    protected bool Holds(Texture texture)
    {
        Upload(texture);
        return texture is { IsGone: false, Released: not null };
    }

    /// <summary>Makes room for a texture and fills it with its pixels; without pixels it is clear. A page only gets its room.</summary>
    protected abstract uint Create(Texture texture);

    /// <summary>Tells the card how the texture is to be scaled, and what lies beyond its edges.</summary>
    protected abstract void SetSampling(Texture texture);

    protected abstract void Free(Texture texture);

    private uint White => Plain(ref _white, 255);

    private uint Placeholder => Plain(ref _standIn, 200);

    private void Add(Texture texture)
    {
        if (Fault(texture) is { } fault)
        {
            log.Write(new LogEntry(LogLevel.Warning, $"{texture} {fault}; a grey one stands in for it"));
            texture.DeviceId = Placeholder;
        }
        else
        {
            texture.DeviceId = Create(texture);
            TextureBytes += texture.DeviceBytes;
            texture.Released = Remove;
            texture.ReleaseQueue = ReleaseQueue;
        }
        texture.Bytes = null;
    }

    private string? Fault(Texture texture) => texture.Width > MaxTextureSize || texture.Height > MaxTextureSize
        ? $"is {texture.Width} x {texture.Height}, this graphics card takes {MaxTextureSize} at most"
        : null;

    private void Update(Bitmap bitmap)
    {
        foreach (ref readonly var area in bitmap.TakeChanges())
        {
            var rows = Math.Max(1, StripPixels / area.Width);
            for (var bottom = area.Bottom; bottom < area.Top; bottom += rows)
                Update(bitmap, area with { Bottom = bottom, Top = Math.Min(area.Top, bottom + rows) });
        }
    }

    private void Update(Bitmap bitmap, in PixelArea area)
    {
        var count = area.Width * area.Height;
        if (_changes.Length < count)
            _changes = new Color32[BitOperations.RoundUpToPowerOf2((uint)count)];
        bitmap.GiveRows(area, _changes);
        if (Holds(bitmap))
            Update(bitmap, area.Left, bitmap.Height - area.Top, area.Width, area.Height, MemoryMarshal.AsBytes(_changes.AsSpan(0, count)));
    }

    private uint Plain(ref Texture? texture, byte grey)
    {
        if (texture == null)
        {
            texture = new Texture(1, 1, [grey, grey, grey, 255]);
            texture.DeviceId = Create(texture);
            SetSampling(texture);
        }
        return texture.DeviceId;
    }
}
