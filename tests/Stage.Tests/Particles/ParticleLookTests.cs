namespace Stage.Tests;

public sealed class ParticleLookTests : IDisposable
{
    private readonly TestHost _host = new();

    public ParticleLookTests() => _host.Root.Add("camera", new Camera());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Size_and_color_follow_their_course_from_birth_to_end()
    {
        var emitter = Add(new()
        {
            Size = 2,
            SizeOverLife = Curve.Line((0, 1), (1, 0)),
            StartColor = new Color(1, 0, 0),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.5f, 1), (1, 0)] },
        });

        Assert.Equal((1.5f, new Color32(128, 0, 0, 128)), Seen(emitter, 0.25f));
        Assert.Equal((0.5f, new Color32(128, 0, 0, 128)), Seen(emitter, 0.75f));
    }

    [Theory]
    [InlineData(false, 64)]
    [InlineData(true, 0)]
    public void It_is_tinted_and_faded_with_its_groups_and_can_add_its_light(bool isAdditive, byte alpha)
    {
        var emitter = Add(new() { IsAdditive = isAdditive, Color = new Color(0, 1, 0, 0.5f) });
        emitter.SceneObject.Add(new UiGroup { Alpha = 0.5f });
        Assert.Equal(new Color32(0, 64, 0, alpha), Seen(emitter, 0).Color);
    }

    [Fact]
    public void Each_particle_shows_a_picture_of_the_list_or_the_mesh()
    {
        Sprite[] pictures = [Pictures.Plain(Color.White), Pictures.Plain(Color.Black)];
        var emitter = Add(new() { Burst = 20 });
        emitter.Sprites = pictures;
        _host.Frame();
        var shown = _host.Host.Painter.Picture.Calls.ToArray().Select(s => s.Texture!);
        Assert.Equal(pictures.Select(p => p.Texture).ToHashSet(), shown.ToHashSet());

        emitter.Mesh = new Mesh();
        for (var i = 0; i < 3; i++)
            emitter.Mesh.Add(new MeshVertex((i, i * i)));
        emitter.Mesh.AddTriangle(0, 1, 2);
        _host.Frame();
        Assert.Equal(20 * 3, _host.Host.Painter.Picture.Vertices.Length);
    }

    [Fact]
    public void Factors_can_be_changed_for_a_while_and_keys_at_any_time()
    {
        var curve = Curve.Line((0, 1), (1, 1));
        var emitter = Add(new() { SizeOverLife = curve });
        var usual = emitter.SizeOverLife;
        emitter.SizeOverLife = usual with { Factor = 3 };
        Assert.Equal(3, Seen(emitter, 0.5f).Width);
        emitter.SizeOverLife = usual;
        Assert.Equal(1, Seen(emitter, 0.5f).Width);
        curve[0] = (0, 5);
        Assert.Equal(5, Seen(emitter, 0).Width);
    }

    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 3)]
    [InlineData(true, 0)]
    [InlineData(false, 0)]
    public void All_grows_and_shrinks_with_the_object(bool inWorld, float scale)
    {
        var emitter = Add(new() { InWorld = inWorld, Shape = new ConeShape { Opening = 0 }, Speed = 1, Velocity = (2, 0), Life = 9 });
        emitter.Transform.Scale = (scale, scale, 1);
        emitter.Restart();
        _host.Frame();
        _host.Play(0.5f);

        var place = emitter.PlaceOf(emitter.Particles[0]);
        Assert.Equal((scale, scale / 2), (place.X, place.Y), (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.01f);
        Assert.Equal(scale, Seen(emitter, 0.5f).Width, 0.001f);
    }

    [Fact]
    public void Particles_are_moved_by_their_speed_their_velocity_and_their_force()
    {
        var emitter = Add(new()
        {
            Shape = new ConeShape { Opening = 0 },
            Speed = 2,
            Velocity = (1, 0),
            Force = (0, -4),
            Spin = 90,
            Life = 9,
        });
        _host.Play(1);
        var particle = emitter.Particles[0];
        Assert.Equal(new Vector3(1, 0), new Vector3(MathF.Round(particle.Position.X, 1), MathF.Round(particle.Position.Y, 1)));
        Assert.Equal((90, -2), (MathF.Round(particle.Angle), MathF.Round(particle.Velocity.Y)));
    }

    [Fact]
    public void Each_particle_makes_its_own_of_a_range_and_keeps_to_it()
    {
        var emitter = Add(new() { Burst = 50, Velocity = ((-1, 1), (-1, 1)), Life = 9 });
        _host.Play(0.5f);
        var early = emitter.Particles.ToArray();
        _host.Play(0.5f);
        var late = emitter.Particles.ToArray();

        Assert.True(early.Max(p => p.Position.X) > 0.3f && early.Min(p => p.Position.X) < -0.3f);
        Assert.All(early.Zip(late), pair => Assert.Equal(pair.First.Position.X * 2, pair.Second.Position.X, 0.05f));
        Assert.Contains(early, p => p.Position.X * p.Position.Y < -0.02f);
    }

    [Fact]
    public void Cameras_see_it_wherever_its_particles_are()
    {
        var emitter = Add(new() { Life = 9 });
        emitter.Transform.Position = (100, 0);
        _host.Frame();
        Assert.True(emitter.IsVisible);
        emitter.Restart();
        _host.Frame();
        Assert.False(emitter.IsVisible);
        _host.Play(0.5f);
        Assert.InRange(emitter.Particles[0].Age, 0.45f, 0.55f);
    }

    [Fact]
    public void Start_colors_are_one_or_between_two_or_out_of_gradients()
    {
        Color red = new(1, 0, 0), blue = new(0, 0, 1), black = Color.Black;
        var emitter = Add(new() { MaxCount = 1000 });

        Assert.All(Born(red), c => Assert.Equal(red, c));
        Assert.All(Born((black, red)), c => Assert.Equal((0, 0), (c.G, c.B)));
        Assert.All(Born(new Gradient(red, blue)), c => Assert.Equal(1, c.R + c.B, 0.001f));
        Assert.All(Born((new Gradient(red, red), new Gradient(black, black))), c => Assert.Equal((0, 0), (c.G, c.B)));

        IEnumerable<Color> Born(RandomColor colors)
        {
            emitter.StartColor = colors;
            emitter.Clear();
            emitter.Emit(40);
            var born = emitter.Particles.ToArray().Select(p => p.Color).ToArray();
            Assert.True(colors == red || born.Distinct().Count() > 20);
            return born;
        }
    }

    private ParticleEmitter Add(ParticleEmitter emitter)
    {
        emitter.Sprites = [Pictures.Plain(Color.White)];
        if (emitter.Burst == 0)
            emitter.Burst = 1;
        emitter.Loops = false;
        _host.Root.Add("effect", emitter);
        _host.Frame();
        return emitter;
    }

    /// <summary>How its first particle is drawn at this share of its life.</summary>
    private (float Width, Color32 Color) Seen(ParticleEmitter emitter, float share)
    {
        ref var particle = ref emitter.Particles[0];
        particle.Age = particle.Life * share;
        _host.Host.Painter.Draw();
        var corners = _host.Host.Painter.Picture.Vertices;
        return corners.Length == 0 ? default : ((corners[3].Position - corners[0].Position).Length, corners[0].Color);
    }
}
