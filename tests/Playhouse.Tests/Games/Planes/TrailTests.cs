using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What a plane leaves behind it in the air.</summary>
public sealed class TrailTests : IDisposable
{
    private static readonly Color _paint = new(1, 0, 0);
    private static readonly Gradient _red = new(_paint, _paint);

    private readonly TestHost _host = new();
    private readonly PlaneBehaviour _plane = new();
    private readonly TrailController _trail;

    public TrailTests()
    {
        _trail = new TrailController
        {
            _mainTrail = [Line("main")],
            _coloredTrail = [Line("painted")],
            _topTrail = Line("top"),
            _bottomTrail = Line("bottom"),
            _autopilotParticle = Particles("puffs"),
            _customParticle = Particles("finds"),
        };
        _host.Root.Add("Sounds", new SoundSource(), new SoundsPlayer());
        _host.Root.Add("Plane", at: (0, 50), _trail, _plane);
        _plane.Direction = Vector2.Right;
        _plane.SetMode(PlaneMode.Autopilot);
        _host.Frame();
    }

    private string Drawn =>
        string.Join(' ', Scenes.FindAll<TrailRenderer>().Where(renderer => renderer.Emits).Select(renderer => renderer.SceneObject.Name));

    private string Flying => string.Join(' ', new[] { _trail._autopilotParticle!, _trail._customParticle! }
        .Where(particles => particles.IsPlaying).Select(particles => particles.SceneObject.Name));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_steered_plane_draws_after_a_moment_and_a_short_touch_leaves_nothing()
    {
        Assert.Equal(("", "puffs"), (Drawn, Flying));
        Steer(0.2f);
        _plane.SetMode(PlaneMode.Autopilot);
        _host.Play(1);
        Assert.Equal("", Drawn);

        Steer(0.5f);
        Assert.Equal("main bottom", Drawn);
        _plane.SetMode(PlaneMode.Turbo);
        _host.Play(0.5f);
        Assert.Equal("main bottom", Drawn);
        Tell(AirVehicleFlyingState.Falling);
        Assert.Equal("main top bottom", Drawn);
        RollOver();
        Assert.Equal("main top bottom", Drawn);
        Tell(AirVehicleFlyingState.Manual);
        Assert.Equal("main bottom", Drawn);
        Tell(AirVehicleFlyingState.None);
        Assert.Equal("", Drawn);
    }

    [Fact]
    public void Paint_lasts_ten_seconds_from_the_last_other_color()
    {
        Steer(1);
        Paint(_red);
        Assert.Equal("painted bottom", Drawn);
        Assert.Equal(_paint, _trail._coloredTrail[0].Material!.GetColor("_Color"));
        _host.Play(6);
        Paint(_red);
        _host.Play(5);
        Assert.Equal("main bottom", Drawn);
        Assert.All(Scenes.FindAll<TrailRenderer>(), renderer => Assert.Null(renderer.Material));

        Paint(_red);
        _host.Play(6);
        Paint(new Gradient(Color.White, Color.White));
        _host.Play(6);
        Assert.Equal("painted bottom", Drawn);
    }

    [Fact]
    public void Things_that_it_has_found_fly_behind_it_for_a_while()
    {
        Sprite[] hearts = [new(new Texture(4, 4)), new(new Texture(4, 4))];
        Signals.Get<TrailParticleChangeSignal>().Dispatch(hearts, SoundClip.FromSamples("heart", new float[100]));
        _host.Play(1);
        Assert.Same(hearts, _trail._customParticle!.Sprites);
        Assert.Contains("finds", Flying);
        Assert.False(IsMaking(_trail._autopilotParticle!));
        _host.Play(9);
        Assert.Equal("puffs", Flying);
    }

    [Fact]
    public void They_are_gone_while_the_plane_is_hidden_and_wait_for_the_next_reason_afterwards()
    {
        var puffs = _trail._autopilotParticle!;
        Signals.Get<TrailParticlesScaleSignal>().Dispatch(0);
        _host.Play(3);
        Assert.Equal((Vector3.Zero, false), (puffs.Transform.Scale, puffs.IsPlaying));
        Signals.Get<TrailParticlesScaleSignal>().Dispatch(1);
        _host.Play(1);
        Assert.Equal((Vector3.One, false), (puffs.Transform.Scale, puffs.IsPlaying));
        _trail.PlayAutopilotParticle();
        Assert.True(puffs.IsPlaying);
    }

    [Fact]
    public void Switched_off_it_leaves_nothing_that_would_go_on()
    {
        Steer(1);
        Paint(_red);
        _trail.Enabled = false;
        _host.Play(0.1f);
        Assert.Equal(("", ""), (Drawn, Flying));
        Paint(_red);
        _trail.Enabled = true;
        _host.Play(0.1f);
        _trail.IsTrail = true;
        _host.Play(1);
        Assert.Equal("main bottom", Drawn);
    }

    private static void Tell(AirVehicleFlyingState state) => Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(state);

    private static void Paint(Gradient colors) => Signals.Get<TrailColorChangeSignal>().Dispatch(colors);

    private static bool IsMaking(ParticleEmitter particles)
    {
        var newest = particles.Count == 0 ? 0 : particles.Particles[^1].Number;
        Host.Current.Play(0.5f);
        return particles.Count > 0 && particles.Particles[^1].Number > newest;
    }

    /// <summary>As the plane does when it has flown upside down.</summary>
    private void RollOver()
    {
        _trail.IsTrail = false;
        _trail.IsTrail = true;
        _host.Play(0.5f);
    }

    private void Steer(float seconds)
    {
        _plane.SetMode(PlaneMode.Manual);
        _host.Play(seconds);
    }

    private TrailRenderer Line(string name) => _host.Root.Add(name).Add(new TrailRenderer { Emits = false });

    private ParticleEmitter Particles(string name) =>
        _host.Root.Add(name).Add(new ParticleEmitter { PlayOnEnable = false, Rate = 10, Life = 0.5f });
}
