using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>How things in the sky answer a plane that comes to where they hang.</summary>
public sealed class SkyEntitiesTests : IDisposable
{
    private static readonly Vector3 _far = (100, 0);

    private readonly TestHost _host = new();
    private readonly SceneObject _plane;

    public SkyEntitiesTests()
    {
        _host.Root.Add("Camera", at: (0, 0, -10), new Camera());
        _plane = _host.Root.Add("Plane", at: _far, new BoxCollider { Size = (2, 2) }, new Body { Kind = BodyKind.Kinematic });
        _plane.Tag = ConstantsPlanes.player;
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(1, 0, 90)]
    [InlineData(0, -1, 180)]
    [InlineData(-1, 0, 270)]
    public void Angles_count_from_above_to_the_right(float x, float y, float angle) =>
        Assert.Equal(angle, FlyingEntityLinear.Angle((x, y)), 0.01f);

    [Fact]
    public void A_shy_thing_flees_stays_in_the_sky_meanwhile_and_comes_home()
    {
        var item = Spawned(SpawnItemType.SINGLE_HIT);
        var flight = new FlyingEntityLinear();
        var kite = item.SceneObject.Add("Kite", flight, new CircleCollider { Radius = 1, IsTrigger = true },
            new StaticEntity { _flyingEntity = flight, _flingAwayDuration = 1 });
        item.Spawn((0, 5), Quaternion.Identity, Vector2.Right);
        _host.Play(0.1f);
        Pass((-1, 5));
        _host.Play(0.8f);
        Assert.True(kite.Transform.LocalPosition.X > 3, $"{kite.Transform.LocalPosition}");
        Assert.True(item.PauseAway);
        _host.Play(10);
        Assert.False(item.PauseAway);
        Assert.Equal(0, kite.Transform.LocalPosition.Length, 0.3f);
        Assert.Equal(0, Calc.AngleBetween(0, kite.Transform.Angle), 1f);
    }

    [Fact]
    public void A_jittery_thing_darts_about_its_home_where_it_stands_now()
    {
        var flight = new FlyingEntity { _angularVelocityFactor = 6 };
        var thing = _host.Root.Add("Thing", at: (50, 0),
            new SceneObject("Paper", flight, new JitteryEntity { _flyingEntity = flight, _areaRadius = 3 }));
        _host.Play(3);
        thing.Active = false;
        thing.Transform.Position = (-30, 0);
        thing.Active = true;
        var paper = thing.Child("Paper")!.Transform;
        Assert.Equal(Vector3.Zero, paper.LocalPosition);
        var ways = 0f;
        for (var (i, last) = (0, paper.Position); i < 50; i++, last = paper.Position)
        {
            _host.Play(0.1f);
            ways += (paper.Position - last).Length;
            Assert.True(paper.LocalPosition.Length < 8, $"{paper.LocalPosition}");
        }
        Assert.True(ways > 10, $"{ways}");
    }

    [Theory]
    [InlineData(0.7f, 3, 3)]
    [InlineData(0.2f, 3, 1)]
    public void A_thing_for_several_hits_counts_one_in_half_a_second_and_goes_a_while_after_the_last(float interval, int hits, int counted)
    {
        var item = Spawned(SpawnItemType.MULTIPLE_HIT, new CircleCollider { IsTrigger = true });
        var isAway = false;
        item.OnAway.Add(_ => isAway = true);
        item.Spawn((0, 0), Quaternion.Identity, Vector2.Right);
        for (var i = 0; i < hits; i++)
        {
            item.SetAnimationTrigger();
            _host.Play(interval);
        }
        Assert.Equal(counted < 3, item.Get<Collider>()!.Enabled);
        _host.Play(1);
        Assert.Equal(counted >= 3, isAway);
        item.Reset();
        Assert.True(item.Get<Collider>()!.Enabled);
    }

    [Fact]
    public void Pieces_fly_off_and_come_back()
    {
        var item = Spawned(SpawnItemType.PHYSICS, new SceneObject("Piece", new CircleCollider(), new Body { GravityFactor = 0, Drag = 1 }));
        item.Spawn((0, 0), Quaternion.Identity, Vector2.Right);
        _host.Play(0.1f);
        Pass((-1.2f, 0));
        _host.Play(0.3f);
        var piece = item.SceneObject.Child("Piece")!.Transform;
        Assert.True(piece.LocalPosition.Length > 0.2f, $"{piece.LocalPosition}");
        _host.Play(3);
        Assert.Equal(0, piece.LocalPosition.Length, 0.01f);
    }

    private void Pass(Vector3 place)
    {
        _plane.Transform.Position = place;
        _host.Play(0.1f);
        _plane.Transform.Position = _far;
    }

    private SpawnedObject Spawned(SpawnItemType type, params ReadOnlySpan<SceneItem> parts)
    {
        var thing = _host.Root.Add("Thing", parts);
        thing.Add(new Animator(AnimatorMachine.Reactions("idle", "Hit")));
        var spawned = thing.Add(new SpawnedObject());
        thing.Active = false;
        var item = new SpawnItem(new Template("Thing", static () => new SceneObject("Thing")), type)
        {
            triggerName = "Hit",
            hitCount = 3,
            enablePhysics = true,
            backStateDelay = 0.5f,
            backStateTime = 0.5f,
        };
        spawned.Init(Camera.Main!.SceneObject, item, awayDistance: 45, ConstantsPlanes.player);
        spawned.Reset();
        return spawned;
    }
}
