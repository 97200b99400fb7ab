using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Pixels for the graphics card: four bytes each, colors premultiplied with alpha, the top row first.
/// They are uploaded when first drawn; the pages of packs come ahead of that, with their folder.
/// </summary>
public class Texture : Asset, IDisposable
{
    /// <param name="pixels">Null for a clear one, which cameras can draw into.</param>
    public Texture(int width, int height, byte[]? pixels = null)
    {
        if (width < 1 || height < 1 || (pixels != null && pixels.Length != width * height * 4))
            throw new ArgumentException($"A texture of {width} x {height} takes {width * height * 4} bytes, not {pixels?.Length ?? 0}");
        Width = width;
        Height = height;
        Bytes = pixels;
    }

    /// <summary>What a bitmap shows now, to be only shown: it keeps no pixels at hand, which takes half the memory.</summary>
    public Texture(Bitmap source) : this(source.Width, source.Height, new byte[source.Pixels.Length * 4])
    {
        Name = source.Name;
        IsOpaque = source.IsOpaque;
        source.GiveRows(source.Whole, MemoryMarshal.Cast<byte, Color32>(Bytes.AsSpan()));
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>Smooth when scaled, or hard square pixels.</summary>
    public bool Smooth
    {
        get;
        set
        {
            field = value;
            HasNewSampling = true;
        }
    } = true;

    /// <summary>Beyond its edges the picture repeats, instead of going on with the edge's color.</summary>
    public bool Repeat
    {
        get;
        set
        {
            field = value;
            HasNewSampling = true;
        }
    }

    /// <summary>Has smaller copies of itself, for pictures that are drawn much smaller than they are.</summary>
    public bool Mipmaps { get; init; }

    /// <summary>Has no clear parts: what cameras draw into it lies on black, as in the window.</summary>
    public bool IsOpaque { get; init; }

    /// <summary>What it takes on the graphics card; the smaller copies add a third.</summary>
    internal long DeviceBytes => 4L * Width * Height * (Mipmaps ? 4 : 3) / 3;

    /// <summary>The pixels until they are uploaded; null afterwards, and for textures that start clear.</summary>
    internal byte[]? Bytes { get; set; }

    /// <summary>A camera fills all of it before anybody sees it.</summary>
    internal bool IsDrawnNext { get; set; }

    /// <summary>The graphics device's own number for it; 0 before the upload.</summary>
    internal uint DeviceId { get; set; }

    /// <summary>The graphics device doesn't know yet how it looks when scaled and beyond its edges.</summary>
    internal bool HasNewSampling { get; set; } = true;

    /// <summary>Set by the device that holds it, to free its memory there.</summary>
    internal Action<Texture>? Released { get; set; }

    /// <summary>Where it goes when nothing refers to it any more; set by the device too.</summary>
    internal TextureReleaseQueue? ReleaseQueue { get; set; }

    ~Texture() => ReleaseQueue?.Add(this);

    /// <summary>Gives its memory back now; otherwise that happens some time after nobody refers to it any more.</summary>
    public void Dispose() => Release();

    /// <summary>Itself; an error when its pixels are not the graphics card's to change.</summary>
    internal virtual Texture ForCameras() => this;

    protected override void OnRelease()
    {
        GC.SuppressFinalize(this);
        Bytes = null;
        Released?.Invoke(this);
    }
}
