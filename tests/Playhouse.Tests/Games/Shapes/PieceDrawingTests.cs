using Director;
using Director.Trials;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class PieceDrawingTests : IDisposable
{
    private const float SmallestScale = 0.65f * 1.16f;

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true, ExtraPacks = TrialScenes.Packs });

    public PieceDrawingTests()
    {
        TrialScenes.Register();
        Scenes.Load("PiecesTrial");
        _host.Play(0.5f);
    }

    public static TheoryData<string> Forms => [.. PieceTemplates.Forms];

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(Forms))]
    public void A_shape_fits_its_hole_even_dropped_beside_it_and_a_finger_finds_it(string form)
    {
        var shape = PieceTemplates.Shapes.Find(form)!.Make();
        var hole = PieceTemplates.Holes.Find(form)!.Make();

        Vector2 middle = shape.Transform.Position;
        Assert.All([Vector2.Up, Vector2.Down, Vector2.Left, Vector2.Right],
            way => Assert.True(hole.Get<Collider>()!.Contains(middle + way * 0.7f), $"{way}"));
        var (seen, around) = (PictureOf(shape), PictureOf(hole));
        Assert.InRange((seen.Center - around.Center).Length, 0, 0.02f);
        Assert.InRange(around.Size.X - seen.Size.X, 0.04f, 0.12f);
        var touched = shape.Get<Collider>()!.WorldBounds.Size * SmallestScale;
        Assert.True(MathF.Min(touched.X, touched.Y) > 1.2f, $"{touched}");
    }

    [Fact]
    public void Twelve_that_fly_with_their_trails_make_no_garbage()
    {
        new Driver().Tap("flying");
        _host.Play(6);

        Assert.Equal(0, Garbage.Of(_host.Frame));
    }

    private static Bounds PictureOf(SceneObject piece) => piece.Get<DriftingPiece>()!.mSprite!.WorldBounds;
}
