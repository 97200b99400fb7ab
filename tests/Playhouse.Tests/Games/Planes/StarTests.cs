using Playhouse.Games.Garage;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

public sealed class StarTests : IDisposable
{
    private readonly SkyRig _sky = new();

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void A_star_is_caught_once_and_gone_soon_after_even_in_a_pause()
    {
        var picture = new SceneObject("Picture");
        var star = new StarOnRoad { star = picture };
        var thing = _sky.Root.Add("Star", picture, star, new Sound { clip = SoundClip.FromSamples("star", new float[9600]) });
        var caught = 0;
        star._catched.Add(() => caught++);
        _sky.Frame();

        star.OnTriggerEnter(_sky.PlaneCollider);
        star.OnTriggerEnter(_sky.PlaneCollider);
        Assert.True(SoundsPlayer.instance!.Get<SoundSource>()!.IsPlaying);
        _sky.Play(0.3f);
        Assert.Equal((1, false), (caught, picture.Active));

        Clock.Scale = 0;
        _sky.Play(2.5f);
        Assert.NotNull(thing.Alive());
        _sky.Play(0.4f);
        Assert.Null(thing.Alive());
    }

    [Fact]
    public void A_star_that_is_switched_off_and_on_moves_on_and_grows_no_larger()
    {
        var picture = new SceneObject("Picture");
        var thing = _sky.Root.Add("Star", picture, new StarOnRoad { star = picture, canMove = true });
        for (var visit = 0; visit < 10; visit++)
        {
            _sky.Play(0.7f);
            thing.Active = false;
            thing.Active = true;
        }
        var before = picture.Transform.Angle;
        _sky.Play(0.2f);
        Assert.NotEqual(before, picture.Transform.Angle);
        Assert.InRange(picture.Transform.Scale.X, 1, 1.15f);
        Assert.InRange(thing.Transform.Position.Y, 0, 1);
    }

    [Fact]
    public void Starry_pieces_lie_about_a_camera_that_is_high_whichever_way_it_goes()
    {
        var pieces = new SceneObject[] { new("A", new ParticleEmitter()), new("B", new ParticleEmitter()) };
        var stars = new StarsManager { _listStars = pieces };
        _sky.Root.Add("Stars", pieces[0], pieces[1], stars);
        _sky.LookFrom(0, 79.9f);
        Assert.False(pieces[0].Get<ParticleEmitter>()!.Emits);
        _sky.LookFrom(0, 80);
        Assert.True(pieces[0].Get<ParticleEmitter>()!.Emits);

        foreach (var x in (float[])[10, 510, 990, 1010, 700, 499, 20, -10, -501, -499])
        {
            _sky.LookFrom(x, 104);
            _sky.Play(0.1f);
            var edges = pieces.Select(piece => piece.Transform.Position.X).Order().ToArray();
            Assert.True(edges[0] <= x && x <= edges[1] && edges[1] - edges[0] == 500, $"{edges[0]} {edges[1]} about {x}");
        }
        Assert.Equal(100, stars.Transform.Position.Y, 0.1f);
    }

    [Fact]
    public void Stardust_is_there_only_high_up_streams_against_the_plane_and_stands_still_as_it_turns()
    {
        var dust = new ParticleEmitter();
        _sky.Camera.Add("Dust", dust);
        _sky.Root.Add(new StarsParticlesController
        {
            planeCamera = _sky.Camera.Get<PlaneCamera>()!,
            particle = dust,
            hidePosition = (0, 40),
            showPosition = (0, 0),
        });
        _sky.LookFrom(0, 50);
        Assert.False(dust.SceneObject.Active);
        _sky.LookFrom(0, 104);
        Assert.True(dust.SceneObject.Active);
        Assert.Equal(0, dust.Transform.LocalPosition.Y, 0.01f);

        (_sky.Plane.Direction, _sky.Plane.Velocity) = ((1, 0), 12);
        _sky.Play(1);
        Assert.True(dust.Velocity.X.From < -10);
        _sky.Plane.Direction = (-1, 0);
        _sky.Frame();
        Assert.Equal(0, dust.Velocity.X.From);
        _sky.Play(1);
        Assert.True(dust.Velocity.X.From > 10);
    }

    [Theory]
    [InlineData(4, 1)]
    [InlineData(-4, -1)]
    public void Only_the_plane_sets_off_a_shooting_star_which_falls_to_its_side(float plane, int side)
    {
        var (star, trail, tail) = (new SceneObject("Star"), new TrailRenderer(), new SceneObject("Tail"));
        star.Add(trail);
        star.Add(tail);
        var falling = new FallingStar
        {
            _star = star,
            _tail = tail,
            _trail = trail,
            _explosionParticles = new ParticleEmitter { PlayOnEnable = false },
        };
        var thing = _sky.Root.Add("Shooting star", new BoxCollider(), new Sound(), falling, star);
        thing.Add("Sparks", falling._explosionParticles);
        _sky.Plane.Transform.Position = (plane, 0);

        falling.OnTriggerEnter(_sky.Root.Add("Cloud", new BoxCollider()).Get<Collider>()!);
        _sky.Play(0.5f);
        Assert.Equal(Vector3.Zero, star.Transform.Position);
        falling.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(1.5f);

        Assert.Equal(side, MathF.Sign(star.Transform.Position.X));
        Assert.True(star.Transform.Position.Y < -4);
        thing.Active = false;
        thing.Active = true;
        Assert.Equal((Vector3.Zero, true), (star.Transform.Position, thing.Get<Collider>()!.Enabled));
    }
}
