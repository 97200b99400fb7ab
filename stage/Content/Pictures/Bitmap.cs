namespace Stage;

/// <summary>
/// A picture to paint on, whose pixels stay at hand: plain colors, not premultiplied. Like everywhere, x and y count from the
/// lower left, so the lowest row comes first. What was painted reaches the graphics card when the picture is next drawn.
/// </summary>
public sealed class Bitmap : Texture
{
    private readonly Color32[] _pixels;
    private readonly DirtyRegions _changes = new();

    /// <summary>A new picture, clear all over.</summary>
    public Bitmap(int width, int height) : base(width, height) => _pixels = new Color32[checked(width * height)];

    /// <summary>All pixels, for reading; <see cref="Edit()"/> gives them for painting.</summary>
    public ReadOnlySpan<Color32> Pixels => _pixels;

    public Color32 this[int x, int y]
    {
        get => _pixels[PlaceOf(x, y, 1)];
        set => Edit(x, y, 1)[0] = value;
    }

    /// <summary>Something was painted that the graphics card has not got yet.</summary>
    internal bool HasChanged => !_changes.IsEmpty;

    internal bool HasChangedAllOver => _changes.Contains(Whole);

    /// <summary>Counts the times that something was painted.</summary>
    internal int Version { get; private set; }

    internal PixelArea Whole => new(0, 0, Width, Height);

    /// <summary>
    /// The pixels of any texture, or of a part of it in its pixels from the lower left: of a picture in an atlas, of what a camera
    /// drew, of another bitmap. What lies outside of the texture is clear.
    /// </summary>
    public static Bitmap Of(Texture texture, Rect? part = null)
    {
        var area = PixelArea.Of(part ?? new Rect(0, 0, texture.Width, texture.Height));
        var copy = new Bitmap(area.Width, area.Height) { Name = texture.Name, IsOpaque = texture.IsOpaque };
        var inside = area.Intersect(new PixelArea(0, 0, texture.Width, texture.Height));
        if (inside.IsEmpty)
            return copy;

        if (texture is Bitmap source)
            for (var y = inside.Bottom; y < inside.Top; y++)
                source._pixels.AsSpan(y * source.Width + inside.Left, inside.Width)
                    .CopyTo(copy.Edit(inside.Left - area.Left, y - area.Bottom, inside.Width));
        else
        {
            using var rows = new NativeBytes(inside.Width * inside.Height * 4);
            Host.Current.Painter.Read(texture, inside, rows.As<Color32>());
            copy.TakeRows(rows.As<Color32>(), inside.Width, inside.Left - area.Left, inside.Top - area.Bottom);
        }
        return copy;
    }

    /// <summary>The pixels that a sprite shows of its texture.</summary>
    public static Bitmap Of(Sprite sprite) => Of(sprite.Texture, sprite.Source);

    /// <summary>All pixels, to be painted.</summary>
    public Span<Color32> Edit()
    {
        _changes.Add(Whole);
        Version++;
        return _pixels;
    }

    /// <summary>Some pixels of one row, to be painted. All of them must lie in the picture.</summary>
    public Span<Color32> Edit(int x, int y, int length)
    {
        var place = PlaceOf(x, y, length);
        _changes.Add(new PixelArea(x, y, x + length, y + 1));
        Version++;
        return _pixels.AsSpan(place, length);
    }

    public void Fill(Color32 color) => Edit().Fill(color);

    /// <summary>A copy of another size, smooth both when it grows and when it shrinks.</summary>
    public Bitmap Scaled(int width, int height)
    {
        var scaled = new Bitmap(width, height) { Name = Name, IsOpaque = IsOpaque };
        using var own = new NativeBytes(Width * Height * 4);
        using var rows = new NativeBytes(width * height * 4);
        GiveRows(Whole, own.As<Color32>());
        PictureScaler.Scale(own.As<Color32>(), Width, Height, rows.As<Color32>(), width, height);
        scaled.TakeRows(rows.As<Color32>(), width, 0, height);
        return scaled;
    }

    /// <summary>Gives its memory on the graphics card back until it is drawn again.</summary>
    public void ReleaseDeviceMemory()
    {
        Released?.Invoke(this);
        _changes.Add(Whole);
    }

    /// <summary>Takes rows as the graphics card has them: premultiplied, the top one first.</summary>
    /// <param name="top">Where the upper edge of the first row comes to lie.</param>
    internal void TakeRows(ReadOnlySpan<Color32> rows, int length, int x, int top)
    {
        for (var y = top - 1; rows.Length > 0; y--, rows = rows[length..])
            PremultipliedPixels.Undo(rows[..length], Edit(x, y, length));
    }

    /// <summary>Copies rows out, as the graphics card wants them: premultiplied, the top one first.</summary>
    internal void GiveRows(in PixelArea area, Span<Color32> rows)
    {
        for (var y = area.Top - 1; y >= area.Bottom; y--, rows = rows[area.Width..])
        {
            var row = _pixels.AsSpan(y * Width + area.Left, area.Width);
            if (IsOpaque)
                row.CopyTo(rows);
            else
                PremultipliedPixels.Make(row, rows);
        }
    }

    /// <summary>Where something was painted since the last call; to be used before more is painted.</summary>
    internal ReadOnlySpan<PixelArea> TakeChanges() => _changes.Take();

    internal override Texture ForCameras() =>
        throw new ArgumentException(
            $"{this} is painted by code: cameras can draw into a plain texture, of which Bitmap.Of gives the pixels");

    private int PlaceOf(int x, int y, int length)
    {
        if (x < 0 || y < 0 || length < 0 || x + length > Width || y >= Height)
            throw new ArgumentOutOfRangeException(nameof(x),
                $"{length} pixels from ({x}, {y}) don't lie in {this}, which is {Width} x {Height}");
        return y * Width + x;
    }
}
