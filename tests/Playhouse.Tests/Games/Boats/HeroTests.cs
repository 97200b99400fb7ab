using Director;
using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The raccoon in his boat.</summary>
public sealed class HeroTests : IDisposable
{
    private const string Sitting = "Sitting";

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly Driver _child = new();
    private readonly Hero _hero;

    public HeroTests()
    {
        foreach (var template in HeroTemplates.AsTemplates)
            template.Register();
        var request = Templates.Request(HeroTemplates.Of(IslandType.BoatPirate));
        _host.Play(0.1f);
        _hero = request.Result!.Get<Hero>()!;
    }

    private string State => _hero.heroAnimation.Current.StateName;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void He_is_bored_every_seven_seconds_without_a_finger()
    {
        var (bored, active) = (0, 0);
        Hero.onInactivityAction.Add(() => bored++);
        Hero.onActivityAction.Add(() => active++);
        _host.Play(10);
        Assert.Equal((0, 0), (bored, active));

        _hero.canChangeActivityState = true;
        _child.Press((960, 540));
        _host.Play(60);
        Assert.Equal((0, 1), (bored, active));

        _child.Release();
        _host.Play(6.9f);
        Assert.Equal(0, bored);
        _host.Play(0.3f);
        Assert.Equal(1, bored);
        Assert.Equal("BoringEnter", State);
        _host.Play(7);
        Assert.Equal(2, bored);

        _child.Press((960, 540));
        _host.Play(0.1f);
        Assert.Equal((2, 2, Sitting), (bored, active, State));
    }

    [Theory]
    [InlineData("-6", "LooksBack")]
    [InlineData("-6 -4", "LooksBack")]
    [InlineData("-6 -2", Sitting)]
    [InlineData("14", Sitting)]
    [InlineData("16 12", "Fastest")]
    [InlineData("16 9", Sitting)]
    public void His_mood_changes_at_other_speeds_than_it_ends(string speeds, string then)
    {
        var boat = SailOut();
        foreach (var speed in speeds.Split(' '))
        {
            boat.rigid.Velocity = (int.Parse(speed), 0);
            _host.Play(0.5f);
        }
        Assert.Equal(then, State);
    }

    [Theory]
    [InlineData(Sitting, 19, Sitting)]
    [InlineData(Sitting, 21, "SevereFright")]
    [InlineData(Sitting, -21, "Falls|HidesEyes")]
    [InlineData("Cake", 21, "Cake")]
    [InlineData("Cake", -21, "Cake")]
    public void What_flings_him_up_or_down_frightens_him_unless_he_eats(string before, int speed, string then)
    {
        var boat = SailOut();
        _hero.PlayAnimation(before);
        boat.rigid.Velocity = (0, speed);
        _host.Play(0.5f);
        Assert.Contains(State, then.Split('|'));

        boat.rigid.Velocity = (0, 0);
        _host.Play(4);
        Assert.Equal(Sitting, State);
    }

    [Fact]
    public void Under_water_he_holds_his_breath_and_afterwards_he_shakes_himself()
    {
        Dive(-3);
        Assert.True(_hero.isUnderWater);
        Assert.Equal("UnderWaterStart", State);
        _host.Play(3);
        _hero.Cake();
        _host.Play(0.2f);
        Assert.Equal("UnderWater", State);

        Dive(0);
        Assert.Equal("Spattering", State);
        _host.Play(3);
        Assert.Equal(Sitting, State);

        SailOut().hasDome = true;
        Dive(-3);
        Assert.False(_hero.isUnderWater);
    }

    [Theory]
    [InlineData(0, "Cake")]
    [InlineData(-3, "UnderWater")]
    public void A_cake_that_he_bumps_into_splashes_and_above_water_he_gets_his_share(float height, string then)
    {
        // Without one, all that floats rests.
        _host.Root.Add("Camera", new Camera());
        var cake = _host.Root.Add(SeaCake.Make()).GetBelow<CakeSplash>()!;
        Dive(height);
        _host.Play(3);
        cake.OnTriggerEnter(HeroEat.instance!.eatCollider);
        _host.Play(0.2f);
        Assert.Equal((true, then), (cake._cakeAnimator.IsIn("TortInBoats"), State));
    }

    [Fact]
    public void His_eyes_follow_a_sticker_and_he_says_what_he_thinks_of_it()
    {
        _hero.SetUpColoring();
        var sticker = _host.Root.Add("Sticker", at: (9, 0)).Transform;
        Signals.Get<StickerPasteSignal>().Dispatch();
        _host.Play(0.5f);
        Assert.Equal("Coloring", State);

        var opinions = new Dictionary<string, int>();
        for (var i = 0; i < 60; i++)
        {
            Signals.Get<StickerDragBeginSignal>().Dispatch(sticker);
            _host.Play(1.5f);
            Assert.Equal("Follow_Inside", State);
            foreach (var eye in _hero.Get<HeroStalkingEyes>()!.eyes)
                Assert.Equal(eye.radiusOfMovement, eye.eye.Position.X - eye.eyeParent.Position.X, 0.02f);

            Signals.Get<StickerDragEndSignal>().Dispatch();
            Signals.Get<StickerPasteSignal>().Dispatch();
            _host.Play(0.2f);
            opinions[State] = opinions.GetValueOrDefault(State) + 1;
            _host.Play(2.5f);
        }
        Assert.Equal(["DontLike", "Jump", "Laughing", "Smile", "Wow"], opinions.Keys.Order());
        Assert.InRange(opinions["DontLike"], 1, 15);

        _hero.ExitFromColoring();
        _host.Play(0.1f);
        Assert.Null(_hero.Get<CircleCollider>());
    }

    [Fact]
    public void Each_reaction_is_heard_and_ends_by_itself()
    {
        string[] silent = [Sitting, "Coloring", "Follow_Inside", "UnderWater"];
        var voice = _hero.SceneObject.GetBelow<SoundSource>()!;
        var heard = new HashSet<SoundClip>();
        foreach (var state in SailorStateMachine.Machine.States)
        {
            voice.Stop();
            _hero.PlayAnimation(state.Name);
            _host.Frame();
            Assert.True(voice.IsPlaying || silent.Contains(state.Name), state.Name);
            if (voice.Clip is { } clip)
                heard.Add(clip);
            _host.Play(5);
            Assert.Equal(Sitting, State);
        }
        Assert.InRange(heard.Count, 12, 99);
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Theory]
    [InlineData(0, "Fun")]
    [InlineData(1, "Fun2")]
    public void He_cheers_in_one_of_two_ways_at_what_comes_on_board(int choice, string then)
    {
        _hero.SetAnimationTrigger("funTrigger");
        _hero.SetIntAnimation("random", choice);
        _host.Play(0.3f);
        Assert.Equal(then, State);
    }

    [Theory]
    [InlineData(0, "ThrowsHat")]
    [InlineData(1, "Dances")]
    public void He_jumps_ashore_with_his_tail_and_is_glad_in_one_of_two_ways(int choice, string then)
    {
        Assert.False(_hero.heroTail!.Active);
        _hero.Jump((5, 2, 0), power: 3, duration: 1, local: false);
        _host.Play(1);
        Assert.True(_hero.heroTail.Active);
        Assert.True(_hero.Transform.Position.Y > 2);

        _hero.SetIntAnimation("random", choice);
        _hero.SetBoolAnimation("isFinish", true);
        _host.Play(1);
        Assert.Equal(then, State);
        Assert.Equal((5, 2, 1), (_hero.Transform.Position.X, _hero.Transform.Position.Y, _hero.heroAnimation.Speed));
    }

    [Fact]
    public void Once_he_has_jumped_aboard_he_can_be_bored()
    {
        _hero.heroTail!.Active = true;
        _hero.Jump((1, 0, 0), power: 1, duration: 0.5f, local: true);
        _host.Play(1);
        Assert.False(_hero.heroTail.Active);
        Assert.True(_hero.canChangeActivityState);
    }

    [Fact]
    public void A_large_animal_amuses_him_while_he_is_with_it_and_food_feeds_him_until_it_is_gone()
    {
        var (boat, log) = (AddCollider(ConstantsBoat.boatTag), AddCollider("Log"));
        var whale = new HeroWhaleFun();
        var basket = new PlayHeroAnimation { objectCount = 1 };
        _host.Root.Add("Whale", whale);
        _host.Root.Add("Basket", basket);

        whale.OnTriggerEnter(log);
        basket.OnTriggerEnter(log);
        _host.Play(0.2f);
        Assert.Equal(Sitting, State);

        whale.OnTriggerEnter(boat);
        _host.Play(0.2f);
        Assert.Equal("WhaleFun", State);
        whale.OnTriggerExit(boat);
        _host.Play(0.2f);
        Assert.Equal(Sitting, State);

        basket.OnTriggerEnter(boat);
        Assert.Equal(("Eats", true), (State, basket.SceneObject.Active));
        basket.OnTriggerEnter(boat);
        Assert.False(basket.SceneObject.Active);
    }

    private Collider AddCollider(string tag)
    {
        var collider = new CircleCollider();
        _host.Root.Add(tag, collider).Tag = tag;
        return collider;
    }

    private void Dive(float height)
    {
        _hero.Transform.SetPositionXY(0, height);
        _host.Play(0.1f);
    }

    /// <summary>A boat that goes as it is told.</summary>
    private BoatDrag SailOut()
    {
        var body = new Body { Kind = BodyKind.Kinematic };
        var hold = new DropToBoat { boat = body, _dropTransform = _host.Root.Add("Things").Transform };
        var boat = new BoatDrag { drop = hold };
        _host.Root.Add("Boat", body, boat).Add("Hold", hold);
        boat.Run(0, 0);
        _host.Play(2.5f);
        return boat;
    }
}
