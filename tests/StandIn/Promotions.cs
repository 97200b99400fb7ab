using System.Collections.Concurrent;
using SkiaSharp;
using Svg.Skia;

namespace StandIn;

/// <summary>Invented apps for the publisher to promote.</summary>
internal static class Promotions
{
    private static readonly string[] _apps = ["moonbakery", "treehouse", "submarine", "postsnail", "orchestra", "gardenclub"];
    private static readonly string[] _imageTypes = ["icon", "banner", "iconbutton"];
    private static readonly ConcurrentDictionary<string, byte[]?> _pictures = [];

    /// <param name="server">The address that serves the pictures.</param>
    public static object Document(string server) => new
    {
        isActive = true,
        adContainers = _apps.Select(app => new
        {
            isActive = true,
            appName = app,
            urlscheme = $"org.example.{app}",
            urlandroid = $"https://example.org/apps/{app}",
            images = _imageTypes.Select(type => new
            {
                imageType = type,
                imagePath = $"{server}/apps/{app}-{type}.png",
                version = true,
                locale = "en",
            }),
        }),
    };

    /// <summary>A PNG, drawn when it is first asked for; null when there is no such picture.</summary>
    /// <param name="name">Such as "moonbakery-icon".</param>
    public static byte[]? Picture(string name) => _pictures.GetOrAdd(name, Draw);

    private static byte[]? Draw(string name)
    {
        using var drawing = typeof(Promotions).Assembly.GetManifestResourceStream(name);
        if (drawing == null)
            return null;
        using var svg = new SKSvg();
        svg.Load(drawing);
        using var png = new MemoryStream();
        svg.Save(png, SKColors.Transparent);
        return png.ToArray();
    }
}
