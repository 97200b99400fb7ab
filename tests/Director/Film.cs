using SkiaSharp;

namespace Director;

/// <summary>Pictures of one motion side by side, in rows, to be looked at in order.</summary>
internal sealed class Film(int count) : IDisposable
{
    /// <summary>The size of each on the sheet.</summary>
    public const int Width = 384;
    public const int Height = 216;

    private const int Columns = 5;

    private readonly SKSurface _sheet = SKSurface.Create(new SKImageInfo(Width * Math.Min(count, Columns),
        Height * ((count - 1) / Columns + 1)));
    private int _taken;

    public void Add(byte[] shot)
    {
        using var picture = SKImage.FromEncodedData(shot);
        var place = SKRect.Create(_taken % Columns * Width, _taken / Columns * Height, Width - 4, Height - 4);
        _sheet.Canvas.DrawImage(picture, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        _taken++;
    }

    public byte[] Develop()
    {
        using var image = _sheet.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    public void Dispose() => _sheet.Dispose();
}
