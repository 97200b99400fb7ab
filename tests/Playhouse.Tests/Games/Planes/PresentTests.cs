using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>What a parcel in the sky has for the pilot gets to him, and nothing of it stays anywhere.</summary>
public sealed class PresentTests : GameTests
{
    private const string Cake = "present-cake";
    private const string Boot = "present-boot";

    private SceneObject? _parcel;

    private static string Flight => ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene);

    private static PlaneBehaviour Plane => PlaneData.instance!.currentPlaneBehaviour!;

    private static Animator Pilot => HeroPlanes.instance!.heroAnimator;

    [Theory]
    [InlineData("rests", 4)]
    [InlineData("taps", 0)]
    [InlineData("drags it to the pilot", 1)]
    [InlineData("holds it far away", 3)]
    public void Whatever_the_child_does_the_pilot_gets_it(string child, float seconds)
    {
        const float Flies = 1;
        var present = Unwrap(Cake);
        Running.Play(0.7f);
        seconds -= child == "rests" ? 0.7f : 0;
        var place = Camera.Main!.ToScreen(present.Transform.Position);
        if (child == "taps")
        {
            Running.Tap(place);
        }
        else if (child != "rests")
        {
            Running.Press(place);
            Running.Move(child == "holds it far away" ? (1700, 300) : At(HeroPlanes.instance!.heroFocusPoint.Position), seconds: 0.9f);
        }
        if (child == "drags it to the pilot")
        {
            Assert.True(Pilot.IsIn("OpenMouth"));
            Running.Release();
        }
        PlayUntil(() => Pilot.IsIn("Eat"), seconds + Flies + 0.3f);
        AssertAllIsHomeSoon();
    }

    [Fact]
    public void What_he_cannot_eat_is_refused_and_flies_away_by_itself()
    {
        var present = Unwrap(Boot);
        Running.Play(0.7f);
        Assert.NotNull(Scenes.Find(Boot));
        present.GivePresent();
        PlayUntil(() => Pilot.IsIn("No"), 1);
        PlayUntil(() => present.SceneObject.Child("Wings")!.Active, 2);
        Assert.True(present.Transform.WorldScale.X > 0.4f);
        AssertAllIsHomeSoon();
    }

    /// <param name="moment">In seconds: it is given after half a second, unless something comes before, and reaches him one later.</param>
    [Theory]
    [InlineData(Cake, 0.3f)]
    [InlineData(Cake, 1)]
    [InlineData(Cake, 2.2f)]
    [InlineData(Boot, 1.8f)]
    [InlineData(Boot, 3)]
    public void Whatever_comes_between_nothing_is_left(string content, float moment)
    {
        var holder = new Passenger();
        (Action Begin, Action End)[] interruptions =
        [
            (() => Plane.TryHold(holder), () => Plane.Release(holder)),
            (() => Plane.SceneObject.Active = false, () => Plane.SceneObject.Active = true),
            (() => _parcel!.Active = false, () => { }),
            (() => _parcel!.DestroyNow(), () => { }),
        ];
        TakeOff();
        Scenes.Active.Root.Add("Holder", holder);
        foreach (var (begin, end) in interruptions)
        {
            var present = Unwrap(content);
            Running.Play(MathF.Min(moment, 0.5f));
            if (moment > 0.5f)
            {
                present.GivePresent();
                Running.Play(moment - 0.5f);
            }
            begin();
            Running.Play(5);
            end();
            AssertAllIsHomeSoon();
        }
    }

    [Fact]
    public void One_that_turns_back_does_not_keep_him_waiting()
    {
        var present = Unwrap(Cake);
        Running.Play(0.7f);
        foreach (var _ in (int[])[1, 2])
        {
            present.TouchDown();
            present.Transform.Position = HeroPlanes.instance!.heroFocusPoint.Position + (0, 1.7f, 0);
            Running.Play(0.2f);
            Assert.True(Pilot.IsIn("OpenMouth"));
            present.Transform.Position += (0, 9, 0);
            Running.Play(1.2f);
            Assert.False(Pilot.IsIn("OpenMouth"));
        }
    }

    [Fact]
    public void His_mouth_stays_open_for_it_while_other_things_fly_past()
    {
        var present = Unwrap(Cake);
        Running.Play(0.7f);
        var leaf = Scenes.Active.Root.Add("Leaf", new CircleCollider { Radius = 0.3f, IsTrigger = true });
        leaf.Layer = Layers.SkyThings;
        present.TouchDown();
        foreach (var way in (int[])[0, 9])
        {
            present.Transform.Position = HeroPlanes.instance!.heroFocusPoint.Position + (0, 1.7f, 0);
            leaf.Transform.Position = HeroPlanes.instance.heroFocusPoint.Position + (0, way, 0);
            Running.Play(0.1f);
        }
        Running.Play(1);
        Assert.True(Pilot.IsIn("OpenMouth"));
    }

    [Fact]
    public void It_does_not_hang_in_the_picture_of_a_game_at_a_building_site()
    {
        Unwrap(Cake);
        Running.Play(0.5f);
        Scenes.Find<MiniGameController>()!.Init();
        Running.Play(0.1f);
        Assert.Null(Camera.Main!.SceneObject.GetBelow<PresentContent>());
    }

    [Fact]
    public void A_landing_takes_it_along_before_the_pilot_jumps_out()
    {
        var present = Unwrap(Cake);
        Running.Play(0.5f);
        Plane.Transform.Position = Plane.Transform.Position with { Y = Plane.MinY + 1 };
        PlayUntil(() => Plane.Mode == PlaneMode.Slave);
        AssertAllIsHomeSoon();
        PlayUntil(() => !HeroPlanes.instance!.SceneObject.GetAllAbove<PlaneBehaviour>().Contains(Plane));
        Assert.Null(HeroPlanes.instance!.SceneObject.GetBelow<PresentContent>(Search.All));
    }

    [Fact]
    public void Left_with_a_present_anywhere_nothing_stays() => AssertLeavesNothing(Flight,
        [.. ((float[])[0.6f, 1.6f, 2.4f]).Select(moment => (Action)(() =>
        {
            var present = Unwrap(Cake);
            Running.Play(0.5f);
            present.GivePresent();
            Running.Play(moment - 0.5f);
        }))]);

    [Fact]
    public void A_gift_opens_once_goes_with_what_was_in_it_and_comes_back_closed()
    {
        TakeOff();
        var gift = GiftBox.Friend.Item.item.Make(at: Plane.Transform.Position + (4, 0, 0), parent: Scenes.Active.Root);
        var box = gift.GetBelow<Wrapping>()!;
        var opened = 0;
        box._opened.Add(() => opened++);
        for (var visit = 1; visit <= 2; visit++)
        {
            PlayUntil(() => opened == visit, 5);
            PlayUntil(() => !box.SceneObject.Active, 4);
            Assert.Equal((visit, Vector3.Zero), (opened, box.Transform.LocalPosition));
            gift.Active = false;
            gift.Transform.Position = Plane.Transform.Position + (4, 0, 0);
            gift.Active = true;
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_balloon_pops_once_under_a_finger_and_before_the_plane(bool isPlane)
    {
        TakeOff();
        var balloon = Scenes.Active.Root.Add(PartyBalloons.MakeOne(0), at: Plane.Transform.Position + (0, isPlane ? 0 : 3.5f, 0));
        var popped = 0;
        balloon.Get<BalloonAnimated>()!._popped.Add(() => popped++);
        Running.Play(0.1f);
        if (!isPlane)
            for (var i = 0; i < 2; i++)
                Running.Tap(At(balloon.Transform.Position));
        Running.Play(0.5f);
        Assert.Equal(1, popped);
    }

    /// <summary>Puts a parcel with this in it right before the plane, which opens it.</summary>
    private PresentContent Unwrap(string content)
    {
        TakeOff();
        var parcel = _parcel = ParcelBalloon.Friend.Item.item.Make(at: Plane.Transform.Position, parent: Scenes.Active.Root);
        var choice = parcel.GetBelow<PresentRandomTemplate>()!;
        choice._presentTemplates = [choice._presentTemplates.Single(thing => thing.Name == content)];
        PlayUntil(() => choice.SceneObject.Parent == Camera.Main!.SceneObject, 1);
        return choice.Get<PresentContent>()!;
    }

    private void TakeOff()
    {
        if (!Running.IsStarted || !Running.IsIn(Flight))
            Open(Flight);
        if (Plane.Mode != PlaneMode.None)
            return;
        PlayUntil(() => PlaneData.instance!.currentPlaneTakeoffController!.Enabled);
        Running.Play(4);
        Running.Tap((1000, 700));
        PlayUntil(() => Plane.Mode == PlaneMode.Autopilot);
        Plane.Transform.Position += (0, 8, 0);
        Running.Play(0.5f);
    }

    private void AssertAllIsHomeSoon()
    {
        PlayUntil(() => !Scenes.FindAll<PresentContent>(Search.All).Exists(IsAway), 6);
        AssertNothingFailed();

        static bool IsAway(PresentContent present) =>
            present.SceneObject.GetAbove<Camera>() != null || present.SceneObject.GetAbove<HeroPlanes>() != null;
    }
}
