using SkiaSharp;

namespace Director;

/// <summary>Which pictures of two tours differ, so that a change shows all that it has changed, wanted or not.</summary>
internal sealed class Differences
{
    /// <summary>Of 255, in one color. Less is not seen.</summary>
    private const int Visible = 24;

    /// <summary>Of a picture: a spot of some 25 pixels each way. Less is a speck.</summary>
    private const double LeastShare = 0.0003;

    private static readonly SKImageInfo _size = new(480, 270, SKColorType.Rgba8888, SKAlphaType.Opaque);

    /// <param name="before">A tour's folder.</param>
    /// <param name="after">That of a later one.</param>
    public Differences(string before, string after)
    {
        string[] old = [.. PicturesIn(before)];
        string[] present = [.. PicturesIn(after)];
        Common = [.. old.Intersect(present)];
        OnlyBefore = [.. old.Except(present)];
        OnlyAfter = [.. present.Except(old)];
        Changed =
        [
            .. Common.AsParallel()
                .Select(name => (Name: name, Share: ShareOfDifferent(Path.Combine(before, name), Path.Combine(after, name))))
                .Where(static picture => picture.Share > LeastShare)
                .OrderByDescending(static picture => picture.Share).ThenBy(static picture => picture.Name, StringComparer.Ordinal),
        ];
    }

    public string[] Common { get; }

    public string[] OnlyBefore { get; }

    public string[] OnlyAfter { get; }

    /// <summary>The most different first, with the share of each that differs.</summary>
    public (string Name, double Share)[] Changed { get; }

    /// <summary>Lists them, and shows them side by side.</summary>
    /// <param name="sheet">A PNG. Further ones get a number behind its name.</param>
    public static void Tell(string before, string after, string sheet)
    {
        var differences = new Differences(before, after);
        foreach (var name in differences.OnlyBefore)
            Console.WriteLine($"only before: {name}");
        foreach (var name in differences.OnlyAfter)
            Console.WriteLine($"only after: {name}");
        foreach (var (name, share) in differences.Changed)
            Console.WriteLine($"{share,6:0.0 %}  {name}");
        Console.WriteLine($"{differences.Changed.Length} of {differences.Common.Length} pictures differ");
        foreach (var file in DifferenceSheet.Write(sheet, before, after, differences.Changed))
            Console.WriteLine(file);
    }

    private static IEnumerable<string> PicturesIn(string folder) =>
        Directory.EnumerateFiles(folder, "*.png", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(folder, file).Replace(Path.DirectorySeparatorChar, '/'))
            .Order(StringComparer.Ordinal);

    private static double ShareOfDifferent(string before, string after)
    {
        using var one = Read(before);
        using var other = Read(after);
        var old = one.GetPixelSpan();
        var present = other.GetPixelSpan();
        var different = 0;
        for (var i = 0; i < old.Length; i += _size.BytesPerPixel)
            if (Math.Abs(old[i] - present[i]) > Visible || Math.Abs(old[i + 1] - present[i + 1]) > Visible
                || Math.Abs(old[i + 2] - present[i + 2]) > Visible)
                different++;
        return different / (double)(_size.Width * _size.Height);
    }

    private static SKBitmap Read(string file)
    {
        using var picture = SKBitmap.Decode(file) ?? throw new IOException($"{file} is no picture");
        return picture.Resize(_size, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
