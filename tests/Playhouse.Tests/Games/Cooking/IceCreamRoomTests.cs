using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The ice cream room by pointer alone.</summary>
public sealed class IceCreamRoomTests : CafeRig
{
    private const string Trolley = "trolley-ice-cream";

    private static readonly string[] _buckets = ["Vanilla", "Chocolate", "Strawberry", "Blueberry", "Kiwi"];

    public IceCreamRoomTests()
    {
        OpenCafe();
        EnterRoom(Trolley);
    }

    private static Cone Cone => Scenes.Find<ConeStand>()!.Cone;

    private static int Balls => Cone._stack.GetObjectsStack().Count;

    private static Color ColorOf(SceneObject ball) => ball.Find("paint")!.Get<SpriteRenderer>()!.Color;

    [Fact]
    public void Two_taps_make_and_serve_a_cone_and_the_next_one_is_begun_while_the_guest_eats()
    {
        var guest = Wishes.Guest;
        Running.Tap("Kiwi");
        PlayUntil(() => Balls == 1, seconds: 1);
        Running.Play(0.3f);
        Running.Tap("Cone");
        AwaitServed(1);
        Assert.Equal(guest.Name, Served[0]);

        Running.Tap("Chocolate");
        PlayUntil(() => Balls == 1, seconds: 1);
        Assert.True(guest.Get<CommonCharacterAnimator>()!.IsBusy());
        AssertNothingFailed();
    }

    [Fact]
    public void By_drags_a_ball_falls_onto_the_cone_below_it_and_a_guest_gets_the_cone()
    {
        Running.Drag("Vanilla", At((0.3f, 2)));
        PlayUntil(() => Balls == 1, seconds: 1);
        Running.Play(0.5f);
        Running.Drag("Cone", OnHippo);
        AwaitServed(1);
        Assert.Equal(["Hippo"], Served);
        AssertNothingFailed();
    }

    [Fact]
    public void Five_buckets_tapped_at_once_give_five_balls_and_an_eighth_slides_off()
    {
        for (var finger = 0; finger < _buckets.Length; finger++)
            Running.Press(_buckets[finger], finger);
        Running.ReleaseAll();
        Running.Play(1);
        Assert.Equal(5, Cone._stack.GetObjectsStack().DistinctBy(static ball => ColorOf(ball.GetMainObject())).Count());

        foreach (var bucket in _buckets[..3])
            Running.Tap(bucket);
        PlayUntil(() => Scenes.Find("blot") != null, seconds: 2);
        Assert.Equal(7, Balls);
        PlayUntil(() => Scenes.Find("blot") == null, seconds: 3);
        AssertNothingFailed();
    }

    [Fact]
    public void A_ball_from_high_above_that_lands_after_the_next_one_still_lies_below_it()
    {
        Running.Tap("Kiwi");
        Running.Drag("Vanilla", At((0, 4.5f)));
        PlayUntil(() => Balls == 2, seconds: 1);
        Running.Play(2);
        Assert.Equal(CafeId.Vanilla, Cone._stack.GetObjectsStack()[0].GetMainObject().Get<Ball>()!._taste);
        Assert.InRange(MostLean(), 0, 0.5f);
    }

    [Fact]
    public void Nothing_lands_on_a_cone_that_is_carried()
    {
        Fill(2);
        Running.Carry("Cone", At((0, -0.5f)));
        Running.Tap("Kiwi", finger: 1);
        PlayUntil(() => Scenes.Find("blot") != null, seconds: 2);
        Assert.Equal(2, Balls);

        Running.Release();
        Running.Play(1);
        Running.Tap("Kiwi");
        Running.Play(1);
        Assert.Equal(3, Balls);
    }

    [Fact]
    public void A_ball_held_to_a_face_smears_it_within_a_second_and_no_mouth_opens_for_it()
    {
        Running.Carry("Strawberry", At(Hippo.Get<Figure>()!.Part("mouth-place").Transform.Position));
        PlayUntil(() => Hippo.Get<Animator>()!.IsIn("CreamFace"), seconds: 1);
        var cream = Hippo.Get<Figure>()!.Part("cream").Get<SpriteRenderer>()!;
        PlayUntil(() => cream.IsRunning && cream.Color == Taste.Of(CafeId.Strawberry).Color, seconds: 1);
        Assert.False(Hippo.Get<CommonCharacterAnimator>()!.IsOpenMouth);
    }

    [Fact]
    public void An_empty_cone_stays_and_the_hand_shows_a_bucket()
    {
        var place = Cone.Transform.Position;
        foreach (var way in (Action[])[() => Running.Tap("Cone"), () => Running.Drag("Cone", OnHippo)])
        {
            way();
            Running.Play(2);
            Assert.Equal(place, Cone.Transform.Position);
            Assert.True(IsHandSeen);
        }
        Assert.Empty(Served);
    }

    [Fact]
    public void A_guest_wishes_for_a_ball_in_the_color_of_its_taste()
    {
        PlayUntil(() => Wishes.Wished != null);
        Assert.Equal(Taste.Of(Wishes.Wished!.Value).Color, ColorOf(Wishes._bubble.SceneObject));
    }

    [Fact]
    public void A_bucket_empties_in_three_pictures_and_is_full_again_after_six_scoops()
    {
        var bucket = Scenes.Find("Kiwi")!.Get<Figure>()!;
        var seen = new List<string?>();
        for (var scoop = 0; scoop < 7; scoop++)
        {
            seen.Add(bucket.Shown("fill")?[5..]);
            Running.Tap("Kiwi");
        }
        Assert.Equal(["full", "full", "half", "half", "low", "low", "full"], seen);
    }

    [Fact]
    public void A_full_tower_leans_when_it_is_carried_to_and_fro_never_folds_and_is_soon_still()
    {
        Fill(7);
        var most = 0f;
        Running.Press("Cone");
        for (var frame = 0; frame < 300; frame++)
        {
            // Half of the time as a child waves it, then as fast as a mouse can.
            var x = frame < 150 ? 4 * MathF.Sin(frame * 0.1f) : frame / 20 % 2 * 10 - 5;
            Running.Move(At((x, -1)), seconds: 0);
            Running.Frame();
            most = MathF.Max(most, MostLean());
        }
        Assert.InRange(most, 10, 45);

        Running.Move(At((0, -1)));
        Running.Release();
        Running.Play(2);
        Assert.InRange(MostLean(), 0, 0.5f);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Cone")]
    [InlineData("Kiwi")]
    public void Back_while_something_is_carried_leads_to_the_cafe_and_the_room_is_fresh_the_next_time(string carried)
    {
        Fill(3);
        Running.Carry(carried, At((0, 0)));
        Leave(byKey: true);
        Assert.True(Scenes.Find<EmptyHandFilter>()!.IsPermitted());
        EnterRoom(Trolley);
        Assert.Equal(0, Balls);
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_with_a_tower_in_the_hand_or_in_a_mouth_leaves_nothing() => AssertLeavesNothing(Opening, () =>
    {
        EnterRoom(Trolley);
        Fill(7);
        Running.Carry("Cone", At((0, 0)));
        Running.Press("Kiwi", finger: 1);
    }, () =>
    {
        EnterRoom(Trolley);
        Fill(3);
        Running.Tap("Cone");
        PlayUntil(() => Balls == 0);
        Running.Tap("Vanilla");
    });

    [Fact]
    public void After_many_cones_no_more_is_alive_than_after_a_few()
    {
        Serve(3);
        var few = CountAll<Component>();
        Serve(9);
        Assert.Equal(few, CountAll<Component>());
    }

    [Fact]
    public void A_full_tower_that_is_carried_makes_no_garbage()
    {
        Fill(7);
        Running.Carry("Cone", At((0, -0.5f)));
        Running.Play(1);
        var frames = 0;
        AssertNoSteadyGarbage(3, () =>
        {
            Running.Move(At((MathF.Sin(++frames * 0.05f), -0.5f)), seconds: 0);
            Running.Frame();
        });
    }

    private void Serve(int cones)
    {
        for (var i = 0; i < cones; i++)
        {
            Running.Tap(_buckets[i % _buckets.Length]);
            PlayUntil(() => Balls == 1, seconds: 1);
            Running.Play(0.3f);
            Running.Tap("Cone");
            PlayUntil(() => Balls == 0, seconds: 2);
            Running.Play(4);
        }
        Running.Play(10);
    }

    /// <summary>In degrees from one ball to the next.</summary>
    private static float MostLean()
    {
        Vector2[] centers = [.. Cone._stack.GetObjectsStack().Select(ball => (Vector2)ball.GetMainObject().Transform.Position)];
        return centers.Zip(centers[1..], (low, high) => MathF.Abs(MathF.Atan2(high.X - low.X, high.Y - low.Y)) * Calc.ToDegrees).Max();
    }

    private void Fill(int balls)
    {
        for (var i = 0; i < balls; i++)
            Running.Tap(_buckets[i % _buckets.Length]);
        Running.Play(1.5f);
        Assert.Equal(balls, Balls);
    }
}
