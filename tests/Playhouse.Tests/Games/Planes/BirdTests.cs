using Playhouse.Games.Garage;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

public sealed class BirdTests : IDisposable
{
    private readonly SkyRig _sky = new(birdPlaces: 3);
    private readonly BirdFlock _flock;
    private int _left;

    public BirdTests()
    {
        _sky.Plane.SetMode(PlaneMode.Autopilot);
        _flock = new BirdFlock { _flockRadius = 3, birdAIs = new Bird[5] };
        var thing = new SceneObject("Flock", _flock, new CircleCollider { IsTrigger = true });
        for (var i = 0; i < 5; i++)
        {
            var flying = new FlyingEntity { _angularVelocityFactor = 5 };
            _flock.birdAIs[i] = new Bird { _flyingEntity = flying };
            thing.Add("Bird", flying, _flock.birdAIs[i]);
        }
        _sky.Root.Add(thing, at: (20, 0));
        _flock.Init(_sky.Camera, awayDistance: 60, _ => _left++);
        _sky.Frame();
    }

    private IEnumerable<int> Following => from i in Enumerable.Range(0, 5) where _flock.birdAIs[i].Target != null select i;

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void As_many_birds_as_have_a_place_fly_after_the_plane_and_once_all_are_home_they_can_join_again()
    {
        _flock.OnTriggerEnter(_sky.PlaneCollider);
        Assert.Equal([0, 1, 2], Following);
        Assert.False(_flock.Get<Collider>()!.Enabled);
        _sky.Play(5);
        Assert.All(_flock.birdAIs[..3], bird => Assert.True(Vector3.Distance(bird.Transform.Position, bird.Target!.Position) < 1));

        _sky.Play(6.5f);
        Assert.Empty(Following);
        Assert.False(_flock.Get<Collider>()!.Enabled);
        _sky.Play(14);
        Assert.True(_flock.Get<Collider>()!.Enabled);
        Assert.Equal(0, _left);
    }

    [Theory]
    [InlineData("boost")]
    [InlineData("carried away")]
    [InlineData("too high")]
    [InlineData("landing")]
    public void They_let_go_of_a_plane_that(string does)
    {
        _flock.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(2);
        Assert.NotEmpty(Following);

        if (does == "landing")
            _flock.ResetTarget();
        else if (does == "too high")
            _flock.birdAIs[1].Transform.Position = (0, 41);
        else
            _sky.Plane.SetMode(does == "boost" ? PlaneMode.Turbo : PlaneMode.Slave);
        _sky.Frame();

        Assert.Empty(Following);
    }

    [Fact]
    public void A_bird_that_is_left_behind_takes_the_flock_along_and_an_idle_flock_comes_back_whole()
    {
        _sky.LookFrom(-50, 0);
        Assert.True(_left > 0);

        _flock.SceneObject.Active = false;
        Assert.All(_flock.birdAIs, bird => Assert.False(bird.SceneObject.ActiveInTree));
        _flock.SceneObject.Active = true;
        Assert.All(_flock.birdAIs, bird => Assert.Same(_flock, bird.Flock));
    }

    [Theory]
    [InlineData(5, 1, "HitLeft", 3, 1)]
    [InlineData(-5, 1, "HitRight", -3, 1)]
    [InlineData(1, -4, "HitDefault", 1, -3)]
    public void A_swarm_scatters_once_away_from_the_plane(float x, float y, string way, float windX, float windY)
    {
        var fluff = new ParticleEmitter { PlayOnEnable = false };
        var animator = new Animator(AnimatorMachine.Reactions("idle", "HitLeft", "HitRight", "HitDefault"));
        var swarm = new BirdsCloudController { particle = fluff, _sound = new Sound() };
        _sky.Root.Add("Swarm", animator, new CircleCollider { IsTrigger = true }, fluff, swarm);
        PlaneData.instance!.currentPlaneHitTrigger!.hitTriggerRigidbody2D.Velocity = (x, y);

        swarm.OnTriggerEnter(_sky.PlaneCollider);

        _sky.Play(0.05f);
        Assert.True(animator.IsIn(way));
        Assert.Equal((windX, windY), (fluff.Velocity.X.From, fluff.Velocity.Y.From));
        Assert.False(swarm.Get<Collider>()!.Enabled);
        swarm.SceneObject.Active = false;
        swarm.SceneObject.Active = true;
        Assert.True(swarm.Get<Collider>()!.Enabled);
    }
}
