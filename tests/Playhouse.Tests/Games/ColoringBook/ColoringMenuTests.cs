using Director;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringBook;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Services;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class ColoringMenuTests : GameTests
{
    /// <summary>On a section's platform; once its pages are shown, between their two rows.</summary>
    private static readonly Vector2 _middle = (960, 540);
    private static readonly Vector2 _neighbor = (1800, 540);

    public ColoringMenuTests() => Running.Games = [ColoringBookGame.Module];

    private static ColoringMainScroll Row => Scenes.Find<ColoringMainScroll>(Search.All)!;

    private static bool ArePagesShown => Scenes.Find<SelectionPagesController>() != null;

    private static IEnumerable<Vector2> Places => Row.RootTransform.Children.Select(platform => (Vector2)platform.Position);

    /// <summary>It takes fingers, and every platform stands in its place.</summary>
    private static bool IsRowReady => Row is { IsRunning: true, ScrollInput.Enabled: true, Centered: not null }
        && Places.OrderBy(place => place.X).Zip((float[])[-18, -9, 0, 9, 18])
            .All(pair => Vector2.Distance(pair.First, (pair.Second, 0)) < 0.02f);

    [Fact]
    public void A_page_is_a_swipe_and_two_taps_from_the_wheel_and_leads_back_to_its_section_which_shows_the_painting()
    {
        Enter(GamesType.ColoringGame);
        PlayUntil(() => IsRowReady);
        var entries = RatePrefs.GameEnterCount;
        Running.Drag((1400, 500), (700, 500));
        PlayUntil(() => IsRowReady && Row.Centered!.SceneObject.Name == "ColoringOcean");
        OpenPages("whale");
        Assert.Distinct(Scenes.FindAll<IconButtonController>().Select(static sheet => Look.Of(sheet.SceneObject)));
        Running.Tap("whale");
        PlayUntil(() => Running.IsIn(ConstantScenesName.coloringSceneName));
        Assert.Equal("whale", PageCanvas.SelectedPage?.Name);
        PlayUntil(() => Scenes.Find<PageCanvas>() is { Sheet: not null });
        Running.Play(1);
        Running.Drag((700, 500), (1100, 600));

        Running.Tap(Corner.Button);

        PlayUntil(() => Running.IsIn(ConstantScenesName.mainMenuName));
        Assert.Equal(Vector3.Zero, Scenes.Find("Back")!.Transform.Scale);
        PlayUntil(() => IsOpen("whale"));
        Running.Play(1);
        Assert.NotNull(Scenes.Find("whale")!.Get<Image>()!.Sprite);
        Assert.Null(Scenes.Find("crab")!.Get<Image>()!.Sprite);
        Assert.Equal(entries, RatePrefs.GameEnterCount);
        Running.Back();
        PlayUntil(() => IsRowReady);
        Assert.Equal("ColoringOcean", Row.Centered!.SceneObject.Name);
        Running.Back();
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(45, 0)]
    [InlineData(-30, 30)]
    public void A_tap_that_slips_opens_a_section_and_a_page(float slipX, float slipY)
    {
        Open(ConstantScenesName.mainMenuName);
        PlayUntil(() => IsRowReady);
        Running.Drag(_middle, _middle + (slipX, slipY), seconds: 0.15f);
        PlayUntil(() => IsOpen("fox"));
        var sheet = (Vector2)Scenes.Find("fox")!.Transform.Position;
        Running.Drag(sheet, sheet + (slipX, slipY), seconds: 0.15f);
        PlayUntil(() => Running.IsIn(ConstantScenesName.coloringSceneName));
    }

    [Theory]
    [InlineData(40, false)]
    [InlineData(-700, true)]
    public void A_swipe_of_a_single_frame_is_heard_and_noted_but_no_slip(float way, bool isSwipe)
    {
        Open(ConstantScenesName.mainMenuName);
        PlayUntil(() => IsRowReady);
        AppSettings.Set("analytics-service", "https://analytics.invalid");
        Running.Press(_middle);
        Running.Send(PointerInputKind.Up, _middle + (way, 0));
        var isNoted = QueuedEvents.Records.Exists(record => record["event"] is "indoor_scroll");
        Assert.Equal((isSwipe, isSwipe), (SoundController.instance!.player.IsPlaying, isNoted));
    }

    [Fact]
    public void A_section_that_glides_doesn_t_pop_and_nothing_opens()
    {
        Open(ConstantScenesName.mainMenuName);
        PlayUntil(() => IsRowReady);
        Running.Drag((1400, 500), (700, 500), seconds: 0.1f);
        var pops = Scenes.FindAll<ColoringGamePlatform>().Select(static platform => platform._pop).ToList();
        Running.Tap(_middle);
        Assert.DoesNotContain(pops, static pop => pop.Voice.IsPlaying);
        PlayUntil(() => IsRowReady);
        Running.Press(_middle);
        Assert.Contains(pops, static pop => pop.Voice.IsPlaying);
    }

    [Theory]
    [InlineData("fox", "bear", "fox")]
    [InlineData("Back", "fox", null)]
    [InlineData("fox", "Back", "fox")]
    public void Of_two_things_that_are_tapped_at_once_the_first_opens(string first, string second, string? opened)
    {
        Open(ConstantScenesName.mainMenuName);
        OpenPages("fox");
        PlayUntil(() => IsOpen("bear"));
        Running.Play(1);
        PageCanvas.SelectedPage = null;

        Running.Press(first, finger: 1);
        Running.Press(second, finger: 2);
        Running.ReleaseAll();
        Running.Play(3);

        Assert.Equal(opened, PageCanvas.SelectedPage?.Name);
        Assert.Equal(opened == null ? ConstantScenesName.mainMenuName : ConstantScenesName.coloringSceneName, Scenes.Active.Entry.Key);
        Assert.True(opened != null || IsRowReady);
    }

    [Fact]
    public void Taps_on_the_way_back_that_come_too_early_or_twice_are_neither_heard_nor_counted()
    {
        Open(ConstantScenesName.mainMenuName);
        PlayUntil(() => IsRowReady);
        Running.Tap(_middle);
        PlayUntil(() => ArePagesShown);
        AppSettings.Set("analytics-service", "https://analytics.invalid");
        Running.Play(0.8f);
        Running.Tap(Corner.Button);
        Assert.Empty(QueuedEvents.All);

        Running.Play(1);
        for (var i = 0; i < 3; i++)
            Running.Tap(Corner.Button);
        PlayUntil(() => IsRowReady);
        Assert.Equal(["tapon_backingame"], QueuedEvents.Records.Select(record => record["event"]));
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.3f)]
    [InlineData(0.5f)]
    public void A_neighbor_that_still_flies_in_takes_no_tap_even_after_a_pause(float seconds)
    {
        Open(ConstantScenesName.mainMenuName);
        PlayUntil(() => IsRowReady);
        Row.Init();
        Running.Play(seconds);

        Host.Current.Pause(true);
        Host.Current.Pause(false);
        Running.Tap(_neighbor);
        Running.Play(1.5f);

        Assert.True(IsRowReady, string.Join(' ', Places));
        Assert.Equal("ColoringAnimals", Row.Centered!.SceneObject.Name);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void However_wildly_a_child_swipes_taps_and_turns_back_the_row_stands_straight_afterwards(int seed)
    {
        Open(ConstantScenesName.mainMenuName);
        var random = new Random(seed);
        Action[] inputs =
        [
            () => Running.Drag(_middle, _middle + (random.Next(-900, 900), 0), finger: 1, seconds: 0.1f),
            () => Running.Carry(_neighbor, _middle, finger: 2, seconds: 0.05f),
            () => Running.Tap(_middle, finger: 3),
            () => Running.Tap(_neighbor, finger: 3),
            () => Running.Wheel(_middle, random.Next(-2, 3)),
            () => Host.Current.Pause(true),
            () => Host.Current.Pause(false),
            () =>
            {
                if (ArePagesShown)
                    Running.Back();
            },
        ];

        for (var i = 0; i < 150; i++)
        {
            inputs[random.Next(inputs.Length)]();
            Running.Play(random.NextSingle() * 0.4f);
        }
        Running.ReleaseAll();
        Host.Current.Pause(false);
        Running.Play(2);
        if (ArePagesShown)
            Running.Back();

        OpenPages(BookSection.All[Row.Centered!.GetObjectID()].Pages[0].Name);
    }

    [Fact]
    public void A_narrow_picture_is_enlarged_only_once_and_each_platform_moves_once_however_few_there_are()
    {
        Open(ConstantScenesName.mainMenuName);
        PlayUntil(() => IsRowReady);
        var camera = Camera.Main!;
        camera.Area = new Rect(0, 0, 960, 1080);
        Row.ScrollConfiguration._countObjectsCreatedBeforeCurrent = 4;

        Row.Init();
        Running.Play(0.2f);
        Row.Init();
        Running.Play(1);

        Assert.Equal(5.6f, camera.Size, 3);
        Assert.Equal([-16.6f, -8.3f, 0, 8.3f, 16.6f], Places.Select(place => MathF.Round(place.X, 1)).Order());
        Assert.All(Places, place => Assert.Equal(0, place.Y, 2));
    }

    [Fact]
    public void A_section_is_named_when_it_rests_in_the_middle_and_never_twice_in_a_row()
    {
        Open(ConstantScenesName.mainMenuName);
        // In place of the names, which may change.
        Scenes.Find<SectionAnnouncer>(Search.All)!._names = ["number-1", "number-2", "number-3", "number-4", "number-5"];
        var log = LogSounds();
        Running.Play(3);
        Running.Drag((1400, 500), (700, 500));
        Running.Drag((1400, 500), (700, 500));
        Running.Play(3);
        Running.Drag(_middle, (1000, 540));
        Running.Play(3);

        Assert.Equal(["number-1.en", "number-3.en"], log.Said.Where(line => line.StartsWith("number", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData("fox", true)]
    [InlineData("owl", false)]
    public void Back_from_a_page_its_section_is_there_at_once_and_a_painting_has_stars_and_praise_once(string painted, bool hasStars)
    {
        ComeBackFrom("fox", painted);
        Running.Frame();

        var section = Scenes.Find<SectionOfPages>()!;
        Assert.Equal(1, section.bgParent.GetBelow<Image>()!.Color.A);
        Assert.All(section.bgObject.animationObjects,
            decoration => Assert.Equal(decoration.targetPoint.AnchoredPosition, decoration.animateObject.AnchoredPosition));
        Assert.Equal((hasStars, hasStars), (AreStarsSeen(), Scenes.Find<Narrator>()!.IsSpeaking));
        Running.Play(2);
        Running.Back();
        OpenPages("fox");
        Assert.False(AreStarsSeen());
    }

    [Theory]
    [InlineData("fox", "hedgehog owl bear blank-animals", "hedgehog owl bear blank-animals hedgehog")]
    [InlineData("hedgehog", "owl blank-animals", "owl blank-animals owl")]
    [InlineData("owl", "owl", null)]
    public void The_hand_leads_on_from_a_page_to_those_that_were_never_painted_or_else_to_all_and_back(
        string left, string unpainted, string? shown)
    {
        string[] animals = [.. BookSection.All[0].Pages.Select(page => page.Name)];
        ComeBackFrom(left, string.Join(' ', animals.Except(unpainted.Split(' '))));
        var hand = Scenes.Find<PressHint>()!._hand;

        foreach (var page in shown?.Split(' ') ?? [.. animals.Where(animal => animal != left), "Back"])
        {
            PlayUntil(() => hand.Alpha == 1);
            Assert.True(Scenes.Find(page)!.Rect.WorldBounds.Contains(hand.Position), page);
            Running.Tap((960, 1070));
            Running.Play(0.5f);
        }
    }

    [Fact]
    public void Sections_open_again_and_again_beside_one_that_is_full()
    {
        OpenWithPainted(sections: 1);
        foreach (var page in (string[])["fox", "whale", "whale"])
        {
            OpenPages(page);
            Running.Play(1);
            Running.Back();
        }
        PlayUntil(() => IsRowReady);

        Running.Tap((120, 540));

        PlayUntil(() => IsRowReady && Row.Centered!.SceneObject.Name == "ColoringAnimals");
    }

    [Fact]
    public void In_a_full_book_the_hand_leads_to_a_page()
    {
        OpenWithPainted(BookSection.All.Count);

        new Follower(Running).Play(60, until: () => Running.IsIn(ConstantScenesName.coloringSceneName));

        Assert.NotNull(PageCanvas.SelectedPage);
    }

    [Fact]
    public void When_all_pages_of_a_section_are_painted_the_hand_leads_to_the_next_one()
    {
        ComeBackFrom("fox", string.Join(' ', BookSection.All[0].Pages.Select(page => page.Name)));

        new Follower(Running).Play(60, until: () => Running.IsIn(ConstantScenesName.coloringSceneName));

        Assert.Contains(PageCanvas.SelectedPage, BookSection.All[1].Pages);
    }

    /// <param name="drawings">A blank sheet hangs beside them.</param>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void All_sheets_of_a_section_hang_in_sight_and_side_by_side(int drawings)
    {
        Open(ConstantScenesName.mainMenuName);
        var section = SectionSheets.Make(
            Animals(drawings), left: null, Paintings.IsAnyWhite(), Scenes.Find<Narrator>()!, Scenes.Find<HintHand>()!);
        Scenes.Active.Root.Add("Section", new Canvas()).Add(section);
        section.Active = true;
        section.Get<SectionOfPages>()!.ShowChildTransforms();
        Running.Play(2);

        var places = section.GetAllBelow<IconButtonController>().ConvertAll(static sheet => sheet.SceneObject.Rect.WorldBounds)
            .ConvertAll(static bounds => Rect.Between(bounds.Min, bounds.Max));
        Assert.Equal(drawings + 1, places.Count);
        Assert.All(places, place => Assert.Equal(place, place.Intersect(new Rect(0, 0, Screen.Width, Screen.Height))));
        Assert.All(places, place => Assert.Single(places, place.Overlaps));
    }

    [Fact]
    public void A_page_for_which_its_section_has_no_room_is_refused_at_the_start() =>
        Assert.Contains("\"animals\"", Assert.Throws<ArgumentException>(() => Animals(7)).Message);

    private static BookSection Animals(int drawings) =>
        BookSection.Of(MiniGamesType.ColoringAnimals, "animals", [.. Enumerable.Repeat("fox", drawings)]);

    private static bool IsOpen(string page) => Scenes.Find(page)?.GetBelow<IconButtonController>() is { CanTap: true };

    private bool AreStarsSeen() => Running.TryPlayUntil(() => Scenes.Find("Stars") != null, seconds: 2);

    /// <param name="sections">How many have been painted whole by then.</param>
    private void OpenWithPainted(int sections)
    {
        Open(ConstantScenesName.mainMenuName);
        var icon = PictureFile.ToJpeg(new Paper(PageConfig.IconWidth, PageConfig.IconHeight).Paint);
        foreach (var page in BookSection.All.Take(sections).SelectMany(section => section.Pages))
            SafeFile.Write(Paintings.IconPath(page), icon);
        Open(ConstantScenesName.mainMenuName);
    }

    /// <param name="painted">The animals that have been painted by then.</param>
    private void ComeBackFrom(string page, string painted)
    {
        Open(ConstantScenesName.mainMenuName);
        foreach (var animal in BookSection.All[0].Pages.IntersectBy(painted.Split(' '), animal => animal.Name))
            Paintings.Save(animal, new Paper(PageConfig.Width, PageConfig.Height).Paint);
        OpenPages(page);
        Running.Tap(page);
        PlayUntil(() => Running.IsIn(ConstantScenesName.coloringSceneName));
        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(ConstantScenesName.mainMenuName));
    }

    private void OpenPages(string page)
    {
        PlayUntil(() => IsRowReady);
        Running.Tap(_middle);
        PlayUntil(() => IsOpen(page));
    }
}
