namespace Stage;

/// <summary>Hands a picture to the painter in parts.</summary>
internal readonly ref struct ImageBrush(Painter painter, Material? material, Texture texture, Matrix space, Color32 tint)
{
    private readonly Matrix _space = space;

    /// <inheritdoc cref="Sprite.Solid"/>
    public ReadOnlySpan<Rect> Solid { get; init; }

    public void Whole(Rect shape, Rect source) => painter.Quad(material, texture, _space, shape, source, tint, solid: Solid);

    /// <summary>The part that a straight fill shows.</summary>
    public void Part(Rect shape, Rect source, ImageFill fill, float share)
    {
        if (share > 0)
            Piece(Cut(shape, fill, share), Cut(source, fill, share), shape);
    }

    /// <summary>The whole picture, stretched or repeated between its borders.</summary>
    /// <param name="border">Left, bottom, right, top, in the source's pixels.</param>
    /// <param name="scale">From the source's pixels to the shape's.</param>
    public void Sliced(Rect shape, Rect source, Vector4 border, float scale, SpriteMode mode)
    {
        var columns = new Slices(new Slice(shape.X, shape.Right, source.X, source.Right), border.X, border.Z, scale, mode);
        var rows = new Slices(new Slice(shape.Y, shape.Top, source.Y, source.Top), border.Y, border.W, scale, mode);
        for (var row = 0; row < rows.Count; row++)
        {
            var up = rows[row];
            for (var column = 0; column < columns.Count && up.Length > 0; column++)
                if (columns[column] is { Length: > 0 } across && (mode != SpriteMode.Frame || row != 1 || column != 1))
                    Piece(Rect.Between((across.From, up.From), (across.To, up.To)),
                        Rect.Between((across.SourceFrom, up.SourceFrom), (across.SourceTo, up.SourceTo)), shape);
        }
    }

    /// <summary>A sector around the middle, from its top, wide enough to reach the corners.</summary>
    /// <param name="turns">Up to one; negative runs counterclockwise.</param>
    public void Round(Rect shape, Rect source, float turns)
    {
        if (turns == 0)
            return;
        Span<Vertex> vertices = stackalloc Vertex[7];
        Span<ushort> indices = stackalloc ushort[15];
        var way = turns < 0 ? -1 : 1;
        var end = turns * 360;
        vertices[0] = At(shape, source, Vector2.Zero);
        vertices[1] = At(shape, source, OnEdge(0));
        var count = 2;
        // Corners lie at 45, 135... degrees, as the sector runs over a square.
        for (var corner = 45 * way; (end - corner) * way > 0.01f; corner += 90 * way)
            vertices[count++] = At(shape, source, OnEdge(corner));
        vertices[count++] = At(shape, source, OnEdge(end));
        for (var i = 0; i < count - 2; i++)
            (indices[i * 3], indices[i * 3 + 1], indices[i * 3 + 2]) = (0, (ushort)(i + 1), (ushort)(i + 2));
        painter.Triangles(material, texture, vertices[..count], indices[..((count - 2) * 3)]);
    }

    private void Piece(Rect shape, Rect source, Rect whole) => painter.Quad(material, texture, _space, shape, source, tint, whole, Solid);

    private static Rect Cut(Rect all, ImageFill fill, float share) => fill switch
    {
        ImageFill.ToRight => new Rect(all.X, all.Y, all.Width * share, all.Height),
        ImageFill.ToLeft => new Rect(all.Right - all.Width * share, all.Y, all.Width * share, all.Height),
        ImageFill.Up => new Rect(all.X, all.Y, all.Width, all.Height * share),
        _ => new Rect(all.X, all.Top - all.Height * share, all.Width, all.Height * share),
    };

    private static Vector2 OnEdge(float angle)
    {
        var (x, y) = MathF.SinCos(angle * Calc.ToRadians);
        return new Vector2(x, y) / MathF.Max(MathF.Abs(x), MathF.Abs(y));
    }

    /// <param name="square">From (-1, -1) at the lower left to (1, 1).</param>
    private Vertex At(Rect shape, Rect source, Vector2 square)
    {
        var share = (square + Vector2.One) / 2;
        Vector2 at = shape.PointAt(share), pixel = source.PointAt(share);
        return new Vertex(_space.Point(at.X, at.Y), (pixel.X / texture.Width, 1 - pixel.Y / texture.Height), tint) { Share = share };
    }
}
