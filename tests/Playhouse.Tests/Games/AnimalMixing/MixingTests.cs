using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class MixingTests : AnimalGameTests
{
    private const int Parts = 12;

    private static Vector2 BetweenBubbles => (7.7f, 1.65f);

    private static AnimalsSceneController Game => Scenes.Find<AnimalsSceneController>()!;

    private static IEnumerable<DragAnimal> All => Game._stackAnimals.SelectMany(stack => stack.DragAnimals);

    private static bool AreBandsOn => ColliderSwitcher.instance!._sideColliders2D.All(band => band.Enabled);

    [Theory]
    [InlineData("Creatures")]
    [InlineData("Homes")]
    public void A_child_plays_it_to_the_end_and_goes_home(string game)
    {
        EnterFromMenu(game);
        Assert.Equal(Parts, PlayToTheEnd());
        LeaveForMenu();
    }

    [Theory]
    [InlineData("Creatures")]
    [InlineData("Homes")]
    public void Every_replay_offers_each_part_once_more(string game)
    {
        Open(game);
        for (var play = 0; play < 3; play++)
        {
            Assert.Equal(Parts, PlayToTheEnd());
            Assert.All(All.Where(part => !part._isFly), part => AssertAt(part.Goal, part));
            Replay();
        }
    }

    [Fact]
    public void No_replay_and_no_visit_puts_two_parts_together_as_the_play_before()
    {
        Begin();
        var before = Joints();
        for (var play = 1; play <= 12; play++)
        {
            if (play % 3 == 0)
                Revisit("Creatures");
            else
                Game.Get<RestartGame>()!.RestartScene();
            Running.Play(1);
            var now = Joints();
            Assert.Equal(8, now.Count);
            Assert.Empty(now.Intersect(before));
            before = now;
        }

        // By where the parts land, whatever the dealer believes.
        static List<string> Joints() =>
        [
            .. from upper in All
               from lower in All
               where lower._side == upper._side + 1 && MathF.Abs(lower.Goal.X - upper.Goal.X) < 0.5f
               select $"{upper.SceneObject.Name} on {lower.SceneObject.Name}",
        ];
    }

    [Theory]
    [InlineData("Play")]
    [InlineData("Greet")]
    [InlineData("Rejoice")]
    public void No_part_reaches_over_to_where_a_neighbor_may(string state)
    {
        Open("Creatures");
        PlayToTheEnd();
        Running.Play(3);
        var (creatures, parts) = (Scenes.FindAll<AnimalGroup>(), Scenes.FindAll<AnimalReactions>());
        var room = (creatures[1].Transform.Position.X - creatures[0].Transform.Position.X) / 2;
        var reaches = parts.ToDictionary(part => part.SceneObject.Name, _ => 0f);

        parts.ForEach(part => part.Get<Animator>()!.PlayFrom(state, 0));
        for (var frame = 0; frame < 4 * 60; frame++, Running.Frame())
            foreach (var part in parts)
                reaches[part.SceneObject.Name] = OutlineOf(part.SceneObject)
                    .Select(point => MathF.Abs(point.X - part._group.Transform.Position.X)).Append(reaches[part.SceneObject.Name]).Max();

        Assert.All(reaches, reach => Assert.InRange(reach.Value, 1, room));
    }

    [Fact]
    public void The_whole_animals_are_seen_for_more_than_a_second_and_cannot_be_dragged()
    {
        Open("Creatures");
        Running.Play(1.6f);
        Assert.All(All, part => Assert.Equal(Vector3.One, part.Transform.Scale));
        Assert.Empty(Offered);
    }

    [Theory]
    [InlineData("Creatures")]
    [InlineData("Homes")]
    public void A_band_holds_its_shadows_whole_and_no_bubble(string game)
    {
        Begin(game);
        ColliderSwitcher.instance!.SwitchCollider(true);
        foreach (var shadow in Scenes.FindAll<AnimalShadow>())
        {
            var (band, bounds) = ($"{shadow._animal._side}", shadow.Get<SpriteRenderer>()!.WorldBounds);
            Assert.True(RaycastDetect(band, bounds.Min, out _) && RaycastDetect(band, bounds.Max, out _), shadow.SceneObject.Name);
            Assert.All(Offered, part => Assert.False(RaycastDetect(band, part.Collider.WorldBounds.Min, out _)));
        }
    }

    [Fact]
    public void A_part_on_the_wrong_band_returns_and_can_be_caught_on_its_way()
    {
        Begin();
        var (head, legs) = (OnOffer(SideAnimal.Up), OnOffer(SideAnimal.Down));
        var bubble = head.Transform.Position;
        Running.Drag(At(bubble), At(legs.Goal));
        Running.Play(0.7f);
        AssertAt(bubble, head);

        Running.Drag(At(bubble), At(legs.Goal));
        Running.Play(0.1f);
        DragToGoal(head);
        Running.Play(1);
        AssertAt(head.Goal, head);
        Assert.Equal((1, 2), (head.Transform.Scale.X, Offered.Count));
    }

    [Fact]
    public void A_part_goes_to_the_creature_over_which_it_is_dropped_and_the_others_find_room()
    {
        Begin();
        var head = OnOffer(SideAnimal.Up);
        var creature = Scenes.FindAll<AnimalGroup>().Find(other => MathF.Abs(other.Transform.Position.X - head.Goal.X) > 3)!;

        Running.Drag(At(head.Transform.Position), At((creature.Transform.Position.X, head.Goal.Y)));
        Running.Play(1);

        Assert.Equal(creature.Transform.Position.X, head.Transform.Position.X, 0.5f);
        Assert.Equal(4, All.Where(part => part._side == SideAnimal.Up).DistinctBy(part => MathF.Round(part.Goal.X / 2)).Count());
        Assert.Equal(Parts - 1, PlayToTheEnd());
    }

    [Fact]
    public void The_next_turn_appears_while_the_third_part_flies()
    {
        Begin();
        var turn = Offered;
        turn.ForEach(part => DragToGoal(part));
        Assert.Equal(6, All.Count(part => part.IsRunning));
        Assert.NotEqual(turn[2].Goal, turn[2].Transform.Position);

        Running.Play(0.5f);
        Assert.Equal(Enum.GetValues<SideAnimal>(), Offered.Cast<DragAnimal>().Select(part => part._side).Order());
        Assert.All(turn, part => AssertAt(part.Goal, part));
    }

    [Fact]
    public void A_second_finger_lands_its_part_after_the_first_has_dropped()
    {
        Begin();
        var (head, legs) = (OnOffer(SideAnimal.Up), OnOffer(SideAnimal.Down));
        Running.Carry(At(legs.Transform.Position), At(legs.Goal), finger: 1);
        DragToGoal(head);
        Running.Send(PointerInputKind.Up, At(legs.Goal).Point, finger: 1);
        Running.Play(1);
        Assert.Single(Offered);
        Assert.False(AreBandsOn);
    }

    [Fact]
    public void Two_fingers_on_one_part_paste_it_once()
    {
        Begin();
        var head = OnOffer(SideAnimal.Up);
        Running.Send(PointerInputKind.Down, At(head.Transform.Position).Point, finger: 1);
        DragToGoal(head);
        Running.Send(PointerInputKind.Move, At(head.Goal).Point, finger: 1);
        Running.Send(PointerInputKind.Up, At(head.Goal).Point, finger: 1);
        Assert.Equal(Parts - 1, PlayToTheEnd());
    }

    [Theory]
    [InlineData("released outside")]
    [InlineData("focus lost")]
    [InlineData("restart")]
    [InlineData("home")]
    public void A_drag_that_is_broken_off_loses_nothing(string how)
    {
        Begin();
        Running.Carry(At(Offered[0].Transform.Position), At(BetweenBubbles), finger: 1);
        switch (how)
        {
            case "focus lost":
                Running.Host.Host.Focus(false);
                Running.Host.Host.Focus(true);
                break;
            case "restart":
                Game.Get<RestartGame>()!.RestartScene();
                break;
            case "home":
                Running.Tap("Home");
                PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
                Revisit("Homes");
                break;
        }
        Running.Send(PointerInputKind.Up, (2500, -300), finger: 1);
        Running.Play(1);
        Assert.False(AreBandsOn);
        Assert.Equal(Parts, PlayToTheEnd());
    }

    [Theory]
    [InlineData("Creatures")]
    [InlineData("Homes")]
    public void After_a_storm_on_each_of_three_visits_it_can_be_played_to_the_end(string game)
    {
        Begin(game);
        for (var visit = 0; visit < 3; visit++)
        {
            Storm(500, seed: visit);
            Assert.False(AreBandsOn);

            PlayToTheEnd();
            Assert.All(All.Where(part => !part._isFly), part => AssertAt(part.Goal, part));
            LeaveForMenu();
            Revisit(game);
        }
    }

    [Fact]
    public void A_restart_while_parts_appear_lets_none_be_dragged_out_of_the_preview()
    {
        Open("Homes");
        PlayUntil(() => All.Count(part => part.IsRunning) == 3);
        Game.Get<RestartGame>()!.RestartScene();
        Running.Play(1);
        Assert.Empty(Offered);
    }

    [Fact]
    public void A_restart_leaves_one_chain_of_random_calls()
    {
        Begin();
        Game.Get<RestartGame>()!.RestartScene();
        var (source, waited) = (AnimalsSoundController.instance!.randomSourcePlay, 0);
        PlayUntil(() => ++waited > 0 && source.IsPlaying);
        Assert.InRange(waited / 60f, 7.9f, 8.1f);
    }

    [Fact]
    public void A_part_calls_as_it_lands_answers_a_tap_in_its_place_and_stays()
    {
        Begin();
        var (head, sounds) = (OnOffer(SideAnimal.Up), LogSounds());
        DragToGoal(head);
        Running.Play(3);
        Assert.Contains($"{head.SceneObject.Name}-call", sounds.Heard);
        Assert.False(head.Get<SoundSource>()!.IsPlaying);

        Running.Drag(At(head.Goal), At(BetweenBubbles));
        Assert.True(head.Get<SoundSource>()!.IsPlaying);
        AssertAt(head.Goal, head);
    }

    [Fact]
    public void A_creature_rejoices_when_it_is_whole_and_not_before()
    {
        Open("Creatures");
        var (creatures, landed) = (Scenes.FindAll<AnimalGroup>(), new List<DragToZone>());
        while (landed.Count < Parts)
        {
            PlayUntil(() => Offered.Count > 0);
            landed.Add(Offered[0]);
            DragToGoal(landed[^1]);
            Running.Play(1);
            var members = creatures.Single(creature => creature._members.Any(member => member._animal == landed[^1]))._members;
            var isWhole = members.All(member => landed.Contains(member._animal));
            Assert.All(members, member => Assert.Equal(isWhole, member.Get<Animator>()!.IsIn("Rejoice")));
            Assert.All(members, member => Assert.Equal(isWhole, member._stars.Active));
        }
    }

    [Theory]
    [InlineData("Creatures")]
    [InlineData("Homes")]
    public void Waiting_and_dragging_make_no_garbage(string game)
    {
        Begin(game);
        Offered.ForEach(part => DragToGoal(part));
        Running.Play(8);
        Assert.Equal(0, Garbage.Of(Running.Host.Frame));

        var x = 900f;
        Running.Carry(At(Offered[0].Transform.Position), (x, 500));
        Assert.Equal(0, Garbage.Of(() => Running.Send(PointerInputKind.Move, (x += 5, 500))));
    }

    [Theory]
    [InlineData(1512, true)]
    [InlineData(1520, false)]
    public void A_narrow_screen_has_places_of_its_own(float width, bool isNarrow)
    {
        Begin();
        var (part, elsewhere) = (All.First(part => !part.IsRunning), new Vector3(1, 2));
        Camera.Main!.Area = new Rect(0, 0, width, 1080);
        part._isChangePosition = true;
        part.SceneObject.Add(new ChangePosOnNarrowScreen { replacePosition = elsewhere });
        part.SetObjectController(Game);
        var prop = Game.SceneObject.Add("Prop", new ChangeObjectPositions { replacePosition = elsewhere });
        Running.Host.Frame();
        Assert.Equal((isNarrow, isNarrow), (part.Goal == part.Transform.Parent!.ToWorld(elsewhere), prop.Transform.Position == elsewhere));
    }

    [Theory]
    [InlineData(10, 10)]
    [InlineData(10.5f, 9.5f)]
    public void The_circles_keep_clear_of_a_far_edge(float mark, float x)
    {
        Begin();
        var column = Game.SceneObject.Add("Column", at: (0, 3),
            new PositionSpawnObjects { point = Game.SceneObject.Add("Mark", at: (mark, 2)).Transform });
        Running.Host.Frame();
        Assert.Equal(new Vector3(x, 0), column.Transform.Position);
    }

    [Theory]
    [InlineData("Creatures")]
    [InlineData("Homes")]
    public void Leaving_at_its_end_leaves_nothing(string game) => AssertEndingLeavesNothing(game, () => PlayToTheEnd());

    [Fact]
    public void An_animal_that_moves_out_takes_a_run_up()
    {
        Begin();
        var leaver = Game.SceneObject.Add("Leaver")
            .Add(new MoveOutAnimal { tagetMovePosition = Game.SceneObject.Add("Exit", at: (12, 0)).Transform });
        leaver.MoveOut();
        Running.Play(0.3f);
        Assert.True(leaver.Transform.Position.X < 0);
        Running.Play(0.75f);
        AssertAt((12, 0), leaver);
    }

    private static DragAnimal OnOffer(SideAnimal side) => All.Single(part => part.IsOnOffer && part._side == side);

    private static void AssertAt(Vector3 place, Component thing) =>
        Assert.True((thing.Transform.Position - place).Length < 0.01f,
            $"{thing.SceneObject.Name} is at {thing.Transform.Position}, not at {place}");

    private void Begin(string game = "Creatures")
    {
        Open(game);
        PlayUntil(() => Offered.Count == 3);
    }

    private void Revisit(string game)
    {
        GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(AnimalGames.MixingScene, Templates.Find(game), canHideLoadingScreen: false);
        PlayUntil(() => Offered.Count == 3);
    }

    /// <summary>Tells how many parts it took.</summary>
    private int PlayToTheEnd()
    {
        var pasted = new HashSet<DragToZone>();
        while (true)
        {
            PlayUntil(() => Offered.Count > 0 || IsCelebrating);
            if (IsCelebrating)
                return pasted.Count;
            var part = Offered[0];
            Assert.True(pasted.Add(part), $"{part.SceneObject.Name} is offered twice");
            DragToGoal(part);
        }
    }
}
