/*
 * Tests bots, crab, little cloud, follower and friends' music one at a time on a SkyRig instead of
 * a real flight. The constructor has the plane fly to the right at height 10 and gives it a hook
 * and a flock spawner, which the bots and the crab work with. The Make helpers build a friend by
 * hand, a test sets it going by a direct call such as OnTriggerEnter or Follow, and then plays
 * seconds and looks who is still there. The expected moments are sums of the seconds played so
 * far, so changing one Play call shifts the later checks.
 */
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Who flies or rides along with the plane, and how that ends.</summary>
public sealed class CompanyTests : IDisposable
{
    private readonly SkyRig _sky = new();
    private readonly FollowingObjectsSpawner _flocks;

    public CompanyTests()
    {
        _sky.Plane.SetMode(PlaneMode.Autopilot);
        _sky.Plane.Direction = Vector2.Right;
        _sky.Plane.Transform.Position = (0, 10);
        _flocks = new FollowingObjectsSpawner { _camera = _sky.Camera };
        _sky.Root.Add(_flocks);
        var hook = _sky.Plane.SceneObject.Add("Hook");
        // This gives a scale of a third in width and height and 1 in depth, so whoever hangs on
        // the hook has a parent that is not at scale 1.
        hook.Transform.Scale = new Vector3(1, 1, 3) / 3;
        PlaneData.instance!.currentPlaneController!.hookTransform = hook.Transform;
    }

    private static FollowingBot? Current => PlaneData.instance!.currentPlaneController!.currentFollowingBot;

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void A_bot_flies_around_the_plane_alone_and_goes_back()
    {
        var (first, area) = MakeBot();
        Assert.Equal((false, area.Transform), (first.IsInitalized, first.Transform.Parent));
        // The contact is reported by hand, so the test does not depend on the plane really
        // touching the area.
        area.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(3);
        // While a bot keeps the plane company, no flocks may be spawned.
        Assert.Equal((first, true), (Current, _flocks.isSpawnInterrupted));
        Assert.InRange(DistanceOf(first), 2, 7);

        // The second bot comes from outside the view. It takes the first one's place as soon as it
        // is called, though it is still more than 10 units away.
        var (second, place) = MakeBot(isOutside: true);
        Assert.False(second.SceneObject.Active);
        place.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(0.3f);
        Assert.Equal(second, Current);
        Assert.True(DistanceOf(second) > 10);
        _sky.Play(8);
        // The first bot is done, yet the spawner stays interrupted because the second is still
        // flying.
        Assert.Equal((false, true), (first.IsInitalized, _flocks.isSpawnInterrupted));

        _sky.Play(16);
        // The second has now had 0.3 + 8 + 16 = 24.3 seconds since its call. It has left by
        // itself, and with nobody following the flocks may come again.
        Assert.Equal((null, false), (Current, _flocks.isSpawnInterrupted));
        // Back under its area at local zero and switched off, the bot is ready for another call.
        Assert.Equal((place.Transform, Vector3.Zero, false),
            (second.Transform.Parent, second.Transform.LocalPosition, second.SceneObject.Active));
    }

    [Theory]
    [InlineData("portal")]
    [InlineData("landing")]
    [InlineData("hidden plane")]
    public void A_bot_is_sent_off_by_a(string cause)
    {
        var (bot, area) = MakeBot();
        area.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(2);
        if (cause == "portal")
            Current!.FlyAwayImmediately();
        else if (cause == "landing")
            Land();
        else
            _sky.Plane.SceneObject.Active = false;
        _sky.Play(3);
        // Leaving takes time: 3 seconds after the cause the bot is far off, and after 5 more it is
        // switched off and no longer the current one. The distance can be measured to a hidden
        // plane too, since its transform remains.
        Assert.True(DistanceOf(bot) > 15);
        _sky.Play(5);
        Assert.Equal((false, null), (bot.SceneObject.Active, Current));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bot_outlives_its_area(bool isDestroyed)
    {
        var (bot, area) = MakeBot();
        area.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(1);
        if (isDestroyed)
            area.SceneObject.Destroy();
        else
            area.SceneObject.Active = false;
        _sky.Play(2);
        // Losing its area, for good or for a while, must not break off the flight that has begun.
        Assert.True(bot.IsRunning && bot.IsInitalized);

        // Called back while it flies, the area leaves it where it is.
        if (!isDestroyed)
            area.SceneObject.Active = true;
        Assert.Equal(bot, Current);
        _sky.Play(20);
        // A bot whose area was destroyed has nowhere to return to and is destroyed after its
        // flight; otherwise it lives on for the next call.
        Assert.Equal((isDestroyed, null), (bot.Alive() == null, Current));
    }

    [Theory]
    [InlineData("turns round")]
    [InlineData("climbs")]
    [InlineData("lands")]
    [InlineData("flies on")]
    public void The_crab_lets_go_of_a_plane_that(string does)
    {
        var (crab, home) = MakeCrab();
        _sky.Play(1.5f);
        // Within 1.5 seconds the crab has jumped from its place at height 9 to the hook of the
        // plane at height 10.
        Assert.Equal((true, PlaneData.instance!.currentPlaneController!.hookTransform), (crab.IsHooked, crab.Transform.Parent));

        // Three cases end the ride by something the plane does. In the last nothing happens but
        // time: the crab is off at the latest after 1.5 + 14 + 1.2 = 16.7 seconds.
        if (does == "turns round")
            _sky.Plane.SetOrientation(-1);
        else if (does == "climbs")
            _sky.Plane.Transform.Position = (0, 40.5f);
        else if (does == "lands")
            Land();
        else
            _sky.Play(14);
        _sky.Play(1.2f);
        // The crab goes back under its home at once but stays unseen for now.
        Assert.Equal((false, home.Transform, false), (crab.IsHooked, crab.Transform.Parent, crab.crabObject.Active));

        // With the plane 109 units from the crab's home at x = 1, a single frame is enough to show
        // the crab again.
        _sky.Plane.Transform.Position = (110, 10);
        _sky.Frame();
        Assert.True(crab.crabObject.Active);
    }

    /// <summary>
    /// In the first case the two are close together, but 37 is above the _catchMaxY of 36. In the
    /// second the plane is below that limit, but at 18 it is 9 units over the crab's place.
    /// </summary>
    [Theory]
    [InlineData(37, 37)]
    [InlineData(10, 18)]
    public void The_crab_stays_where_it_is_when_the_plane_is_too_high(float crab, float plane)
    {
        _sky.Plane.Transform.Position = (0, plane);
        Assert.False(MakeCrab(crab).Crab.IsHooked);
        _sky.Play(1);
        Assert.Empty(_sky.Plane.SceneObject.GetAllBelow<Passenger>());
    }

    [Fact]
    public void The_little_cloud_holds_on_for_ten_seconds_from_the_last_touch()
    {
        var (cloud, home) = MakeCloud();
        cloud.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(5);
        Assert.True(cloud.IsParented);
        // The second touch starts the ten seconds anew. At 14.5 seconds after the first touch the
        // cloud still holds on, and 10.5 seconds after the second it is told to let go.
        cloud.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(9.5f);
        Assert.False(cloud.miniCloudAnimator.GetBool("AutoDisconnect"));
        _sky.Play(1);
        Assert.True(cloud.miniCloudAnimator.GetBool("AutoDisconnect"));

        // AutoDisconnect is no more than a sign to the animator, so the test ends the ride itself.
        // UnParent must undo place and scale in the same call, with no frame played.
        cloud.UnParent();
        Assert.Equal((home.Transform, Vector3.Zero, Vector3.One),
            (cloud.Transform.Parent, cloud.Transform.LocalPosition, cloud.Transform.Scale));
        Assert.False(cloud.IsParented);
    }

    [Theory]
    [InlineData("its home goes")]
    [InlineData("the plane is hidden")]
    public void Nobody_stays_on_the_plane_when(string happens)
    {
        var (crab, place) = MakeCrab();
        var (cloud, sky) = MakeCloud();
        cloud.OnTriggerEnter(_sky.PlaneCollider);
        _sky.Play(2);
        // Both must be aboard first, or the empty list further down would prove nothing.
        Assert.Equal(2, _sky.Plane.SceneObject.GetAllBelow<Passenger>().Count);

        if (happens == "its home goes")
        {
            place.Destroy();
            sky.Destroy();
        }
        else
        {
            _sky.Plane.SceneObject.Active = false;
        }
        _sky.Play(0.1f);
        Assert.Empty(_sky.Plane.SceneObject.GetAllBelow<Passenger>(Search.All));
        // Destroying the home takes the crab along, even from the plane. When only the plane is
        // hidden, the crab survives.
        Assert.Equal(happens == "its home goes", crab.Alive() == null);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_follower_keeps_before_the_plane_for_a_while_and_is_gone(int side)
    {
        // Positions are multiplied by side below, so that "before the plane" is a positive number
        // whether it flies right or left.
        _sky.Plane.Direction = (side, 0);
        var seen = new SceneObject("Seen");
        var source = new SoundSource();
        var follower = new FollowerCharacter
        {
            _collider = new CircleCollider(),
            _followerObject = seen,
            _followerObjectParent = new SceneObject("Way", seen),
            _audioSource = source,
        };
        _sky.Root.Add("Follower", follower, follower._collider, source, follower._followerObjectParent);
        Assert.False(seen.Active);

        follower.Follow();
        _sky.Play(1);
        // The plane jumps to 4 and then to 30, and a second later the follower must be 4 to 8
        // units before it each time. A follower that kept its first place would fail at 30.
        foreach (var way in (float[])[4, 30])
        {
            _sky.Plane.Transform.Position = (way * side, 0);
            _sky.Play(1);
            Assert.Equal((true, (float)side), (seen.ActiveInTree, seen.Transform.Scale.X));
            Assert.InRange(seen.Transform.Position.X * side - way, 4, 8);
        }
        // Three seconds have passed since Follow. At 5.9 the follower has run more than 14 units
        // ahead, and by 6.1 it is hidden with its mirroring undone.
        _sky.Play(2.9f);
        Assert.True(seen.Transform.Position.X * side - 30 > 14);
        _sky.Play(0.2f);
        Assert.Equal((false, 1), (seen.Active, seen.Transform.Scale.X));
    }

    [Fact]
    public void Music_of_a_place_gives_way_to_that_of_another_and_at_last_to_the_world()
    {
        var source = new SoundSource();
        _sky.Root.Add("Music", source, new MusicPlayer { musicSongs = [Song("world")] });
        var (carpet, cat) = (AddMusic("carpet"), AddMusic("cat"));
        _sky.Frame();

        carpet.PlayMusic(0);
        AssertHears("carpet", after: 1.2f);
        // The cat's begins while the carpet's still fades out, and the carpet has nothing to say any more.
        carpet.ContinueMusic();
        _sky.Play(0.5f);
        cat.PlayMusic(0);
        carpet.ContinueMusic();
        AssertHears("cat", after: 4);
        // Switching off the object that plays has to hand the music back, just as ContinueMusic
        // does.
        cat.SceneObject.Active = false;
        AssertHears("world", after: 3.2f);

        void AssertHears(string song, float after)
        {
            _sky.Play(after);
            // Volume 1 shows that the fade is over, not just that the clip was changed.
            Assert.Equal((song, 1), (source.Clip!.Name, source.Volume));
        }
    }

    [Fact]
    public void Music_that_came_along_to_the_stars_leaves_them_their_own()
    {
        var source = new SoundSource();
        _sky.Root.Add("Music", source, new MusicPlayer { musicSongs = [Song("world")] }, new ExternalMusic(),
            new CosmicMusicController { _clips = [Song("stars")] });
        var carpet = AddMusic("carpet");
        carpet.PlayMusic(0);
        _sky.Play(2);
        _sky.Plane.Transform.Position = (0, 62);
        _sky.Play(2);
        // The carpet ends its music while the stars' own is playing. That must not bring back the
        // world's tune, which is due only once the plane is down at height 10 again.
        carpet.ContinueMusic();
        _sky.Play(4);
        Assert.Equal("stars", source.Clip!.Name);
        _sky.Plane.Transform.Position = (0, 10);
        _sky.Play(4);
        Assert.Equal("world", source.Clip!.Name);
    }

    /// <summary>
    /// 60,000 samples at a rate of 1000 last 60 seconds, so no song runs out during a test.
    /// </summary>
    private static SoundClip Song(string name) => SoundClip.FromSamples(name, new float[60_000], rate: 1000);

    private ExternalMusic AddMusic(string song)
    {
        var music = new ExternalMusic { _clips = [Song(song)] };
        _sky.Root.Add(song, music);
        return music;
    }

    /// <summary>
    /// The cast drops the depth, so only the distance on the screen plane counts.
    /// </summary>
    private float DistanceOf(Component thing) => ((Vector2)(thing.Transform.Position - _sky.Plane.Transform.Position)).Length;

    /// <summary>
    /// The bot is a child of its area from the start, one unit to the right of the plane's first
    /// position.
    /// </summary>
    private (FollowingBot Bot, BotSpawnArea Area) MakeBot(bool isOutside = false)
    {
        var bot = new FollowingBot { _spawnOutside = isOutside };
        var area = new BotSpawnArea { _bot = new SceneObject("Bot", bot) };
        _sky.Root.Add("Area", at: (1, 10), area, area._bot);
        return (bot, area);
    }

    private (CrabController Crab, SceneObject Home) MakeCrab(float height = 10)
    {
        var seen = new SceneObject("Seen", new Animator(AnimatorMachine.Reactions("idle", "Jump")));
        var crab = new CrabController { crabObject = seen, _catchMaxY = 36 };
        var home = _sky.Root.Add("Crab's place", at: (1, height - 1));
        home.Add("Crab", new SortingGroup(), new CircleCollider { IsTrigger = true }, new Passenger(), crab, seen);
        // One frame lets the crab start and look at the plane, so a test must set the plane's
        // position before calling this.
        _sky.Frame();
        return (crab, home);
    }

    private (CandyCloudController Cloud, SceneObject Home) MakeCloud()
    {
        // With idle as the only state, the parameters can be set and read without any animation
        // running.
        var little = new AnimatorMachine
        {
            Parameters = [Parameter.Bool("isParented"), Parameter.Trigger("Hit"), Parameter.Bool("AutoDisconnect")],
            States = ["idle"],
        };
        var cloud = new CandyCloudController
        {
            miniCloudAnimator = new Animator(little),
            miniCloudParticleSystem = new ParticleEmitter(),
            parentCloudAnimator = new Animator(AnimatorMachine.Reactions("idle", "Hit")),
        };
        var home = _sky.Root.Add("Big cloud", cloud.parentCloudAnimator);
        home.Add("Little cloud", new Passenger(), cloud.miniCloudAnimator, cloud.miniCloudParticleSystem, cloud);
        return (cloud, home);
    }

    /// <summary>Over a road.</summary>
    private void Land()
    {
        var landing = new PlaneLandingController { _plane = _sky.Plane };
        _sky.Root.Add("Landing trigger", landing);
        var road = _sky.Root.Add("Road", new BoxCollider { IsTrigger = true });
        // The landing controller is handed the road's collider directly, and the tag is what marks
        // it as a road.
        road.Tag = ConstantsPlanes.roadTag;
        landing.OnTriggerEnter(road.Get<Collider>()!);
        _sky.Frame();
    }
}
