namespace Stage.Tests;

public sealed class EmissionShapeTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    public static TheoryData<EmissionShape, Func<Particle, bool>> Shapes => new()
    {
        { new PointShape(), p => p.Position == default },
        { new BoxShape { Size = (4, 2) }, p => MathF.Abs(p.Position.X) <= 2 && MathF.Abs(p.Position.Y) <= 1 && p.Velocity.Y == 1 },
        { new BoxShape { Size = (4, 0), Angle = 90 }, p => MathF.Abs(p.Position.X) < 0.01f && p.Velocity.X < -0.99f },
        { new ConeShape { Opening = 60 }, p => p.Velocity.Y >= 0.86f },
        { new RoundShape { Size = (2, 2) }, p => p.Position.Length <= 1.001f && p.Position.Z == 0 },
        { new RoundShape { Size = (2, 2, 2), IsHollow = true }, p => MathF.Abs(p.Position.Length - 1) < 0.001f },
        { new RoundShape { Size = (2, 2) }, p => Vector3.Dot(p.Position, p.Velocity) >= 0 },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Particles_come_from_their_shape(EmissionShape shape, Func<Particle, bool> fits)
    {
        var particles = Emit(shape);
        Assert.All(particles, p => Assert.True(fits(p), $"{p.Position} {p.Velocity}"));
        Assert.Equal(1, particles.Average(p => p.Velocity.Length), 0.001f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Particles_come_from_the_opaque_pixels_only_even_when_the_card_has_taken_them(bool wasDrawn)
    {
        var sprite = RightHalf();
        if (wasDrawn)
            _host.Host.Painter.Graphics.Upload(sprite.Texture);

        var particles = Emit(new PictureShape { Sprite = sprite });

        Assert.All(particles, p => Assert.True(p.Position.X is >= 0 and <= 0.4f && MathF.Abs(p.Position.Y) <= 0.4f, $"{p.Position}"));
        Assert.True(particles.Max(p => p.Position.X) > 0.3f && particles.Min(p => p.Position.X) < 0.1f);
    }

    [Fact]
    public void They_come_from_where_a_renderer_shows_its_picture()
    {
        var renderer = new SpriteRenderer { Sprite = RightHalf(), FlipX = true };
        _host.Root.Add("car", at: (5, 0), renderer).Transform.Scale = (2, 2, 1);
        Assert.All(Emit(new PictureShape { Renderer = renderer }), p => Assert.InRange(p.Position.X, 4.2f, 5));
    }

    [Fact]
    public void They_can_keep_to_the_outline()
    {
        var inside = Emit(new PictureShape { Sprite = RightHalf(), IsHollow = true })
            .Count(p => p.Position.X is > 0.1f and < 0.3f && MathF.Abs(p.Position.Y) < 0.3f);
        Assert.Equal(0, inside);
    }

    [Fact]
    public void A_clear_picture_gives_none() =>
        Assert.Empty(Emit(new PictureShape { Sprite = new Sprite(new Bitmap(80, 80)) }));

    [Fact]
    public void They_follow_what_is_painted()
    {
        var painting = new Bitmap(100, 100);
        var shape = new PictureShape { Sprite = new Sprite(painting) };
        Assert.Empty(Emit(shape));

        for (var y = 0; y < 20; y++)
            painting.Edit(0, y, 20).Fill(new Color32(255, 0, 0));
        Assert.All(Emit(shape), p => Assert.True(p.Position.X < -0.2f && p.Position.Y < -0.2f));
    }

    private Particle[] Emit(EmissionShape shape)
    {
        var emitter = new ParticleEmitter { Shape = shape, Speed = 1, MaxCount = 200 };
        _host.Root.Add("effect", emitter);
        emitter.Emit(200);
        return emitter.Particles.ToArray();
    }

    /// <summary>0.8 units wide and high.</summary>
    private static Sprite RightHalf() =>
        new(new Texture(80, 80)) { Outline = [[(0, -0.4f), (0.4f, -0.4f), (0.4f, 0.4f), (0, 0.4f)]] };
}
