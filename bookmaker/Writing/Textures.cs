using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>The textures of one page, and where on them its pictures lie.</summary>
internal sealed class Textures
{
    private const int Quality = 92;

    private readonly Dictionary<Picture, Picture> _placed = [];
    private readonly List<Packer.Page> _shared;
    private readonly Dictionary<string, Picture> _own = [];
    private readonly string _page;

    public Textures(string page, IEnumerable<Shape> shapes)
    {
        _page = page;
        foreach (var (picture, _, texture) in shapes)
            if (texture != null)
                _own[texture] = picture;
            else if (!_placed.ContainsKey(picture))
                // Other pages show it too, and lay it elsewhere.
                _placed[picture] = new Picture(picture.Width, picture.Height, picture.Pixels);
        _shared = Atlas.Arrange([(page, _placed.Values)]);
    }

    public string NameOf(Shape shape) => shape.Texture ?? NameOf(_placed[shape.Picture].Page);

    /// <summary>Where a point of a picture lies on its texture, from the lower left corner and in shares of its size.</summary>
    public Vector2 PlaceOn(Shape shape, Vector2 place)
    {
        if (shape.Texture != null)
            return new(place.X / shape.Picture.Width, place.Y / shape.Picture.Height);
        var picture = _placed[shape.Picture];
        var texture = _shared[picture.Page];
        return new((picture.X + place.X) / texture.Width, 1 - (picture.Y + picture.Height - place.Y) / texture.Height);
    }

    /// <summary>Each only when it is asked for.</summary>
    public IEnumerable<(string Name, Func<byte[]> File)> Files =>
    [
        .. _shared.Select((texture, i) => File(NameOf(i), () => Encode(texture.Draw(), texture.Width, texture.Height))),
        .. _own.Select(own => File(own.Key, () => Encode(own.Value))),
    ];

    public static byte[] Encode(Picture picture) => Encode(picture.Pixels, picture.Width, picture.Height);

    private static (string Name, Func<byte[]> File) File(string texture, Func<byte[]> encode) => (texture + ".webp", encode);

    private string NameOf(int texture) => $"{_page}-{texture + 1}";

    private static unsafe byte[] Encode(byte[] bytes, int width, int height)
    {
        fixed (byte* pixels = bytes)
        {
            using var pixmap = new SKPixmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels);
            using var file = pixmap.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, Quality))
                ?? throw new BookError($"A texture of {width} x {height} pixels can't be written as WebP");
            return file.ToArray();
        }
    }
}
