namespace Stage.Tests;

public sealed class ParticleEmitterTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    public static TheoryData<string, ParticleEmitter, int> Runs => new()
    {
        { "rate", new() { Rate = 10 }, 10 },
        { "one a second", new() { Rate = 1 }, 1 },
        { "burst and rate", new() { Rate = 10, Burst = 5 }, 15 },
        { "rate with a factor", new() { Rate = 10, RateFactor = 0.5f }, 5 },
        { "longer", new() { Rate = 10, Duration = 1.5f }, 15 },
        { "more than fit", new() { Rate = 200, MaxCount = 50 }, 50 },
        { "switched off", new() { Rate = 10, Burst = 5, Emits = false }, 0 },
        { "loops", new() { Burst = 5, Loops = true, Duration = 0.8f }, 15 },
        { "later than we look", new() { Rate = 10, Burst = 5, StartDelay = 3 }, 0 },
        { "at double speed", new() { Burst = 5, StartDelay = 3, SimulationSpeed = 2 }, 5 },
        { "only when told", new() { Burst = 5, PlayOnEnable = false }, 0 },
        { "stillborn", new() { Burst = 5, Life = 0 }, 0 },
    };

    [Theory]
    [MemberData(nameof(Runs))]
    public void A_run_makes_as_many_as_its_settings_say(string name, ParticleEmitter emitter, int made)
    {
        if (name != "loops")
            emitter.Loops = false;
        if (emitter.Life != 0)
            emitter.Life = 99;
        _host.Root.Add(name, emitter);
        _host.Play(2);
        Assert.Equal(made, emitter.Count);
    }

    [Fact]
    public void It_plays_until_the_last_particle_is_gone_and_child_effects_with_it()
    {
        var (parent, child) = AddPair(new() { Rate = 60, Life = 0.5f }, new() { Rate = 60, Life = 1 });
        _host.Play(1);
        Assert.True(parent.IsPlaying);

        parent.Stop();
        _host.Play(0.6f);
        Assert.Equal((0, true, true), (parent.Count, child.Count > 0, parent.IsPlaying));
        _host.Play(0.5f);
        Assert.Equal((0, false), (child.Count, parent.IsPlaying));

        parent.Play();
        _host.Play(0.1f);
        Assert.Equal((6, 6), (parent.Count, child.Count));
    }

    [Fact]
    public void Pausing_holds_everything_clearing_takes_the_living_and_restarting_does_all_again()
    {
        var (parent, child) = AddPair(new() { Burst = 3, Life = 9 }, new() { Burst = 2, Rate = 10, Life = 9, Duration = 9 });
        _host.Play(0.5f);

        parent.Pause();
        var age = child.Particles[0].Age;
        _host.Play(1);
        Assert.Equal((3, 7, age), (parent.Count, child.Count, child.Particles[0].Age));

        parent.Play();
        parent.Clear();
        _host.Play(0.5f);
        Assert.Equal((0, 5), (parent.Count, child.Count));

        parent.Restart();
        _host.Frame();
        Assert.Equal((3, 2), (parent.Count, child.Count));
    }

    [Fact]
    public void What_was_paused_after_its_last_particle_came_only_goes_on()
    {
        var emitter = Add(new() { Burst = 3, Life = 0.5f, Loops = false, Duration = 0.1f });
        _host.Play(0.3f);
        emitter.Pause();
        emitter.Play();
        _host.Play(0.1f);
        Assert.Equal(3, emitter.Count);
        _host.Play(0.2f);
        Assert.False(emitter.IsPlaying);
    }

    [Fact]
    public void A_child_effect_that_is_switched_off_stays_out()
    {
        var (parent, child) = AddPair(new() { Burst = 1, Life = 0.1f, Loops = false, Duration = 0.1f, PlayOnEnable = false },
            new() { Rate = 60, PlayOnEnable = false });
        child.Enabled = false;
        parent.Play();
        _host.Play(0.3f);
        child.Enabled = true;
        _host.Play(0.1f);
        Assert.Equal((false, 0), (parent.IsPlaying, child.Count));
    }

    [Fact]
    public void A_finished_effect_can_put_its_object_away_until_it_is_needed_again()
    {
        var (parent, _) = AddPair(
            new() { Burst = 1, Life = 0.2f, Loops = false, Duration = 0.1f, DeactivatesWhenDone = true },
            new() { Burst = 1, Life = 0.6f, Loops = false, Duration = 0.1f });
        _host.Play(0.5f);
        Assert.True(parent.SceneObject.Active);
        _host.Play(0.3f);
        Assert.False(parent.SceneObject.Active);

        parent.SceneObject.Active = true;
        _host.Play(0.1f);
        Assert.Equal((true, 1), (parent.SceneObject.Active, parent.Count));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_effect_can_begin_as_if_it_had_run_for_a_while(bool asSetting)
    {
        var emitter = Add(new() { Rate = 10, Life = 2, PrewarmTime = asSetting ? 5 : 0 });
        if (!asSetting)
            emitter.Simulate(5);
        _host.Frame();
        Assert.InRange(emitter.Count, 19, 21);
    }

    [Fact]
    public void Particles_come_from_where_the_emitter_is_seen_in_the_same_frame()
    {
        var emitter = Add(new() { Rate = 60, Life = 9 });
        emitter.SceneObject.Add(new LateMover());
        _host.Play(0.5f);
        var behind = emitter.Transform.Position.X - emitter.Particles[^1].Position.X;
        Assert.InRange(behind, 0, 0.499f);
    }

    [Fact]
    public void A_trail_is_even_however_fast_the_emitter_goes()
    {
        var emitter = Add(new() { RatePerUnit = 4, Life = 9 });
        _host.Frame();
        emitter.Transform.Position = (2, 0);
        _host.Frame();

        var places = emitter.Particles.ToArray().Select(p => MathF.Round(p.Position.X, 3));
        Assert.Equal([0.125f, 0.375f, 0.625f, 0.875f, 1.125f, 1.375f, 1.625f, 1.875f], places);
    }

    [Fact]
    public void Beginning_anew_elsewhere_leaves_no_trail_to_there()
    {
        var emitter = Add(new() { RatePerUnit = 4, Life = 9 });
        _host.Frame();
        emitter.Stop();
        emitter.Transform.Position = (50, 0);
        emitter.Play();
        _host.Frame();
        Assert.Equal(0, emitter.Count);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 5)]
    public void Particles_stay_in_the_world_or_move_along(bool inWorld, float x)
    {
        var emitter = Add(new() { InWorld = inWorld, Burst = 1, Life = 9 });
        _host.Frame();
        emitter.Transform.Position = (5, 0);
        _host.Frame();
        Assert.Equal(x, emitter.PlaceOf(emitter.Particles[0]).X);

        emitter.InWorld = !inWorld;
        Assert.Equal(0, emitter.Count);
    }

    [Fact]
    public void Detached_from_its_parent_it_keeps_its_place_and_its_particles()
    {
        var parent = _host.Root.Add("cloud", at: (3, 2));
        parent.Transform.Scale = (2, 2, 1);
        var emitter = new ParticleEmitter { InWorld = false, Burst = 1, Life = 9 };
        parent.Add("rain", at: (1, 0), emitter);
        _host.Frame();

        emitter.Transform.SetParent(null);
        parent.Destroy();
        _host.Frame();

        Assert.Equal(new Vector3(5, 2), emitter.PlaceOf(emitter.Particles[0]));
    }

    [Fact]
    public void A_popped_bubble_ends_and_fires_a_child_effect_where_it_was()
    {
        var (bubbles, splash) = AddPair(new() { Burst = 3, Loops = false, Shape = new BoxShape { Size = (9, 9) }, Life = 9 },
            new() { Life = 9 });
        _host.Frame();

        ref var bubble = ref bubbles.Particles[1];
        var (place, number) = (bubble.Position, bubble.Number);
        bubble.Age = bubble.Life;
        splash.EmitAt(bubbles.PlaceOf(bubble), 4);
        _host.Frame();

        Assert.DoesNotContain(bubbles.Particles.ToArray(), p => p.Number == number);
        Assert.Equal((2, 4), (bubbles.Count, splash.Count));
        Assert.All(splash.Particles.ToArray(), p => Assert.Equal(place, p.Position));
    }

    [Fact]
    public void A_copy_has_the_settings_and_none_of_the_particles()
    {
        var thing = _host.Root.Add("car", new SpriteRenderer { Sprite = Pictures.Plain(Color.White) });
        var emitter = new ParticleEmitter
        {
            Shape = new PictureShape { Renderer = thing.Get<SpriteRenderer>() },
            Velocity = ((-1, 1), 2),
            Burst = 5,
            Life = (8, 9),
        };
        thing.Add("foam", emitter);
        _host.Frame();

        var copy = thing.Copy();
        var copied = copy.Child(0).Get<ParticleEmitter>()!;
        copied.Velocity.Y = 7;

        Assert.Equal((0, 5, new RandomRange(8, 9)), (copied.Count, copied.Burst, copied.Life));
        Assert.Same(copy.Get<SpriteRenderer>(), ((PictureShape)copied.Shape).Renderer);
        Assert.Equal((new OverLife(-1, 1), 2), (copied.Velocity.X, emitter.Velocity.Y));
    }

    [Fact]
    public void Particles_end_on_what_they_hit_and_tell_of_it_each_once()
    {
        ObjectLayers.Name(9, "roof");
        var rain = Add(new() { Burst = 3, Life = 9, Loops = false, Velocity = (0, -2), HitLayers = ObjectLayers.Mask("roof") });
        var hits = rain.SceneObject.Add(new Hits());
        _host.Root.Add("bird", at: (0, -1), new BoxCollider { Size = (1, 0.5f) });
        var roof = _host.Root.Add("roof", at: (0, -2), new BoxCollider { Size = (1, 0.5f), IsTrigger = true });
        roof.Layer = 9;

        _host.Play(0.7f);
        Assert.Equal((3, 0), (rain.Count, hits.Of.Count));
        _host.Play(0.4f);
        Assert.Equal(0, rain.Count);
        Assert.Equal(["roof", "roof", "roof"], hits.Of);

        // In one long frame it would be above the roof, and in the next one below.
        rain.Velocity = (0, -12);
        rain.Emit(1);
        _host.Host.Frame(0.1f);
        _host.Host.Frame(0.1f);
        Assert.Equal(4, hits.Of.Count);
    }

    [Fact]
    public void A_steady_frame_makes_no_garbage()
    {
        _host.Root.Add("camera", new Camera());
        Add(new()
        {
            Sprites = [Pictures.Plain(Color.White)],
            Rate = 100,
            Life = 0.5f,
            Speed = 2,
            Force = (0, -9),
            SizeOverLife = Curve.Line((0, 1), (1, 0)),
            ColorOverLife = new Gradient(Color.White, Color.Clear),
        });
        _host.Play(1);
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.2f)));
    }

    private ParticleEmitter Add(ParticleEmitter emitter)
    {
        _host.Root.Add("effect", emitter);
        return emitter;
    }

    private (ParticleEmitter Parent, ParticleEmitter Child) AddPair(ParticleEmitter parent, ParticleEmitter child)
    {
        _host.Root.Add("effect", parent).Add("more", child);
        return (parent, child);
    }

    private sealed class Hits : Component, IParticleHit
    {
        public List<string> Of { get; } = [];

        public void OnParticleHit(Collider other) => Of.Add(other.SceneObject.Name);
    }

    private sealed class LateMover : Component
    {
        protected internal override void OnLateFrame() => Transform.Position += (0.5f, 0, 0);
    }
}
