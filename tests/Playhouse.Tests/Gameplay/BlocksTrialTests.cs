using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class BlocksTrialTests : IDisposable
{
    private readonly Show _show = new("BlocksTrial");

    public BlocksTrialTests()
    {
        var camera = Scenes.Find<ScrolledCamera>()!;
        _show.PlayUntil(() => camera.IsPanning);
        _show.PlayUntil(() => !camera.IsPanning);
        _show.Play(0.5f);
    }

    public void Dispose()
    {
        _show.Dispose();
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void A_child_who_does_as_the_hand_does_finds_all_that_there_is()
    {
        var (hand, celebration) = (Scenes.Find<HintHand>()!, Scenes.Find<Celebration>()!);
        for (var gestures = 0; !celebration.IsShown; gestures++)
        {
            Assert.InRange(gestures, 0, 12);
            _show.PlayUntil(() => IsDown(hand));
            var from = hand.Position;
            _show.PlayUntil(() => !IsDown(hand));
            _show.Drag(new Place(from), new Place(hand.Position));
            _show.Play(1.5f);
        }
        var doll = Scenes.Find("doll")!.Get<Figure>()!;
        Assert.All((string[])["hat", "costume", "shoes"], place => Assert.NotNull(doll.Part(place).Get<SpriteRenderer>()!.Sprite));
    }

    [Fact]
    public void The_frog_leaps_to_the_pad_that_is_tapped_and_stays_when_the_meadow_is_dragged_also_close_up()
    {
        var frog = Scenes.Find("frog")!.Transform;
        var start = frog.Position;
        _show.Tap("Closer");
        _show.Play(1);
        _show.Drag((300, 100), (1700, 100));
        _show.Play(1);
        Assert.Equal(start, frog.Position);

        _show.Tap("pad-middle");
        _show.Play(1.5f);
        Assert.Equal((Vector3)(-10.7f, -3.2f), frog.Position);
    }

    [Fact]
    public void A_full_crate_is_emptied_and_the_tree_bears_again()
    {
        var (tree, crate) = (Scenes.Find("apple-tree")!, Scenes.Find("apple-crate")!);
        _show.Tap("apple-3");
        Assert.Equal((0, 5), (Apples(Scenes.Find("apple-3")!), Apples(tree)));
        _show.Drag((1530, 500), (1730, 520));
        Assert.Equal(4, Apples(tree));
        _show.Press((1530, 500));
        foreach (var x in (int[])[1730, 1480, 1730, 1480, 1730, 1480])
            _show.Move((x, 500));
        Assert.Equal(0, Apples(tree));
        _show.Release();
        _show.PlayUntil(() => Apples(crate) == 6 && crate.Get<Figure>()!.Shown("dot-6") == "dot-6.full");
        Assert.Equal(0, Apples(tree));
        _show.PlayUntil(() => Apples(tree) == 6);
        Assert.Equal((0, "dot-6.empty"), (Apples(crate), crate.Get<Figure>()!.Shown("dot-6")));
    }

    [Fact]
    public void A_whole_picture_of_prints_stays_on_the_paper()
    {
        for (var i = 0; i < 43; i++)
            _show.Tap((i < 3 ? 930 : 1180, 700));
        _show.Play(1);
        Assert.Equal(Enumerable.Repeat((-2.6f, "print-star"), 40), Prints());
    }

    [Fact]
    public void The_stamp_prints_where_it_is_carried_and_takes_another_shape_when_it_is_tapped()
    {
        var stamp = Scenes.Find("stamp")!.Transform;
        var pad = stamp.Position;
        foreach (var to in (Vector2[])[(1080, 600), (1680, 100)])
        {
            _show.Drag("stamp", to);
            _show.Play(1.2f);
        }
        _show.Tap("stamp");
        _show.Drag("stamp", (1180, 600));
        _show.Play(1.2f);
        Assert.Equal([(-3.6f, "print-star"), (-2.6f, "print-flower")], Prints());
        Assert.Equal((pad, -4.8f), (stamp.Position, MathF.Round(Camera.Main!.Transform.Position.X, 2)));
    }

    [Fact]
    public void The_doll_puts_on_what_is_tapped_and_takes_off_what_is_tapped_on_her()
    {
        _show.Drag((1800, 60), (100, 60));
        _show.Play(0.5f);
        var (coat, hook) = (Scenes.Find("costume")!, Scenes.Find("coat-a")!);
        _show.Tap("coat-rain");
        _show.Play(1);
        Assert.Equal((true, false), (IsSeen(coat), IsSeen(hook)));
        _show.Tap("costume");
        _show.Play(1);
        Assert.Equal((false, true), (IsSeen(coat), IsSeen(hook)));

        static bool IsSeen(SceneObject place) => place.GetBelow<SpriteRenderer>() is { Enabled: true, Sprite: not null };
    }

    private static IEnumerable<(float X, string Shape)> Prints() => Scenes.Find("paper")!.Transform.Children
        .Where(print => print.SceneObject is { Active: true, Name: "Print(copy)" })
        .Select(print => (MathF.Round(print.Position.X, 2), print.Get<SpriteRenderer>()!.Sprite!.Name));

    private static int Apples(SceneObject where) => where.GetAllBelow<Jumper>().Count;

    private static bool IsDown(HintHand hand) => hand.Alpha == 1 && hand.fingerSprite.Shown("hand") == "hand.down";
}
