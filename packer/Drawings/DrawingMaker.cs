/*
 * Turns a source file, SVG or pixels, into a Drawing that is fit for the atlas. An SVG with parts
 * takes three steps that build on each other: DrawRuns makes the pictures, FindPivots derives
 * missing pivots from their bounds, and AddNode flattens the tree into a list with positions
 * relative to the parent's pivot. Files without parts become one whole picture instead. Each way
 * ends in Finish, which sets the folder and refuses a drawing that is empty or too large.
 */
using SkiaSharp;

namespace Packer;

/// <summary>Makes pictures and parts from a source file.</summary>
internal static class DrawingMaker
{
    /// <summary>Up to this size, in logical pixels, a drawing with parts is packed as one picture too.</summary>
    private const int WholeUpTo = 400;

    public static Drawing Make(string name, string file, string folder, PackSettings settings)
    {
        var scale = settings.ScaleOf(name);
        var drawing = Path.GetExtension(file).Equals(".svg", StringComparison.OrdinalIgnoreCase)
            ? FromSvg(SvgDrawing.Load(name, file), scale, settings.IsWhole(name))
            : FromPixels(name, file, scale);
        if (drawing.Whole != null)
            drawing.Whole.Repeats = settings.Repeats(name);
        return Finish(drawing, file, folder);
    }

    public static Drawing Make(SvgDrawing svg, string folder, float scale = 1, bool? isWhole = null) =>
        Finish(FromSvg(svg, scale, isWhole), svg.File, folder);

    private static Drawing Finish(Drawing drawing, string file, string folder)
    {
        drawing.Folder = folder;
        if (!drawing.Pictures.Any())
            throw new PackError(PackError.Unreadable, file, "The drawing shows nothing");
        if (drawing.Pictures.FirstOrDefault(p => !Atlas.Fits(p)) is { } large)
            throw new PackError(PackError.TooLarge, file,
                $"A picture of {large.Width} x {large.Height} pixels fits no texture: draw it smaller, or in parts");
        return drawing;
    }

    private static Drawing FromSvg(SvgDrawing svg, float scale, bool? isWhole)
    {
        // A slice on the root keeps the drawing in one piece: its parts are passed over and nodes
        // stays empty, so that Whole is made whatever isWhole says.
        var stretched = svg.Root.Slice != null;
        var origin = svg.Root.Pivot!.Value;
        var nodes = new List<Node>();
        if (svg.HasParts && !stretched)
        {
            DrawRuns(svg, svg.Root, scale);
            FindPivots(svg.Root, origin);
            AddNode(nodes, svg.Root, -1, origin, hidden: false);
        }

        // When there are nodes, isWhole decides on the whole picture, and the size only if that is
        // null: 400 x 300 gets one, 401 x 300 does not.
        return new Drawing(svg.Root.Name)
        {
            Width = svg.Width,
            Height = svg.Height,
            Origin = origin,
            Nodes = nodes,
            Whole = nodes.Count == 0 || (isWhole ?? MathF.Max(svg.Width, svg.Height) <= WholeUpTo) ? Whole(svg, scale) : null,
        };
    }

    private static void DrawRuns(SvgDrawing svg, Part part, float scale)
    {
        foreach (var item in part.Items)
        {
            if (item.Part != null)
                DrawRuns(svg, item.Part, scale);
            else
                item.Picture = Rasterizer.Cut(svg, item.Shapes!, scale);
        }

        // Cut leaves a clear pixel around each picture, which moves the slice lines one pixel
        // inward: a side of 10 at scale 2 becomes 21. The whole picture has no such border, so its
        // slice is only scaled.
        if (part.Slice is { } slice)
            foreach (var picture in part.Items.Select(i => i.Picture).OfType<Picture>())
                picture.Slice = [.. slice.Select(side => side * scale + 1)];
    }

    /// <summary>A part without a pivot turns about the middle of what it draws; an empty one stands where its parent turns.</summary>
    private static void FindPivots(Part part, (float, float) parent)
    {
        if (part.Pivot is null)
        {
            // Corners are in drawing units but sizes in pixels, hence the division: a corner at 20
            // with 60 pixels at scale 2 reaches to 50, which puts the middle at 35.
            var drawn = Drawn(part).ToList();
            part.Pivot = drawn.Count == 0 ? parent : (
                (drawn.Min(p => p.Corner.X) + drawn.Max(p => p.Corner.X + p.Width / p.Scale)) / 2,
                (drawn.Min(p => p.Corner.Y) + drawn.Max(p => p.Corner.Y + p.Height / p.Scale)) / 2);
        }
        foreach (var child in part.Children)
            FindPivots(child, part.Pivot.Value);
    }

    private static IEnumerable<Picture> Drawn(Part part) =>
        part.Items.SelectMany(i => i.Part != null ? Drawn(i.Part) : i.Picture != null ? [i.Picture] : []);

    private static void AddNode(List<Node> nodes, Part part, int parent, (float X, float Y) parentPivot, bool hidden)
    {
        var pivot = part.Pivot!.Value;
        // The part's own node carries a picture only if one comes before the first child part;
        // runs that drew nothing are skipped. Otherwise it has none, and the later runs get nodes
        // of their own.
        var own = part.Items.FirstOrDefault(i => i.Part != null || i.Picture != null)?.Picture;
        var index = nodes.Count;
        // Y turns upwards here: with the parent's pivot at (100, 100) and the part's at (120, 70),
        // the node stands at (20, 30).
        nodes.Add(new Node(part.Name, parent, pivot.X - parentPivot.X, parentPivot.Y - pivot.Y, own, hidden, Run: false) { Pivot = pivot });

        var places = new HashSet<string>();
        // Further runs are numbered from ~2 on, even where the part's own node has no picture.
        var runs = 1;
        foreach (var item in part.Items)
        {
            // Of child parts that share a place only the first shows: after mouth.open, mouth.shut
            // is hidden. A name without a dot has no place and is not hidden.
            if (item.Part is { } child)
                AddNode(nodes, child, index, pivot, hidden: Part.PlaceOf(child.Name) is { } place && !places.Add(place));
            else if (item.Picture != null && item.Picture != own)
                nodes.Add(new Node($"{part.Name}~{++runs}", index, 0, 0, item.Picture, Hidden: false, Run: true) { Pivot = pivot });
        }
    }

    private static Picture? Whole(SvgDrawing svg, float scale)
    {
        var picture = Rasterizer.Whole(svg, svg.AsShown(), scale);
        if (!picture.Pixels.AsSpan().ContainsAnyExcept((byte)0))
            return null;
        if (svg.Root.Slice is { } slice)
            picture.Slice = [.. slice.Select(side => side * scale)];
        return picture;
    }

    private static Drawing FromPixels(string name, string file, float scale)
    {
        using var codec = SKCodec.Create(file) ?? throw new PackError(PackError.Unreadable, file, "The picture can't be read");
        var size = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(size);
        if (codec.GetPixels(size, bitmap.GetPixels()) != SKCodecResult.Success)
            throw new PackError(PackError.Unreadable, file, "The picture is damaged");
        var (width, height) = (size.Width / scale, size.Height / scale);
        return new Drawing(name)
        {
            Width = width,
            Height = height,
            Origin = (width / 2, height / 2),
            Whole = new Picture(size.Width, size.Height, bitmap.GetPixelSpan().ToArray()) { Scale = scale },
        };
    }
}
