namespace Stage;

/// <summary>
/// Pixels for the graphics card: four bytes each, colours premultiplied with alpha, the top row first.
/// They are uploaded when first drawn, or ahead of it by the content loader.
/// </summary>
public sealed class Texture : Asset
{
    public Texture(int width, int height, byte[]? pixels = null)
    {
        if (width < 1 || height < 1 || (pixels != null && pixels.Length != width * height * 4))
            throw new ArgumentException($"A texture of {width} x {height} takes {width * height * 4} bytes, not {pixels?.Length ?? 0}");
        Width = width;
        Height = height;
        Pixels = pixels;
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
            HasNewLook = true;
        }
    } = true;

    /// <summary>Beyond its edges the picture repeats, instead of going on with the edge's colour.</summary>
    public bool Repeat
    {
        get;
        set
        {
            field = value;
            HasNewLook = true;
        }
    }

    /// <summary>Has smaller copies of itself, for pictures that are drawn much smaller than they are.</summary>
    public bool Mipmaps { get; init; }

    /// <summary>Waiting for the upload; null afterwards, and for textures that the graphics card fills.</summary>
    internal byte[]? Pixels { get; set; }

    /// <summary>Half as large, a quarter and so on, when a worker has made them; otherwise the graphics card does.</summary>
    internal byte[][]? Copies { get; set; }

    /// <summary>The graphics device's own number for it; 0 before the upload.</summary>
    internal uint DeviceId { get; set; }

    /// <summary>The graphics device doesn't know yet how it looks when scaled and beyond its edges.</summary>
    internal bool HasNewLook { get; set; } = true;

    /// <summary>Set by the device that holds it, to free its memory there.</summary>
    internal Action<Texture>? Released { get; set; }

    /// <summary>Where it goes when nothing refers to it any more; null when its maker releases it.</summary>
    internal TextureReturns? Returns { get; init; }

    ~Texture() => Returns?.Add(this);

    protected override void OnRelease()
    {
        GC.SuppressFinalize(this);
        Pixels = null;
        Copies = null;
        Released?.Invoke(this);
    }
}
