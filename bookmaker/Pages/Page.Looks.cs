namespace Bookmaker;

// Where the looks of things come from.
public abstract partial class Page
{
    /// <summary>Drawings are made a quarter larger in steps, so that things of nearly the same size share their pictures.</summary>
    private const int StepsOfScale = 4;

    private protected Figure Load(string drawing, float scale)
    {
        var steps = MathF.Ceiling(scale * Sharpness * StepsOfScale);
        return Book.Folder.Load(FileOf(drawing), Math.Clamp(steps / StepsOfScale, 0.25f, 3));
    }

    /// <summary>A picture that fills its frame, with a texture of its own.</summary>
    private protected PictureLook Whole(string drawing)
    {
        var file = FileOf(drawing);
        return new(BookFolder.LoadWhole(file) with { Texture = System.IO.Path.GetFileNameWithoutExtension(file) }, IsWhole: true);
    }

    /// <summary>Keeps a drawing as a picture of its own, and tells the key by which the player finds it.</summary>
    private protected string KeepPicture(string drawing) => KeepPicture(Whole(drawing).Shape.Usual);

    /// <inheritdoc cref="KeepPicture(string)"/>
    private protected string KeepPicture(Shape shape)
    {
        Pictures.Add(shape);
        return shape.Texture!;
    }

    private string FileOf(string drawing) =>
        Book.Folder.FindDrawing(Name, drawing) ?? throw Fault(
            $"there is no drawing {drawing}.svg: draw it in content/books/{Book.Name}/{Name}, or mend its name");

    /// <summary>One picture, with those of its languages: sign.de.svg beside sign.svg.</summary>
    private InEachLanguage<Shape> Flat(string drawing, float scale)
    {
        var others = Book.Languages
            .Where(language => Book.Folder.FindDrawing(Name, $"{drawing}.{language}") != null)
            .ToDictionary(language => language, language => Load($"{drawing}.{language}", scale).Flat());
        return new(Load(drawing, scale).Flat(), others);
    }

    private InEachLanguage<Shape> InLanguages((string Language, string Drawing)[] drawings, float scale)
    {
        var shapes = drawings.ToDictionary(drawing => Book.Language(this, drawing.Language),
            drawing => Load(drawing.Drawing, scale).Flat());
        return new(shapes[drawings[0].Language], shapes);
    }

    private IReadOnlyList<Shape> FramesOf(string[] drawings, float scale)
    {
        if (drawings is [var numbered] && Book.Folder.FindDrawing(Name, numbered) is null)
        {
            var names = Enumerable.Range(1, 99).Select(i => $"{numbered}-{i}");
            drawings = [$"{numbered}-1", .. names.Skip(1).TakeWhile(name => Book.Folder.FindDrawing(Name, name) != null)];
        }
        if (drawings.Length > 1)
            return [.. drawings.Select(drawing => Load(drawing, scale).Flat())];
        var figure = Load(drawings[0], scale);
        if (figure.Variants.Count < 2)
            throw Fault($"{drawings[0]}.svg is a single picture: name several drawings as frames, or give it variants like \"eyes.open\"");
        return [.. figure.Variants.Select(figure.Flat)];
    }

    /// <summary>Gives a thing all the parts of its drawing.</summary>
    private Thing Build(string drawing, Spot at, float scale, float turn, Thing? inside)
    {
        var figure = Load(drawing, scale);
        var hasLanguages = figure.Nodes.Count == 1;
        var things = new Thing[figure.Nodes.Count];
        foreach (var (i, node) in figure.Nodes.Index())
        {
            var look = hasLanguages ? new PictureLook(Flat(drawing, scale))
                : node.Picture is { } picture ? new PictureLook(new Shape(picture, node.Pivot)) : null;
            things[i] = i == 0
                ? new Thing(this, drawing, inside, PlaceOf(figure, scale, at, inside))
                {
                    Look = look,
                    Figure = (figure, 0),
                    Scale = scale,
                    Degrees = turn,
                }
                : new Thing(this, node.Name, things[node.Parent], new Vector2(node.X, node.Y) / 100)
                {
                    Look = look,
                    Figure = (figure, i),
                    IsHidden = node.Hidden,
                };
        }
        return things[0];
    }
}
