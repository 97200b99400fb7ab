using Packer;
using SkiaSharp;

namespace Bookmaker;

/// <summary>
/// Prints the two open pages of a book that lies on a table. Text and buttons are layers of their own, of which each pixel tells what it
/// belongs to.
/// </summary>
internal sealed class SpreadWriter
{
    // Pixels of both pages together.
    private const int Width = 1536;
    private const int Height = 1152;

    /// <summary>
    /// Pixels of the text for one of the page. On most screens that is a little less than two for each of theirs: letters are at their
    /// clearest then.
    /// </summary>
    public const float TextSharpness = 1.5f;

    /// <summary>Units of the world for a pixel of the page.</summary>
    public const float PixelSize = 2 * PaperSurface.PageWidth / Width;

    /// <summary>For a pixel of the page, in the units in which the player counts the places of buttons.</summary>
    private const float Unit = 1024f / Width;

    /// <summary>Pixels around a button that answer too, for the fingers of small children.</summary>
    private const int ButtonMargin = 16;

    /// <summary>Whatever answers a finger is at least so many pixels wide and high: 120 on the screen.</summary>
    private const int SmallestSide = 154;

    private readonly Page _page;
    private readonly string[] _languages;
    private readonly Dictionary<Thing, int> _numbers = [];
    private readonly List<(Thing Button, Picture Shape)> _buttons = [];

    public SpreadWriter(Page page)
    {
        _page = page;
        _languages = [.. page.Book.Folder.Stories.Select(story => story.Language)];
        if (!page.IsPrinted)
            return;
        foreach (var thing in page.Things.Where(thing => thing.IsFeltOnPaper || IsReadAloud(thing)))
            _numbers[thing] = _numbers.Count + 1;
        foreach (var button in _numbers.Keys.Where(thing => thing.Look is ButtonLook))
            _buttons.Add((button, Paint([button], _languages[0])));
    }

    private IEnumerable<Thing> Texts => _page.Printed.Where(thing => thing.Look is TextLook);

    /// <summary>The keys of the scene that name its pictures. The pictures become files of the page.</summary>
    public Table Write()
    {
        var keys = new Table();
        var printed = _page.Printed.Where(thing => thing.Look is not TextLook).ToArray();
        if (printed.Length == 0)
            throw _page.Fault("there is nothing on its paper: give it a Backdrop");
        var languages = printed.Any(HasLanguages) ? _languages : [_languages[0]];
        var sheets = languages.Select(language => new Lazy<Picture>(() => Paint(printed, language))).ToArray();
        keys["left_page"] = Keep("left", ".jpg", languages, i => PictureWriter.ToJpeg(HalfOf(sheets[i].Value, 0)));
        keys["right_page"] = Keep("right", ".jpg", languages, i => PictureWriter.ToJpeg(HalfOf(sheets[i].Value, Width / 2)));
        if (_numbers.Count == 0 && !Texts.Any())
            return keys;
        keys["text"] = Keep("text", ".png", _languages, i => PictureWriter.ToPng(PaintText(_languages[i])));
        if (_numbers.Count == 0)
            return keys;
        keys["karaoke"] = Keep("karaoke", ".png", _languages, i => PictureWriter.ToPng(NumberWords(_languages[i])));
        if (_buttons.Count > 0)
            keys["active"] = Keep("active", ".png", [_languages[0]], _ => PictureWriter.ToPng(NumberButtons()));
        return keys;
    }

    /// <summary>Where fingers feel a button, from the upper left corner of the spread.</summary>
    public (Vector2 Corner, Vector2 Size) PlaceOf(Thing button)
    {
        if (button.Look is TapZoneLook)
        {
            // A zone is 10 units of the finished book wide.
            var sides = button.Size * (10 / Page.Unit * 100);
            var middle = new Vector2(Width / 2 + button.At.X * 100, Height / 2 - button.At.Y * 100);
            return Felt(middle - sides / 2, sides);
        }
        var shape = _buttons.Find(known => known.Button == button).Shape;
        var (left, top, right, bottom) = (Width, Height, -1, -1);
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                if (shape.Pixels[(y * Width + x) * 4 + 3] >= 128)
                {
                    left = Math.Min(left, x);
                    top = Math.Min(top, y);
                    right = Math.Max(right, x);
                    bottom = Math.Max(bottom, y);
                }
        if (right < 0)
            throw _page.Fault($"the button \"{button.Name}\" can't be seen on the paper: it goes from -7.6 to 7.6 and from -5.7 to 5.7");
        var corner = new Vector2(left - ButtonMargin, top - ButtonMargin);
        return Felt(corner, new Vector2(right + 1 + ButtonMargin, bottom + 1 + ButtonMargin) - corner);
    }

    private static (Vector2 Corner, Vector2 Size) Felt(Vector2 corner, Vector2 size)
    {
        var felt = Vector2.Max(size, Vector2.One * SmallestSide);
        return ((corner - (felt - size) / 2) * Unit, felt * Unit);
    }

    private static bool IsReadAloud(Thing thing) => thing.Extras.ContainsKey("karaoke");

    private static bool HasLanguages(Thing thing) =>
        thing.Look is PictureLook { Shape.Others.Count: > 0 } or ButtonLook { Normal.Others.Count: > 0 }
        || thing.Children.Any(HasLanguages);

    private object Keep(string layer, string extension, string[] languages, Func<int, byte[]> write)
    {
        var keys = new Table();
        foreach (var (i, language) in languages.Index())
        {
            var name = languages.Length == 1 ? $"{_page.Name}-{layer}" : $"{_page.Name}-{layer}-{language}";
            _page.Files.Add((name + extension, () => write(i)));
            keys[language] = name;
        }
        if (languages.Length == 1)
            return keys[languages[0]]!;
        keys["default"] = keys[languages[0]];
        return keys;
    }

    private static Picture Paint(IEnumerable<Thing> things, string language, float scale = 1)
    {
        var painter = new ThingPainter(language);
        foreach (var thing in things)
            painter.Add(thing, SKMatrix.CreateScale(scale, scale).PreConcat(SKMatrix.CreateTranslation(Width / 2, Height / 2)));
        return PicturePainter.Paint((int)(Width * scale), (int)(Height * scale), painter.PaintOn);
    }

    private static Picture HalfOf(Picture sheet, int left)
    {
        var half = new Picture(Width / 2, Height, new byte[Width / 2 * Height * 4]);
        for (var y = 0; y < Height; y++)
            sheet.Row(y).Slice(left * 4, Width / 2 * 4).CopyTo(half.Row(y));
        return half;
    }

    private Picture PaintText(string language) => Paint(Texts, language, TextSharpness);

    /// <summary>A box for each word, half as fine as the page: red tells the number of the text, green that of the word, from 1.</summary>
    private Picture NumberWords(string language) => PicturePainter.Paint(Width / 2, Height / 2, canvas =>
    {
        foreach (var text in Texts.Where(IsReadAloud))
        {
            var (shape, words) = ((TextLook)text.Look!).Text.In(language);
            canvas.ResetMatrix();
            canvas.Scale(0.5f);
            canvas.Translate(Width / 2 + text.At.X * 100 - shape.Pivot.X, Height / 2 - text.At.Y * 100 - shape.Pivot.Y);
            canvas.Scale(1 / shape.Picture.Scale);
            foreach (var (i, word) in words.Index())
            {
                using var paint = new SKPaint { Color = new SKColor((byte)_numbers[text], (byte)(i + 1), 0), IsAntialias = false };
                canvas.DrawRect(new SKRect(word.Left, word.Top, word.Right, word.Bottom), paint);
            }
        }
    });

    /// <summary>Red tells the number of the button.</summary>
    private Picture NumberButtons()
    {
        var layer = new Picture(Width, Height, new byte[Width * Height * 4]);
        foreach (var (button, shape) in _buttons)
            for (var pixel = 0; pixel < layer.Pixels.Length; pixel += 4)
                if (shape.Pixels[pixel + 3] >= 128)
                    (layer.Pixels[pixel], layer.Pixels[pixel + 3]) = ((byte)_numbers[button], byte.MaxValue);
        return layer;
    }
}
