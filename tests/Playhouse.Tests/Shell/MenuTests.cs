using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;
using Playhouse.Games.MagicSchool;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

public sealed class MenuTests : IDisposable
{
    private readonly RunningApp _app = new() { Games = [AnimalGames.Module, MagicSchoolGame.Module, Others] };

    /// <summary>Whatever games are added, their islands open an empty room here.</summary>
    private static GameModule Others => new()
    {
        Islands =
        [
            .. MenuScene.Islands.Select(island => island.Type)
                .Except(AnimalGames.Module.Islands.Concat(MagicSchoolGame.Module.Islands).Select(game => game.Type))
                .Select(type => new MenuGame(type, "Room B", "shared")),
        ],
        Packs = [],
        Scenes = [],
    };

    private static MenuScroll Scroll => Scenes.Find<MenuScroll>()!;

    private static float Angle => Scroll.RootTransform.Angles.Z;

    private static ScreenController Screens => Scenes.Find<ScreenController>()!;

    /// <summary>The island that stands exactly at the top.</summary>
    private static string? InFront =>
        Array.Find(Scroll._platformObjects, p => MathF.Abs(Calc.AngleBetween(0, p.Transform.Angles.Z)) < 0.01f)?.Name;

    private static int PlaceInFront => Array.FindIndex(MenuScene.Islands, island => $"{island.Type}" == InFront);

    public void Dispose() => _app.Dispose();

    [Fact]
    public void The_first_start_leads_from_the_parents_consent_over_the_wheel_into_a_game_and_home()
    {
        _app.Start(isAccepted: false).Play(3);
        Assert.Equal((0, 0), (Angle, Screens.GetActiveScreensCount()));
        _app.Tap("Accept");
        _app.Play(1.8f);
        Assert.Null(InFront);
        _app.Play(0.4f);
        Assert.Equal("SortingGame", InFront);

        // From the side, so that it has to come to the front first.
        _app.Tap("PuzzleGame");
        _app.Play(1.45f);
        Assert.Equal("PuzzleGame", InFront);
        Assert.InRange(Camera.Main!.Size, 3, 4);
        _app.Play(0.7f);
        Assert.Equal(("PuzzleMenu", false, "PuzzleGame"), (Scenes.Active.Name, _app.IsCovered, AppTrackQ7.Current!.CurrentGameSceneName));

        _app.Tap("Home");
        _app.Play(0.1f);
        Assert.Equal(("PuzzleGame", 3), (InFront, Camera.Main!.Size));
        _app.Play(1);
        Assert.Equal(("PuzzleGame", 5, true), (InFront, Camera.Main.Size, Scroll.ScrollInput.Enabled));
        Assert.Null(Scenes.Find("PuzzleGame")!.Find("Badge(copy)"));
        Assert.DoesNotContain(_app.Host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Fact]
    public void A_later_start_asks_nothing_and_turns_five_islands_onto_a_game()
    {
        _app.Start(isAccepted: false).Play(1);
        _app.Tap("Accept");
        _app.Start(isAccepted: false);
        var first = PlaceInFront;
        _app.Play(1.1f);
        Assert.Equal(5, (first - PlaceInFront + MenuScene.Islands.Length) % MenuScene.Islands.Length);
        Assert.Equal(PlaceInFront, UserPreferences.Q7MenuScrollCurrentId);
    }

    [Fact]
    public void To_a_child_that_rests_the_hand_shows_the_island_in_front()
    {
        _app.Start().Play(2);
        _app.PlayUntil(() => Scenes.Find<HintHand>()!.Alpha == 1, seconds: 7);
        _app.Tap("Spot");
        _app.PlayUntil(() => Scenes.Active.Name == "SortingMenu");
    }

    [Fact]
    public void Islands_that_share_a_pack_lose_their_badges_one_by_one()
    {
        _app.Start().Play(2.2f);
        _app.Tap("SortingGame");
        _app.Play(2.5f);

        _app.Start().Play(1.2f);

        var known = Scroll._platformObjects.Where(island => island.Get<NewContentGamePlatform>() is { IsNew: false });
        Assert.Equal(["SortingGame"], known.Select(island => island.Name));
    }

    [Fact]
    public void An_update_gives_a_badge_to_the_game_that_it_brings_and_none_to_one_that_was_visited()
    {
        MenuGame[] games = [.. new[] { GamesType.Cooking, GamesType.CarsGame, GamesType.DinoGame }.Select(GameInRoom)];
        OpenMenu("1.0", games[..2]);
        _app.Tap("Cooking");
        _app.PlayUntil(() => _app.IsIn("Room B"));

        foreach (var version in (string[])["1.1", "1.2"])
        {
            OpenMenu(version, games);
            var news = Scroll._platformObjects.Where(island => island.Get<NewContentGamePlatform>() is { IsNew: true });
            Assert.Equal(["CarsGame", "DinoGame"], news.Select(island => island.Name));
        }

        static MenuGame GameInRoom(GamesType type) => new(type, "Room B", "shared");

        void OpenMenu(string version, MenuGame[] offered)
        {
            _app.Start("Room A", version);
            Scenes.Register("Other menu", () => new MenuScene(offered));
            GlobalSceneManager.Instance.LoadScene("Other menu");
            _app.Play(2.3f);
        }
    }

    [Fact]
    public void The_whole_badge_opens_its_island()
    {
        _app.Start().Play(3);
        var badge = Scenes.Find("SortingGame")!.Find("Badge(copy)")!.Transform;
        _app.Tap(new Director.Place(Camera.Main!.ToScreen(badge.ToWorld((0.8f, 0, 0)))));
        _app.PlayUntil(() => _app.IsIn("SortingMenu"), seconds: 4);
    }

    [Theory]
    [InlineData(28, 0.1f)]
    [InlineData(-40, 0.4f)]
    [InlineData(28, 2)]
    public void An_island_also_takes_a_tap_that_slips_or_trembles(float way, float seconds)
    {
        _app.Start().TurnWheelTo(GamesType.PuzzleGame);
        _app.Press((960, 540));
        _app.Move((960 + way, 540), seconds: seconds);
        _app.Release();
        _app.PlayUntil(() => _app.IsIn("PuzzleMenu"), seconds: 4);
    }

    [Fact]
    public void Later_starts_present_the_new_games_by_turns()
    {
        MenuGame[] games =
        [
            new(GamesType.Cooking, "Room A", "shared"),
            new(GamesType.ShapeGame, "Room B", "shared"),
            new(GamesType.CarsGame, "Room B", "shared"),
        ];
        var presented = new List<string?>();
        for (var start = 0; start < 5; start++)
        {
            _app.Start("Room A");
            Scenes.Register("Larger menu", () => new MenuScene(games));
            GlobalSceneManager.Instance.LoadScene("Larger menu");
            _app.Play(2.3f);
            presented.Add(InFront);
        }
        Assert.Equal(["Cooking", "CarsGame", "Cooking", "ShapeGame", "CarsGame"], presented);
    }

    [Theory]
    [InlineData("nothing")]
    [InlineData("taps")]
    [InlineData("gained focus")]
    [InlineData("lost focus")]
    public void The_opening_turn_ends_once_and_on_its_island_whatever_happens(string disturbance)
    {
        var finished = 0;
        _app.Start().Play(0.8f);
        Signals.Get<MenuScrollFinishSignal>().AddListener(() => finished++);
        if (disturbance == "taps")
            for (var x = 200; x < 1800; x += 300)
                _app.Tap((x, 450));
        if (disturbance == "lost focus")
            _app.Host.Host.Focus(false);
        if (disturbance.EndsWith("focus"))
            _app.Host.Host.Focus(true);
        _app.Play(1.5f);

        Assert.Equal((1, "SortingGame", true), (finished, InFront, Scroll.ScrollInput.Enabled));
        Assert.Equal(PlaceInFront, UserPreferences.Q7MenuScrollCurrentId);
        Assert.Equal(
            Scroll.ScrollConfiguration.ObjectMaxSizeValue, Scroll._platformObjects[PlaceInFront].Child(0).Transform.Scale.X, 0.01f);
    }

    [Fact]
    public void A_fling_slows_down_evenly_takes_no_tap_and_snaps()
    {
        _app.Start().TurnWheelTo(GamesType.Cooking);
        Fling();
        var speeds = new List<float>();
        var tapped = new List<SceneObject>();
        foreach (var island in Scroll._platformObjects)
            island.Get<ItemClickHandler>()!.ItemClicked.Add(() => tapped.Add(island));
        for (var frame = 0; frame < 100; frame++)
        {
            var before = Angle;
            if (frame % 10 == 2)
                TapTopmostIsland();
            _app.Host.Frame();
            speeds.Add(Calc.AngleBetween(before, Angle));
        }
        Assert.NotEmpty(tapped);
        Assert.InRange(speeds[0], 2.8f, 3);
        Assert.All(speeds.Zip(speeds.Skip(1)), pair => Assert.InRange(pair.First - pair.Second, -0.001f, 0.1f));
        _app.Play(1.5f);
        Assert.NotNull(InFront);
        Assert.Equal(0, Garbage.Of(() => _app.Play(1)));

        void TapTopmostIsland()
        {
            var island = Scroll._platformObjects.MinBy(island => MathF.Abs(Calc.AngleBetween(0, island.Transform.Angles.Z)))!;
            var at = Camera.Main!.ToScreen(island.Find("Body")!.Transform.Position);
            _app.Enqueue(new PointerInput(PointerInputKind.Down, 0, at));
            _app.Enqueue(new PointerInput(PointerInputKind.Up, 0, at));
        }
    }

    [Theory]
    [InlineData(1, -1, 0, -1)]
    [InlineData(1, 1, 0, 1)]
    [InlineData(3, -1, 0, -3)]
    [InlineData(10, 1, 0, 4)]
    [InlineData(1, 0, 1, -1)]
    [InlineData(20, -0.1f, 0, -2)]
    [InlineData(10, -0.02f, -0.1f, 1)]
    [InlineData(3, -0.1f, 0, 0)]
    public void A_notch_of_the_mouse_wheel_is_an_island(int turns, float up, float right, int islands)
    {
        _app.Start().Play(2.2f);
        string[] wheel = [.. MenuScene.Islands.Select(island => $"{island.Type}")];
        var island = wheel[(Array.IndexOf(wheel, InFront) + islands + wheel.Length) % wheel.Length];
        for (var i = 0; i < turns; i++)
            _app.Wheel((960, 900), up, right);
        _app.Play(0.6f);
        Assert.Equal((island, true), (InFront, Scenes.Find(island)!.Get<MenuContentView>()!.CanTap));
    }

    [Theory]
    [InlineData("consent")]
    [InlineData("opening turn")]
    [InlineData("screen")]
    [InlineData("dive")]
    [InlineData("held button")]
    [InlineData("held finger")]
    public void The_mouse_wheel_turns_nothing_during(string what)
    {
        _app.Start(isAccepted: what != "consent").Play(what == "opening turn" ? 1.5f : 2.2f);
        var expected = what == "consent" ? InFront : "SortingGame";
        if (what == "screen")
            _app.Tap("Settings");
        if (what == "dive")
            _app.Tap("SortingGame");
        if (what.StartsWith("held"))
            _app.Press((100, 700), finger: what == "held finger" ? 1 : 0);
        _app.Wheel((100, 700), -1);
        _app.Play(0.7f);
        Assert.Equal(expected, InFront);
    }

    [Fact]
    public void Without_focus_a_fling_stands_and_with_it_again_the_wheel_snaps()
    {
        _app.Start().Play(2.2f);
        Fling();
        _app.Play(0.3f);
        _app.Host.Host.Focus(false);
        var stopped = Angle;
        _app.Play(1);
        Assert.Equal((stopped, null), (Angle, InFront));
        _app.Host.Host.Focus(true);
        _app.Play(1);
        Assert.NotNull(InFront);
    }

    [Fact]
    public void No_two_islands_have_the_same_drawing() => Assert.Distinct(MenuScene.Islands.Select(static island => island.Name));

    [Fact]
    public void Islands_close_up_around_games_that_are_left_out()
    {
        _app.Games = [AnimalGames.Module];
        _app.Start().Play(2.2f);
        Assert.Equal(["LullabyGame", "SortingGame", "PuzzleGame"], Scroll._platformObjects.Select(island => island.Name));

        _app.Wheel((960, 900), -1);
        _app.Play(0.6f);
        _app.Tap("LullabyGame");
        _app.PlayUntil(() => _app.IsIn("LullabyMenu"));
    }

    [Fact]
    public void Nothing_stops_a_dive()
    {
        _app.Start().Play(2.2f);
        _app.Tap("SortingGame");
        _app.Tap("PuzzleGame", finger: 1);
        _app.Tap("Settings");
        _app.Back();
        _app.Host.Host.Focus(false);
        Fling();
        _app.Play(1);
        Assert.Equal(("SortingGame", true), (InFront, Screens.IsClear));
        _app.Play(1);
        Assert.Equal("SortingMenu", Scenes.Active.Name);
    }

    [Fact]
    public void The_back_key_closes_a_screen_then_leads_home_then_asks_whether_to_leave()
    {
        _app.Start("SortingMenu").Play(0.5f);
        ScreenIds.ConnectionAlert.Show();
        _app.Play(0.5f);
        _app.Back();
        _app.Play(0.5f);
        _app.Back();
        _app.Play(1);
        Assert.Equal(("SortingMenu", true), (Scenes.Active.Name, Screens.IsClear));

        _app.Back();
        // A second press, while the loading screen still covers the menu, is meant for the game.
        _app.Play(0.1f);
        _app.Back();
        _app.Play(1);
        Assert.Equal(("Menu", true), (Scenes.Active.Name, Screens.IsClear));

        _app.Back();
        Assert.True(Scenes.Find<ExitScreen>()!.IsOpen);
    }

    [Fact]
    public void Settings_open_only_behind_the_gate_and_a_language_chosen_there_survives_a_restart()
    {
        _app.Start().Play(2.2f);
        _app.Tap("Settings");
        _app.Play(0.6f);
        Assert.Null(Scenes.Find<SettingsPopup>());
        var gate = Scenes.Find<ParentGateView>()!;
        var sum = gate._questionText.Text.TrimEnd('=').Split('+').Sum(int.Parse);
        _app.Tap($"Answer-{Array.FindIndex([.. gate._answerTexts], answer => answer.Text == $"{sum}") + 1}");
        _app.Play(0.6f);
        _app.Tap("Language");
        _app.Play(0.6f);
        _app.Tap("German");

        _app.Start().Play(1.2f);
        Assert.Equal("Zauberschule", Scenes.Find("MagicSchool")!.GetBelow<Label>()!.Text);
    }

    [Fact]
    public void While_gates_are_shut_the_button_shakes_its_head_and_then_stands_where_it_was()
    {
        _app.Start().Play(2.2f);
        var button = Scenes.Find("Settings")!.Transform;
        var place = button.LocalPosition;
        GateLock.NoteAnswer(isRight: false);
        for (var tap = 0; tap < 3; tap++)
        {
            _app.Tap("Settings");
            _app.Play(0.1f);
            Assert.NotEqual(place, button.LocalPosition);
        }
        _app.Play(1);
        Assert.Equal((place, true), (button.LocalPosition, Screens.IsClear));
    }

    [Theory]
    [InlineData("damaged")]
    [InlineData("missing")]
    public void A_game_whose_pack_is_no_good_leads_back_to_its_island(string fault)
    {
        var packs = Directory.CreateTempSubdirectory().FullName;
        foreach (var file in Directory.GetFiles(new HostOptions().Packs))
            if (!file.EndsWith("magic_school.pack"))
                File.Copy(file, Path.Combine(packs, Path.GetFileName(file)));
            else if (fault == "damaged")
                // One of another length counts as missing.
                File.WriteAllBytes(Path.Combine(packs, "magic_school.pack"), new byte[new FileInfo(file).Length]);

        _app.Start(packs: packs).Play(2.2f);
        _app.TurnWheelTo(GamesType.MagicSchool);
        _app.Tap("MagicSchool");
        _app.Play(3);
        Directory.Delete(packs, recursive: true);
        Assert.Equal(("Menu", false), (Scenes.Active.Name, _app.IsCovered));
        if (fault == "missing")
        {
            // It could be fetched, but there is no internet.
            _app.Tap("Okay");
            _app.Play(0.6f);
        }
        _app.Tap("CarsGame");
        _app.PlayUntil(() => _app.IsIn("Room B"), seconds: 4);
    }

    private void Fling()
    {
        _app.Send(PointerInputKind.Down, (1700, 900));
        for (var x = 1500; x >= 300; x -= 200)
            _app.Send(PointerInputKind.Move, (x, 900));
        _app.Send(PointerInputKind.Up, (300, 900));
    }
}
