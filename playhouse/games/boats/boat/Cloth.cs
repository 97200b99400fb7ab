namespace Playhouse.Games.Boats;

/// <summary>
/// Lets the picture of a flag or a cape run in waves, from the edge that is held to the loose one. They are quicker on a quick boat.
/// </summary>
public sealed class Cloth : Component
{
    /// <summary>The way from the edge that is held to the loose one; (1, 0) streams to the right.</summary>
    internal Vector2 _stream;

    /// <summary>How far the loose edge swings, as a share of the cloth's length.</summary>
    internal float _swing = 0.07f;

    private const int Columns = 14;
    private const float Waves = 7;
    private const float CalmPace = 3.5f;
    private const float FullPace = 13;

    private readonly Mesh _mesh = new();
    private BoatAnimatorSync? _sync;
    private Rect _shape;
    private float _phase;

    protected override void OnWake()
    {
        _sync = SceneObject.GetAbove<BoatAnimatorSync>();
        var picture = Get<SpriteRenderer>()!;
        _shape = picture.Sprite!.Shape;
        for (var column = 0; column <= Columns; column++)
            for (var side = 0; side <= 1; side++)
                _mesh.Add(new MeshVertex(default, UvOf(picture.Sprite, PlaceOf(column, side))));
        for (var corner = 0; corner < Columns * 2; corner += 2)
            _mesh.AddQuad(corner, corner + 1, corner + 3, corner + 2);
        SceneObject.Add(new MeshRenderer { Mesh = _mesh, Texture = picture.Sprite.Texture, Order = picture.Order });
        picture.Enabled = false;
        Wave();
    }

    protected override void OnFrame()
    {
        _phase = (_phase + Clock.FrameTime * Calc.Lerp(CalmPace, FullPace, _sync?.Pace ?? 0)) % MathF.Tau;
        Wave();
    }

    private void Wave()
    {
        var across = new Vector2(-_stream.Y, _stream.X);
        var reach = _swing * MathF.Abs(Vector2.Dot(_shape.Size, _stream));
        var vertices = _mesh.Vertices;
        for (var i = 0; i < vertices.Length; i++)
        {
            var share = i / 2 / (float)Columns;
            var wave = MathF.Sin(share * Waves - _phase) * share * reach;
            vertices[i].Position = _shape.PointAt(PlaceOf(i / 2, i % 2)) + across * wave;
        }
    }

    /// <summary>Where a vertex lies, in shares of the picture.</summary>
    private Vector2 PlaceOf(int column, int side)
    {
        var along = column / (float)Columns;
        if (_stream.X + _stream.Y < 0)
            along = 1 - along;
        return _stream.X != 0 ? (along, side) : (side, along);
    }

    private static Vector2 UvOf(Sprite picture, Vector2 place)
    {
        var pixel = picture.Source.PointAt(place);
        return (pixel.X / picture.Texture.Width, pixel.Y / picture.Texture.Height);
    }
}
