namespace Playhouse.Books;

/// <summary>One page that curls over a slanted line, as if pulled at its lower right corner.</summary>
public sealed class PageFlip : MeshImage
{
    private const int COLUMNS = 20;
    private const int ROWS = 20;

    /// <summary>The mesh has a front and a back at each place, and only what faces the reader may be seen.</summary>
    private static readonly Shader _shader = new("BookPlayer/PageFlip", """
        vec4 shade()
        {
            // The second coordinates lie flat: where they run the other way on the screen, the paper shows its back.
            float turned = determinant(mat2(dFdx(share), dFdy(share))) * sign(frame.x * frame.y);
            bool isBack = tint.b > 0.0;
            if (isBack != turned < 0.0)
                discard;
            float steepness = clamp(1365.0 * 768.0 * abs(frame.x * frame.y) / max(abs(turned), 0.001), 0.0, 1.0);
            vec3 page = picture().rgb;
            vec3 color = isBack ? mix(vec3(1.0, 0.98, 0.93), page, tint.a) : page;
            return vec4(color * mix(0.7, 1.0, sqrt(steepness)), 1.0);
        }
        """,
        ShaderProperty.MainTexture);

    // The shader tells the sides by their colors.
    private static readonly Color32 _front = new(255, 255, 0, 255);
    private static readonly Color32 _back = new(255, 255, 204, 51);

    /// <summary>Lies below the page, along its fold.</summary>
    internal LayoutRect? shadowTransform;

    private readonly Vector3[] _points = new Vector3[COLUMNS * ROWS];
    private readonly Vector3[] _normals = new Vector3[COLUMNS * ROWS];
    private float _time;
    private Rect _uvRect = new(0, 0, 1, 1);

    /// <summary>How far it is turned: 0 lies flat, at 1 it is gone to the left.</summary>
    public float Time
    {
        get => _time;
        set
        {
            value = Calc.Clamp01(value);
            if (_time == value)
                return;
            _time = value;
            Fold();
        }
    }

    public Texture? texture
    {
        get => Texture;
        set => Texture = value;
    }

    /// <summary>The part of the texture that is the page.</summary>
    public Rect uvRect
    {
        get => _uvRect;
        set
        {
            _uvRect = value;
            Fold();
        }
    }

    /// <summary>The angle of the line over which the page folds, in radians.</summary>
    private float FoldAngle => Calc.Lerp(-6.25f, -4.5f, _time);

    /// <summary>Gives the page the size of its picture.</summary>
    public void SetNativeSize()
    {
        if (Texture == null)
            return;
        Rect.UpperAnchor = Rect.LowerAnchor;
        Rect.Size = (MathF.Round(Texture.Width * _uvRect.Width), MathF.Round(Texture.Height * _uvRect.Height));
    }

    protected override void OnWake()
    {
        Material = new Material(_shader);
        Rect.Resized.Add(Fold);
        Fold();
    }

    private void Fold()
    {
        Mesh ??= new Mesh();
        Mesh.Clear();
        var size = Rect.Size;
        var corner = -Vector2.Scale(size, Rect.Pivot);
        var (sin, cos) = MathF.SinCos(FoldAngle);
        var along = new Vector2(cos, sin);
        var origin = new Vector2(Calc.Lerp(0, -500, _time) - 0.6f * size.X, -0.75f * size.Y);
        var (feet, curled) = (Vector2.Zero, 0);
        for (var i = 0; i < _points.Length; i++)
        {
            var flat = corner + new Vector2(i % COLUMNS * size.X / (COLUMNS - 1), i / COLUMNS * size.Y / (ROWS - 1));
            var foot = origin + along * Vector2.Dot(flat - origin, along);
            if (foot.X < flat.X)
            {
                (_points[i], _normals[i]) = Curl(flat, foot, (foot - origin).Length);
                feet += foot;
                curled++;
            }
            else
            {
                (_points[i], _normals[i]) = (flat, -Vector3.Forward);
            }
        }
        AddQuads(corner, size);
        if (shadowTransform != null)
            PlaceShadow(curled == 0 ? Vector2.Zero : feet / curled, along);
    }

    /// <summary>Around a cone that gets wider along the fold; what is longer than half a turn lies flat, on its back.</summary>
    private static (Vector3 Point, Vector3 Normal) Curl(Vector2 flat, Vector2 foot, float way)
    {
        var radius = way / 10 + 10;
        var length = (foot - flat).Length;
        var towards = (foot - flat) / length;
        var bent = MathF.Min(length, MathF.PI * radius);
        var (sin, cos) = MathF.SinCos(bent / radius);
        var depth = -radius * (1 - cos);
        var point = (foot - towards * (radius * sin) + towards * (length - bent)) * (1 - depth / 3000);
        return (new Vector3(point.X, point.Y, depth), new Vector3(sin * towards.X, sin * towards.Y, -cos).Normalized);
    }

    /// <summary>Adds both sides of the page, with what lies on top last.</summary>
    private void AddQuads(Vector2 corner, Vector2 size)
    {
        for (var row = ROWS - 2; row >= 0; row--)
            for (var column = 0; column < COLUMNS - 1; column++)
            {
                var (low, high) = (row * COLUMNS + column, (row + 1) * COLUMNS + column);
                AddQuad(_front, 1, [low, high, high + 1, low + 1]);
                AddQuad(_back, -1, [low, low + 1, high + 1, high]);
            }

        void AddQuad(Color32 color, float side, ReadOnlySpan<int> points)
        {
            var first = Mesh!.VertexCount;
            foreach (var i in points)
            {
                var share = new Vector2(i % COLUMNS / (COLUMNS - 1f), i / COLUMNS / (ROWS - 1f));
                Mesh.Add(new MeshVertex(_points[i], _uvRect.PointAt(share))
                {
                    SecondUv = corner + Vector2.Scale(size, share),
                    Color = color,
                    Normal = _normals[i] * side,
                });
            }
            Mesh.AddQuad(first, first + 1, first + 2, first + 3);
        }
    }

    private void PlaceShadow(Vector2 foot, Vector2 along)
    {
        shadowTransform!.Angle = FoldAngle * Calc.ToDegrees - 90 - 7;
        shadowTransform.LocalPosition = new Vector3(foot.X + 200 * along.Y, foot.Y - 200 * along.X, 1);
    }
}
