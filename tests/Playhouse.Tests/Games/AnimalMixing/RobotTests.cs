using Director;
using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class RobotTests : AnimalGameTests
{
    private static readonly Place _nowhere = (40, 60);
    private static readonly Place _robot = (960, 500);

    private static List<DragPuzzleObjects> Pieces => Scenes.FindAll<DragPuzzleObjects>();

    private static Animator Limbs => Scenes.Find<PuzzleController>()!._targetAnimator;

    private static HintHand Hand => PuzzleTurtorial.instance!.finger;

    private static string[] Worn => [.. Limbs.SceneObject.GetAllBelow<DragAttachments>().Select(worn => worn.SceneObject.Name).Order()];

    [Fact]
    public void The_robot_is_built_dressed_and_dances_three_times_over()
    {
        EnterFromMenu("Robot");
        for (var round = 0; round < 3; round++)
        {
            if (round > 0)
                Replay();
            Running.Play(1);
            Assert.Equal(6, Offered.Select(piece => piece.Transform.Position).Distinct().Count());
            Assert.Empty(Worn);
            Assert.True(IsShown("knob") && IsShown("robot-workshop") && IsShown("Shadows"));

            Build();
            Wear("TopHat");
            DragToGoal(Thing("Wings"));
            Apply();
            Assert.Equal(["TopHat", "Wings"], Worn);
            Assert.True(Limbs.IsIn("dance") && Limbs.IsIn("hover") && IsShown("robot-stage"));
            Assert.False(IsShown("knob") || IsShown("Panel") || IsShown("Apply"));
            GoOn();
        }
        Assert.True(UserPreferences.Instance.GetTutorialPass(AnimalGames.PuzzleScene));
        LeaveForMenu();
    }

    [Fact]
    public void A_storm_of_fingers_in_each_step_leaves_it_playable()
    {
        Open("Robot");
        Storm(500);
        Pieces.FindAll(piece => piece.IsOnOffer).ForEach(piece => DragToGoal(piece));
        Running.Play(0.6f);
        Storm(500, seed: 2);
        if (IsShown("Apply"))
            Apply();
        Storm(500, seed: 3);
        if (!IsCelebrating)
            GoOn();
        LeaveForMenu();
    }

    [Fact]
    public void An_arm_dropped_on_the_other_side_finds_its_own()
    {
        Open("Robot");
        Running.Drag("LeftArm", "RightArmPlace");
        Running.Play(0.5f);

        AssertAt(Thing("LeftArm").Goal, Thing("LeftArm").Transform);
        Assert.Equal(["LeftArmPlace"],
            Scenes.FindAll<PositionProperty>().Where(point => point.isTaken).Select(point => point.SceneObject.Name));
    }

    [Theory]
    [InlineData(PointerInputKind.Up, -300)]
    [InlineData(PointerInputKind.Cancel, 40)]
    public void A_piece_caught_on_its_way_back_returns_to_its_shelf_and_its_order(PointerInputKind end, float x)
    {
        Open("Robot");
        var head = Thing("Head");
        var (shelf, order) = (head.Transform.Position, head.Get<SortingGroup>()!.Order);
        Running.Drag("Head", (960, 100));
        Running.Play(0.2f);
        Running.Carry("Head", _nowhere);
        Assert.True(head.IsHeld);
        Running.Send(end, (x, 60));
        Running.Play(1);

        AssertAt(shelf, head.Transform);
        Assert.Equal(order, head.Get<SortingGroup>()!.Order);
    }

    [Fact]
    public void A_held_piece_lights_its_place_and_the_first_false_one_that_is_free()
    {
        Open("Robot");
        ((DragPuzzleObjects)Thing("Head")).falsePointSprites = [Light("Body"), Light("LeftLeg"), Light("RightLeg")];
        DragToGoal(Thing("Body"));
        Running.Carry("Head", _nowhere);
        Assert.Equal([Light("LeftLeg"), Light("Head")], Lit());

        Running.Send(PointerInputKind.Up, _nowhere.Point);
        Assert.Empty(Lit());

        static SpriteRenderer Light(string piece) => ((DragPuzzleObjects)Thing(piece)).targetPointSprite;
        static List<SpriteRenderer> Lit() => Scenes.Find("Targets")!.GetAllBelow<SpriteRenderer>().FindAll(light => light.Enabled);
    }

    [Fact]
    public void Loose_parts_travel_with_their_piece_and_go_home_when_it_lands()
    {
        Open("Robot");
        var (head, robot) = (Thing("Head"), Limbs.SceneObject);
        var bolt = robot.Add("Bolt", at: (1, 2)).Transform;
        var carrier = head.Get<PuzzleSetParentDrag>()!;
        carrier.objectToSet = [bolt];
        carrier.SetInitialPosition();
        carrier.SetToPrepareDrag();
        Assert.Same(head.Transform, bolt.Parent);

        DragToGoal(head);
        Running.Play(0.5f);
        Assert.Same(robot.Transform, bolt.Parent);
        AssertAt((1, 2), bolt);
    }

    [Fact]
    public void Of_two_hats_in_two_fingers_the_later_is_worn_and_the_other_offered_again()
    {
        OpenAndBuild();
        Wear("Wings", "Balloon");
        Running.Carry("TopHat", _robot);
        Running.Play(0.4f);
        Running.Carry("Cap", _robot, finger: 1);
        Running.Send(PointerInputKind.Up, _robot.Point);
        Running.Send(PointerInputKind.Up, _robot.Point, finger: 1);
        Running.Play(0.5f);
        Assert.Equal(["Balloon", "Cap", "Wings"], Worn);
        AssertResting("TopHat");

        Wear("TopHat");
        Assert.Equal(["Balloon", "TopHat", "Wings"], Worn);
        AssertResting("Cap");
    }

    [Fact]
    public void An_attachment_is_worn_after_a_tap_that_slips()
    {
        Open("Robot");
        Build();
        var hat = (DragAttachments)Thing("TopHat");
        PlayUntil(() => hat.IsOnOffer);
        Running.Play(0.5f);

        var place = (Vector2)hat.Transform.Position;
        Running.Drag(At(place), At(place + (0.3f, 0.2f)));

        Assert.True(hat.IsPasted);
    }

    [Fact]
    public void An_attachment_flies_back_into_its_slot_after_a_miss_and_after_a_pause()
    {
        OpenAndBuild();
        Running.Drag("Wings", _nowhere);
        Running.Play(0.5f);
        AssertResting("Wings");

        Running.Carry("Wings", _nowhere);
        Running.Host.Host.Pause(true);
        Running.Host.Host.Pause(false);
        Running.Play(0.5f);
        AssertResting("Wings");
    }

    [Fact]
    public void An_attachment_that_is_held_while_another_finger_applies_stays_out_of_the_show()
    {
        OpenAndBuild();
        Running.Carry("TopHat", _robot, finger: 1);
        Apply();
        Running.Send(PointerInputKind.Move, (900, 600), finger: 1);
        Running.Send(PointerInputKind.Up, (900, 600), finger: 1);
        Assert.Empty(Worn);
        Assert.False(IsShown("TopHat"));

        GoOn();
        Replay();
        Running.Play(1);
        Build();
        AssertResting("TopHat");
    }

    [Fact]
    public void Apply_and_next_count_once_and_leave_nothing_for_the_next_round()
    {
        OpenAndBuild();
        Apply();
        Running.Play(3);
        ShowScene.instance!.ToShow();
        Assert.False(IsShown("Reward"), "The reward came a second time");

        var (next, taps) = (ShowScene.instance.nextButton.SceneObject, 0);
        next.Get<Button>()!.Clicked.Add(() => taps++);
        GoOn();
        Running.Play(0.05f);
        Running.Tap("Next");
        Running.Play(0.45f);
        Assert.Equal(2, taps);
        Assert.False(next.Active, "The button set out a second time");

        Replay();
        Running.Play(7);

        Assert.False(IsShown("Next") || IsShown("Reward") || IsCelebrating);
    }

    [Theory]
    [InlineData("arrow")]
    [InlineData("wheel")]
    [InlineData("drag on the frame")]
    [InlineData("drag between the slots")]
    public void The_last_attachment_is_reached_by(string way)
    {
        OpenAndBuild();
        for (var i = 0; i < 7; i++)
        {
            if (way == "arrow")
                Running.Tap("Down");
            else if (way == "wheel")
                TurnWheel();
            else if (way == "drag on the frame")
                Running.Drag((1605, 300), (1605, 600));
            else
                Running.Drag((1635, 300), (1635, 600));
            Running.Play(0.4f);
        }
        Running.Play(1);
        Wear("Antenna");

        Assert.Equal(["Antenna"], Worn);
    }

    [Fact]
    public void A_touch_changes_the_dance_and_the_balloon_goes_with_the_arm()
    {
        OpenAndBuild();
        Wear("Balloon");
        var (balloon, before) = (Thing("Balloon"), Thing("Balloon").Transform.Position);
        Apply();
        Running.Tap(_robot);
        Running.Play(0.3f);

        Assert.Contains(Limbs.Current.StateName, RobotAnimations.Tricks);
        Assert.True(Vector2.Distance(before, balloon.Transform.Position) > 0.3f);
        AssertAt(balloon.Goal, balloon.Transform);
        PlayUntil(() => Limbs.IsIn("dance"), seconds: 3);
    }

    [Fact]
    public void The_hand_shows_a_newcomer_every_step_and_later_waits_for_a_pause()
    {
        Open("Robot");
        AssertHandComesTo("LeftLeg", within: 2.5f);
        Build();
        AssertHandComesTo("TopHat", within: 2.5f);
        Wear("Wings");
        AssertHandComesTo("Apply", within: 2.5f);
        Apply();
        AssertHandComesTo("Next", within: 6);
        GoOn();

        Replay();
        Running.Play(1);
        DragToGoal(Thing("LeftLeg"));
        Running.Play(5);
        Assert.Equal(0, Hand.Alpha);
        AssertHandComesTo("RightLeg", within: 3);
    }

    [Fact]
    public void A_visit_that_ends_in_a_drag_leaves_the_next_one_whole()
    {
        OpenAndBuild();
        Running.Carry("TopHat", _robot, finger: 1);
        Running.Tap("Home");
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
        Running.Send(PointerInputKind.Up, _robot.Point, finger: 1);
        GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(
            AnimalGames.PuzzleScene, Templates.Find("Robot"), canHideLoadingScreen: false);
        PlayUntil(() => Pieces.Count > 0 && !Running.IsCovered);
        Build();
        Wear("TopHat");

        Assert.Equal(["TopHat"], Worn);
        Assert.Empty(Running.Host.Errors);
    }

    [Fact]
    public void Leaving_at_its_end_leaves_nothing() => AssertEndingLeavesNothing("Robot", () =>
    {
        Running.Play(1);
        Build();
        Wear("TopHat");
        Apply();
        GoOn();
    });

    [Fact]
    public void Waiting_dragging_and_dancing_make_no_garbage()
    {
        Open("Robot");
        AssertNoGarbage();
        Build();
        AssertNoGarbage();

        Running.Carry("TopHat", _robot);
        var x = 900;
        Assert.Equal(0, Garbage.Of(() => Running.Send(PointerInputKind.Move, (x++, 500))));
        Running.Send(PointerInputKind.Up, _robot.Point);
        Apply();
        AssertNoGarbage();

        void AssertNoGarbage()
        {
            Running.Play(9);
            Assert.Equal(0, Garbage.Of(() => Running.Play(0.25f)));
        }
    }

    private static DragToZone Thing(string name) => Scenes.Find(name)!.Get<DragToZone>()!;

    private static bool IsShown(string name) => Scenes.Find(name)?.ActiveInTree == true;

    private static void AssertAt(Vector2 place, Transform thing) =>
        Assert.True(Vector2.Distance(place, thing.Position) < 0.05f, $"{thing} is at {thing.Position}, not at {place}");

    private static void AssertResting(string name)
    {
        var attachment = (DragAttachments)Thing(name);
        Assert.True(attachment is { IsOnOffer: true, IsReturned: true, IsPasted: false, Slot.Size.Y: DragAttachments.SlotSize });
        Assert.Same(attachment.Slot, attachment.Transform.Parent);
        AssertAt(attachment.Slot.Position, attachment.Transform);
    }

    private void AssertHandComesTo(string name, float within)
    {
        PlayUntil(() => Hand.Alpha == 0, seconds: 0.5f);
        PlayUntil(() => Hand.Alpha > 0.9f, within);
        Assert.InRange(Vector2.Distance(At(Scenes.Find(name)!.Transform.Position).Point, Hand.Position), 0, 2);
    }

    private void OpenAndBuild()
    {
        Open("Robot");
        Build();
    }

    private void Build()
    {
        Pieces.ForEach(piece => DragToGoal(piece));
        Running.Play(0.6f);
    }

    private void Wear(params string[] attachments)
    {
        foreach (var attachment in attachments)
        {
            Running.Tap(attachment);
            Running.Play(0.5f);
        }
    }

    private void Apply()
    {
        Running.Tap("Apply");
        Running.Play(2.6f);
    }

    private void GoOn()
    {
        PlayUntil(() => IsShown("Next"));
        Running.Play(0.4f);
        Running.Tap("Next");
    }

    private void TurnWheel() => Running.Wheel((1770, 540), notches: -1);
}
