namespace Stage.Tests;

public sealed class PaintedSurfaceTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Bitmap _painting = new(200, 100);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(3, 1, 100, 50)]
    [InlineData(2, 3, 0, 0)]
    [InlineData(4, 3, 0, 100)]
    [InlineData(4, -1, 200, 100)]
    [InlineData(3, -3, 300, 50)]
    public void A_point_on_a_turned_stretched_sprite_finds_its_pixel(float x, float y, float pixelX, float pixelY)
    {
        var sprite = new SpriteRenderer { Sprite = new Sprite(_painting) };
        var easel = _host.Root.Add("easel", at: (3, 1));
        easel.Transform.Angle = -90;
        easel.Add("painting", sprite).Transform.Scale = (2, 2, 0);

        AssertNear((pixelX, pixelY), sprite.PixelAt((x, y)));
        AssertNear((x, y), sprite.PointOf((pixelX, pixelY)));
    }

    [Fact]
    public void Mirrored_sprites_and_parts_of_a_picture_find_theirs_too()
    {
        var sprite = new SpriteRenderer
        {
            Sprite = new Sprite(_painting, new Rect(100, 0, 50, 50)) { Pivot = (0, 0), PixelsPerUnit = 50 },
            FlipX = true,
        };
        _host.Root.Add("painting", sprite);

        AssertNear((120, 45), sprite.PixelAt((-0.4f, 0.9f)));
        AssertNear((-0.4f, 0.9f), sprite.PointOf((120, 45)));
        Assert.Equal(new Rect(100, 0, 50, 50), sprite.Sprite.Source);
        sprite.Transform.Scale = default;
        AssertNear((100, 0), sprite.PixelAt((3, 3)));
    }

    [Fact]
    public void A_thing_that_is_repainted_stays_as_it_was()
    {
        var drawn = new Sprite(new Texture(500, 500), new Rect(30, 40, 100, 50))
        {
            Pivot = (20, 10),
            PixelsPerUnit = 50,
            Border = (5, 5, 5, 5),
            Outline = [[(0, 0), (1, 0), (0, 1)]],
        };

        var repainted = drawn.Repainted(_painting);

        Assert.Equal((drawn.Shape, drawn.Size, drawn.Outline), (repainted.Shape, repainted.Size, repainted.Outline));
        Assert.Equal((_painting, new Rect(0, 0, 200, 100), (10, 10, 10, 10)), (repainted.Texture, repainted.Source, repainted.Border));
    }

    private static void AssertNear(Vector2 expected, Vector2 actual)
    {
        Assert.Equal(expected.X, actual.X, 0.01f);
        Assert.Equal(expected.Y, actual.Y, 0.01f);
    }
}
