using Director;
using Playhouse.Painting;

namespace Playhouse.Tests.Painting;

/// <summary>A white picture in the middle of the screen, to be painted on by fingers that are placed by its pixels.</summary>
internal sealed class PaintRig : IDisposable
{
    public static readonly Color32 White = new(255, 255, 255);
    public static readonly Color32 Black = new(0, 0, 0);
    public static readonly Color32 Red = new(255, 0, 0);

    /// <summary>Fingers other than the mouse.</summary>
    public const int Skin = 1;

    public PaintRig(int width = 200, int height = 100)
    {
        Picture = new Bitmap(width, height);
        Picture.Fill(White);
        Host.Root.Add("Camera", new Camera());
        Paint = new MagicPaint { _PaintTexture = Picture };
        Host.Root.Add("Paint", new MeshRenderer(), new MeshCollider(), Paint);
    }

    public TestHost Host { get; } = new();
    public Driver Driver { get; } = new();
    public Bitmap Picture { get; }
    public MagicPaint Paint { get; }

    public SoundSource Loop => Paint.SceneObject.Child("Audio")!.Get<SoundSource>()!;

    /// <summary>The places of all pixels that are no longer white, row by row from the bottom: "3,0 4,0 3,1".</summary>
    public string Painted => string.Join(' ',
        from y in Enumerable.Range(0, Picture.Height)
        from x in Enumerable.Range(0, Picture.Width)
        where Picture[x, y] != White
        select $"{x},{y}");

    /// <summary>The lowest one first, with "#" where something was painted.</summary>
    public IEnumerable<string> Rows =>
        Picture.Pixels.ToArray().Chunk(Picture.Width)
            .Select(row => string.Concat(row.Select(pixel => pixel == White || pixel.A == 0 ? '.' : '#')));

    /// <summary>A brush or pattern of one color.</summary>
    public static Sprite Plain(Color32 color, int width = 1, int height = 1)
    {
        var pixels = new Bitmap(width, height);
        pixels.Fill(color);
        return new Sprite(pixels);
    }

    /// <summary>On the screen, the middle of a pixel of the picture.</summary>
    public Vector2 At(float x, float y) => new(960.5f - Picture.Width / 2f + x, 540.5f - Picture.Height / 2f + y);

    public void Touch(float x, float y) => Driver.Tap(At(x, y), Skin);

    /// <summary>From place to place, each in one frame.</summary>
    public void Draw(int finger, params ReadOnlySpan<(float X, float Y)> way)
    {
        Driver.Press(At(way[0].X, way[0].Y), finger);
        foreach (var (x, y) in way[1..])
            Driver.Send(PointerInputKind.Move, At(x, y), finger);
        Driver.Release(finger);
    }

    public void Dispose() => Host.Dispose();
}
