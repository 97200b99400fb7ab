namespace Playhouse.Books;

// Lays the pieces out: in a row below the picture, or around it.
public sealed partial class Jigsaw
{
    /// <summary>How high the picture stands above the middle when there is a row below it.</summary>
    private const float RaisedBy = 93;

    /// <summary>The size of a piece in the row.</summary>
    private const float WaitingSize = 160;

    /// <summary>The gap between pieces in the row. A long row ends in the middle of a piece, which shows that more follow.</summary>
    internal const float Spacing = 36;

    /// <summary>The share of its room in the row that a piece covers.</summary>
    internal const float WaitingShare = WaitingSize / (WaitingSize + Spacing);

    /// <summary>The largest size of a piece that lies around the picture.</summary>
    private const float LargestAround = 183.33333f;

    /// <param name="onComplete">Comes once, when all pieces are in their places.</param>
    public void Create(Scene scene, Texture? image, Table data, Material[] atlasMaterials, Action onComplete)
    {
        Clear();
        panelHorizontalLayout.animate = false;
        this.onComplete = onComplete;
        this.image.Texture = image;
        this.image.Material = new Material(scene.data.Get("background_mode", "") == "white" ? whiteImageShader : defaultImageShader);
        this.image.Color = Color.White.WithAlpha(scene.data.GetFloat("background_opacity", 0.25f));
        placeAround = scene.data.Get("place_around", false);
        board.LocalPosition = this.image.Rect.LocalPosition = (0, placeAround ? 0 : RaisedBy, 0);
        panelScrollRect.SceneObject.Active = !placeAround;

        var records = data.GetTables("pieces").ToArray();
        pieces = Array.ConvertAll(records, record => Make(record, records, atlasMaterials));
        foreach (var piece in Shuffled())
            piece.Rect.MoveToFront();
        if (placeAround)
            LayAround(Shuffled(), scene.data.GetFloat("padding", 0) * 0.1f / 0.0305f);
    }

    private Piece Make(Table record, Table[] all, Material[] materials)
    {
        var twin = record.GetInt("duplicate_index", 0);
        var shape = twin < 0 ? record : all[twin];
        var piece = new Piece
        {
            jigsaw = this,
            x = record.GetInt("x", 0),
            y = record.GetInt("y", 0),
            uv0 = Corners(record.GetArray<Vector2>("uv0")),
            width = shape.GetInt("w", 0),
            height = shape.GetInt("h", 0),
            vertices = Corners(shape.GetArray<Vector3>("vertices")),
            uv1 = Corners(shape.GetArray<Vector2>("uv1")),
            opaqueData = shape["opaque_data"] as byte[],
            OnPanel = !placeAround,
            Materials = [materials[record.GetInt("atlas", 0)]],
        };
        if (piece.width <= 0 || piece.height <= 0)
            throw new FormatException($"a piece is {piece.width} x {piece.height} large");
        var overrides = new LayoutOverrides { MinWidth = WaitingSize, MinHeight = WaitingSize };
        var thing = new SceneObject("Piece", LayoutRect.At(Alignment.Center, size: (WaitingSize, WaitingSize)), overrides, piece);
        thing.Layer = board.SceneObject.Layer;
        (placeAround ? board : panelContent).SceneObject.Add(thing);
        return piece;
    }

    private static T[] Corners<T>(T[]? corners) =>
        corners is { Length: 4 } ? corners : throw new FormatException("a piece has no four corners");

    private Piece[] Shuffled()
    {
        Piece[] shuffled = [.. pieces];
        Chance.Shuffle(shuffled);
        return shuffled;
    }

    /// <summary>Evenly along the border: below, at the right, above and at the left.</summary>
    private static void LayAround(Piece[] pieces, float padding)
    {
        var step = MathF.Min(2 * (Size.X + Size.Y) / Math.Max(pieces.Length, 1), 1000);
        var size = MathF.Min(step, LargestAround);
        var half = Size / 2;
        var distance = size / 2 + padding;
        var places = pieces.Select((piece, i) => (Piece: piece, Name: i, Way: step * (i + 0.5f)));
        foreach (var side in places.GroupBy(place => SideOf(place.Way)))
        {
            var (first, last) = (side.First().Way, side.Last().Way);
            foreach (var (piece, name, way) in side)
            {
                // Each side has its line in its middle.
                var along = way - (first + last) / 2;
                piece.SceneObject.Name = $"{name}";
                piece.Rect.Size = (size, size);
                piece.Rect.LocalPosition = side.Key switch
                {
                    0 => (along, -half.Y - distance, 0),
                    1 => (half.X + distance, along, 0),
                    2 => (along, half.Y + distance, 0),
                    _ => (-half.X - distance, along, 0),
                };
            }
        }
    }

    private static int SideOf(float way)
    {
        if (way < Size.X)
            return 0;
        if (way < Size.X + Size.Y)
            return 1;
        return way < 2 * Size.X + Size.Y ? 2 : 3;
    }
}
