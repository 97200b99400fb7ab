/*
 * Plays the two sorting games, Pantry and Harbor, in which one thing at a time is offered in a
 * bubble and dragged to its goal. The tests read the thing through InBubble, drop it with
 * DragToGoal and let SortAll repeat this for the whole set. LooksOfAPlay writes a play down as
 * text, so that replays can be compared with the first play. Drops on the wrong side, several
 * fingers, lost focus and leaving in mid-drag are tried as well.
 */
using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class CategoriesTests : AnimalGameTests
{
    private static readonly Vector2 _middle = (0, 0);

    private static ObjectsController Controller => Scenes.Find<ObjectsController>()!;

    /// <summary>
    /// Includes things whose objects are not active, so the count stays the same throughout a play.
    /// </summary>
    private static List<DraggableObject> Things => Controller.SceneObject.GetAllBelow<DraggableObject>(Search.All);

    /// <summary>
    /// Reading this is a check in itself: it fails unless exactly one thing is on offer.
    /// </summary>
    private static DraggableObject InBubble => (DraggableObject)Assert.Single(Offered);

    private static CategorySoundsController Sounds => CategorySoundsController.instance!;

    [Theory]
    [InlineData("Pantry", 8)]
    [InlineData("Harbor", 6)]
    public void A_child_sorts_everything_and_goes_home_on_every_visit(string game, int count)
    {
        EnterFromMenu(game);
        Assert.Equal(count, SortAll().Distinct().Count());
        LeaveForMenu();

        EnterFromMenu(game);
        // Leaves while the thing is still held; the finger is lifted only in the menu, and the
        // next visit must be complete all the same.
        Running.Carry(At(_middle), At((4, 3)));
        Running.Back();
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
        Running.Send(PointerInputKind.Up, (900, 20));
        Running.Play(1);

        EnterFromMenu(game);
        Assert.Equal(count, SortAll().Distinct().Count());
        LeaveForMenu();
    }

    [Theory]
    [InlineData("Pantry")]
    [InlineData("Harbor")]
    public void Every_replay_is_as_the_first_play(string game)
    {
        Open(game);
        var first = LooksOfAPlay();
        for (var replay = 0; replay < 2; replay++)
        {
            Replay();
            Assert.Equal(first, LooksOfAPlay());
        }
    }

    [Theory]
    [InlineData("Pantry", -1)]
    [InlineData("Pantry", 0.2f)]
    [InlineData("Harbor", -1)]
    [InlineData("Harbor", 0.2f)]
    public void A_thing_dropped_on_the_other_side_or_in_the_bubble_comes_back(string game, float shareOfWay)
    {
        Open(game);
        var thing = InBubble;

        // The bubble is at the origin, so the goal can simply be scaled: for a goal at (5, -2), -1
        // gives the opposite place (-5, 2) and 0.2 gives (1, -0.4), still near the bubble.
        Running.Drag(At(_middle), At(thing.Goal * shareOfWay));
        Assert.True(Sounds.wrongSound.IsPlaying);
        Running.Play(0.7f);

        Assert.Same(thing, InBubble);
        Assert.Equal(0, thing.Transform.Position.Length, 0.001f);
    }

    [Fact]
    public void A_thing_caught_while_it_appears_or_flies_back_stays_with_the_finger()
    {
        Open("Pantry");
        DragToGoal(InBubble);
        var thing = InBubble;
        // A wrong drop, which sends the thing flying back. The next line catches it before time
        // has passed to bring it home, and after a second it must still be under the finger.
        Running.Drag(At(_middle), At((0, 3)));

        Running.Carry(At(thing.Transform.Position), At((1, -3)));
        Running.Play(1);

        Assert.Equal(0, (thing.Transform.Position - (1, -3, 0)).Length, 0.01f);
        Assert.Equal(1.5f * thing._scaleInSelector, thing.Transform.Scale.X, 0.001f);
        Assert.False(thing.Collider.Enabled);
    }

    [Fact]
    public void Two_fingers_on_one_thing_sort_it_once()
    {
        Open("Pantry");
        // Taken before the first finger sorts the thing, since InBubble is another thing
        // afterwards.
        var goal = At(InBubble.Goal).OnScreen();
        Running.Send(PointerInputKind.Down, At(_middle).OnScreen(), finger: 1);

        DragToGoal(InBubble);
        Running.Send(PointerInputKind.Move, goal, finger: 1);
        Running.Send(PointerInputKind.Up, goal, finger: 1);

        // One is sorted and the next is offered. Had the second finger's release counted too, a
        // third would be active.
        Assert.Equal(2, Things.Count(thing => thing.SceneObject.Active));
    }

    [Theory]
    [InlineData("Pantry")]
    [InlineData("Harbor")]
    public void A_drag_ends_outside_the_window_and_with_the_focus(string game)
    {
        Open(game);
        var thing = InBubble;
        Running.Carry(At(_middle), At((0.5f, 0.5f)));
        Host.Current.Focus(false);
        Host.Current.Focus(true);
        Running.Play(0.7f);

        // Nine times the way to the goal lies far outside the window but on the right side, so the
        // drop must count. It also shows that the drag cut off by the lost focus blocks no new
        // one.
        Running.Drag(At(_middle), At(thing.Goal * 9));

        Assert.NotSame(thing, InBubble);
    }

    [Theory]
    [InlineData("Pantry")]
    [InlineData("Harbor")]
    public void It_can_be_played_to_the_end_after_a_storm_of_fingers(string game)
    {
        Open(game);
        Storm(500);

        // The storm may have sorted some things already, so the loop ends when nothing is offered,
        // and after as many drags as there are things at the latest.
        for (var left = Things.Count; left > 0 && Offered.Count > 0; left--)
            DragToGoal(InBubble);

        PlayUntil(() => IsCelebrating);
    }

    [Fact]
    public void A_fixed_final_thing_is_offered_last()
    {
        Open("Pantry");
        Controller._isFixedFinalObject = true;
        for (var play = 0; play < 3; play++)
        {
            // The restart makes a new order, in which the flag set above takes effect.
            Controller.Get<RestartGame>()!.RestartScene();
            Assert.Same(Things[^1], SortAll()[^1]);
        }
    }

    [Fact]
    public void The_last_drop_has_its_own_sound_then_the_endings_then_the_celebration()
    {
        Open("Pantry");
        // Starts at 1 to leave the last thing for the drop under test.
        for (var i = 1; i < Things.Count; i++)
            DragToGoal(InBubble);
        Running.Play(2);

        DragToGoal(InBubble);
        Assert.Equal((false, true), (Sounds.rightSound.IsPlaying, Sounds.lastSound.IsPlaying));
        // The times add up from the last drop: the circle hides by 0.4 seconds, the endings run by
        // 1.7, and the celebration starts between 3.9 and 4.1.
        Running.Play(0.4f);
        Assert.True(AnimateCircle.instance!.Get<Animator>()!.IsIn("Hide"));
        Assert.DoesNotContain("Jump", EndingStates());
        Running.Play(1.3f);
        Assert.Equal(["Jump", "End", "End", "End", "End", "Swing", "Wear", "Wear", "Wear", "Wear", "Swing"], EndingStates());
        Running.Play(2.2f);
        Assert.False(IsCelebrating);
        Running.Play(0.2f);
        Assert.True(IsCelebrating);
    }

    [Fact]
    public void What_lies_in_the_basket_or_hangs_in_the_wardrobe_answers_a_tap()
    {
        Open("Pantry");
        SortAll();
        Running.Play(0.7f);

        Assert.All(Things, thing =>
        {
            Running.Tap(At(thing.Goal));
            Assert.True(thing._fixedPosition.SceneObject.GetBelow<TouchReaction>()!.Voice.IsPlaying);
        });
    }

    [Theory]
    [InlineData(-8)]
    [InlineData(0)]
    [InlineData(8)]
    public void A_vehicle_lands_under_the_finger_and_goes_on_at_its_own_speed(float x)
    {
        Open("Harbor");
        var vehicle = InBubble;
        var crossing = vehicle.Get<MoveTransport>()!;
        // A crossing leads from beyond one border to beyond the other. With a border at 9, an
        // offset of 3 and 12 seconds, that is 24 units, or 2 units a second.
        var speed = 2 * (DragController.cameraBorder.X + crossing._offsetScreen) / crossing.durationMove;
        var hasLanded = false;
        vehicle.Landed.Add(() => hasLanded = true);

        Running.Drag(At(_middle), At((x, vehicle.Goal.Y)));
        PlayUntil(() => hasLanded);
        Assert.Equal(x, vehicle.Transform.Position.X, 0.05f);
        Assert.Equal(vehicle._fixedPosition.Position.Y, HeightOf(vehicle), 0.05f);
        Running.Play(1);

        Assert.Equal(speed, MathF.Abs(vehicle.Transform.Position.X - x), 0.05f);
    }

    [Fact]
    public void A_vehicle_answers_a_tap_with_its_sound_once_it_is_on_its_way()
    {
        Open("Harbor");
        var vehicle = InBubble;
        var voice = vehicle.SceneObject.GetBelow<TouchReaction>()!.Voice;
        Running.Tap(At(_middle));
        Assert.False(voice.IsPlaying);
        DragToGoal(vehicle);
        // Time for the vehicle to land and set out, which must stay silent; the sound below can
        // then come only from the tap.
        Running.Play(2);
        Assert.False(voice.IsPlaying);

        Running.Tap(At(voice.Transform.Position));

        Assert.True(voice.IsPlaying);
    }

    [Theory]
    [InlineData("Pantry")]
    [InlineData("Harbor")]
    public void Leaving_at_its_end_leaves_nothing(string game) => AssertEndingLeavesNothing(game, () => SortAll());

    [Theory]
    [InlineData("Pantry")]
    [InlineData("Harbor")]
    public void Waiting_and_dragging_make_no_garbage(string game)
    {
        Open(game);
        for (var i = 1; i < Things.Count; i++)
            DragToGoal(InBubble);
        Running.Play(20);
        Assert.Equal(0, Garbage.Of(Running.Host.Frame));

        Running.Carry(At(_middle), At((3, 3)));
        Running.Play(3);
        var x = 1200;
        Assert.Equal(0, Garbage.Of(() => Running.Send(PointerInputKind.Move, (x++, 800))));
    }

    private static string[] EndingStates() =>
        [.. Scenes.FindAll<EndingTween>().Select(ending => ending.Get<Animator>()!.Current.StateName)];

    /// <summary>Without the climb of its lane, which depends on where it happens to be.</summary>
    private static float HeightOf(DraggableObject thing) =>
        thing.Transform.Position.Y - (thing.HasLanded ? thing._convoy?._course.At(thing.Transform.Position.X) ?? 0 : 0);

    private static string LookOf(DraggableObject thing)
    {
        var picture = thing.Transform.Children[0].Children[0];
        var shown = thing.SceneObject.GetAllBelow<Animator>().Concat(thing._fixedPosition.SceneObject.GetAllBelow<Animator>());
        // Two decimals hide rounding noise between plays. The x is left out, as it depends on when
        // a vehicle is looked at.
        return $"{thing.SceneObject.Name}: y {HeightOf(thing):0.00}, scale {thing.Transform.Scale.X:0.00}, "
            + $"order {thing.Get<SortingGroup>()!.Order}, picture at {picture.LocalPosition.Y:0.00}, "
            + string.Join(", ", shown.Select(part => $"{part.SceneObject.Name} in {part.Current.StateName}"));
    }

    /// <summary>Each thing in the bubble and at the end, with its wave and its place.</summary>
    private List<string> LooksOfAPlay()
    {
        Running.Play(1);
        List<string> looks = [.. EndingStates()];
        foreach (var _ in Things)
        {
            looks.Add(LookOf(InBubble));
            DragToGoal(InBubble);
            Running.Play(2);
        }
        // Sorted, because the things may be offered in another order in each play.
        return [.. looks.Concat(Things.Select(LookOf)).Order()];
    }

    private List<DraggableObject> SortAll() => Things.ConvertAll(_ =>
    {
        // Kept before the drag, because the drag puts another thing in the bubble.
        var thing = InBubble;
        DragToGoal(thing);
        return thing;
    });
}
