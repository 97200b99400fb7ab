namespace Stage.Tests;

/// <summary>A sprite of 3 x 1 units in the middle of its page, with borders of half a unit to its left and right.</summary>
public sealed class SpriteSizeTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SpriteRenderer _sprite = new()
    {
        Sprite = new Sprite(new Texture(50, 10, new byte[2000]), new Rect(10, 0, 30, 10))
        {
            PixelsPerUnit = 10,
            Pivot = (0, 5),
            Border = (5, 0, 5, 0),
        },
    };

    public SpriteSizeTests()
    {
        _host.Root.Add("camera", new Camera());
        _host.Root.Add("fence", _sprite);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(SpriteMode.Plain, 9, "0-3:10-40")]
    [InlineData(SpriteMode.Sliced, 9, "0-0.5:10-15 0.5-8.5:15-35 8.5-9:35-40")]
    [InlineData(SpriteMode.Sliced, 2, "0-0.5:10-15 0.5-1.5:20-30 1.5-2:35-40")]
    [InlineData(SpriteMode.Frame, 9, "0-0.5:10-15 8.5-9:35-40")]
    [InlineData(SpriteMode.Tiled, 6, "0-0.5:10-15 0.5-2.5:15-35 2.5-4.5:15-35 4.5-5.5:15-25 5.5-6:35-40")]
    [InlineData(SpriteMode.Tiled, 5, "0-0.5:10-15 0.5-2.5:15-35 2.5-4.5:15-35 4.5-5:35-40")]
    [InlineData(SpriteMode.Tiled, 0.5f, "0-0.25:10-15 0.25-0.5:35-40")]
    [InlineData(SpriteMode.Tiled, 0, "")]
    [InlineData(SpriteMode.Tiled, -1, "")]
    public void It_is_cut_stretched_or_repeated_to_its_size(SpriteMode mode, float width, string pieces)
    {
        (_sprite.Mode, _sprite.Size) = (mode, (width, 1));
        _host.Frame();

        var shown = _host.Host.Painter.Picture.Vertices.ToArray().Chunk(4).Select(quad =>
            FormattableString.Invariant($"{quad.Min(v => v.Position.X):0.##}-{quad.Max(v => v.Position.X):0.##}")
            + FormattableString.Invariant($":{quad.Min(v => v.Uv.X) * 50:0.#}-{quad.Max(v => v.Uv.X) * 50:0.#}"));
        Assert.Equal(pieces, string.Join(' ', shown));
    }

    [Theory]
    [InlineData(SpriteMode.Plain, 3)]
    [InlineData(SpriteMode.Sliced, 9)]
    [InlineData(SpriteMode.Tiled, 9)]
    public void A_gradient_runs_over_all_of_its_pieces(SpriteMode mode, float width)
    {
        (_sprite.Mode, _sprite.Size) = (mode, (width, 1));
        _host.Frame();
        Assert.All(_host.Host.Painter.Picture.Vertices.ToArray(), v => Assert.Equal(v.Position.X / width, v.Share.X, 0.001f));
    }

    [Fact]
    public void Bounds_colliders_and_copies_follow_its_size()
    {
        Assert.Equal((3, 1), _sprite.Size);
        _sprite.Mode = SpriteMode.Tiled;
        _sprite.Size = (7, 2);
        _sprite.FlipX = true;
        var collider = new BoxCollider();
        _sprite.SceneObject.Add(collider);

        Assert.Equal(Bounds.Between((-7, -1), (0, 1)), _sprite.WorldBounds);
        Assert.Equal(_sprite.WorldBounds, collider.WorldBounds);
        Assert.Equal((7, 2), _sprite.SceneObject.Copy().Get<SpriteRenderer>()!.Size);
    }

    [Fact]
    public void A_row_of_tiles_makes_no_garbage()
    {
        (_sprite.Mode, _sprite.Size) = (SpriteMode.Tiled, (18, 5));
        Assert.Equal(0, Garbage.Of(_host.Host.Painter.Draw));
    }
}
