using Director;
using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class PanelTests : GameTests
{
    private const string Potion = "PotionsBlue";
    private const string Cake = "FoodCake";

    private static readonly Vector2 _missed = (300, 900);
    private static readonly Vector2 _fed = (960, 700);

    private readonly List<string> _answers = [];

    private static ScrollMenuDragManager Panel => ScrollMenuDragManager.instance!;

    private static Vector2 Finger => Camera.Main!.ToScreen(ElementOf(Potion).Transform.Position);

    [Fact]
    public void A_tap_sends_an_element_to_the_raccoon_and_the_panel_closes()
    {
        OpenPanel((Potion, 2));

        Running.Tap(Potion);

        Assert.Equal((1, 1, false, false), (Shown, Stored, Panel.canDrag, Panel.canShowPanel));
        PlayUntil(() => _answers.Count > 0);
        Running.Play(0.4f);
        Assert.Equal([Potion], _answers);
        Assert.Equal((1, 1, true), (Shown, Stored, Panel.isAtDownPosition));
        Assert.True(IsAllBack);
    }

    [Theory]
    [InlineData(0, 90, 0.1f, true)]
    [InlineData(0, 90, 1.5f, true)]
    [InlineData(-300, 90, 0.2f, true)]
    [InlineData(500, 300, 0.4f, true)]
    [InlineData(300, 90, 0.2f, false)]
    [InlineData(700, 180, 0.4f, false)]
    [InlineData(-300, 90, 1.5f, false)]
    [InlineData(-300, 20, 0.2f, false)]
    public void A_finger_that_goes_up_takes_an_element_out_and_any_other_scrolls(int aside, int up, float seconds, bool takes)
    {
        OpenPanel((Potion, 2));
        var (x, hall, isHallHeld) = (ElementOf(Potion).Transform.Position.X, Camera.Main!.Transform.Position, false);
        Signals.Get<EnableScrollMenuDragSignal>().AddListener(isDragged => isHallHeld = isDragged);

        Running.Carry(Finger, Finger + (aside, up), seconds: seconds);

        Assert.Equal((takes ? 1 : 2, takes, true), (Shown, !IsAllBack, isHallHeld));
        Assert.Equal(hall, Camera.Main.Transform.Position);
        if (!takes)
            Assert.Equal(aside, (ElementOf(Potion).Transform.Position.X - x) * 90, 35f);
        Running.Release();
        Running.Play(1);
        Assert.False(isHallHeld);
    }

    [Fact]
    public void Small_fingers_may_wobble_as_they_tap_and_an_empty_place_gives_nothing()
    {
        OpenPanel((Potion, 1));

        Running.Drag(Finger, Finger + (30, 25), seconds: 0.1f);
        PlayUntil(() => _answers.Count > 0);
        Signals.Get<HeroAnimationEndSignal>().Dispatch();
        OpenPanel();
        Running.Tap(Potion);
        Running.Carry(Finger, Finger + (0, 200), seconds: 0.1f);

        Assert.Equal([Potion], _answers);
        Assert.Equal((0, 0, true), (Shown, Stored, Panel.canDrag));
        Assert.True(IsAllBack);
    }

    [Theory]
    [InlineData(25, 0.3f)]
    [InlineData(25, 0.7f)]
    [InlineData(0, 2f)]
    public void Trembling_and_slow_fingers_tap_too(float slip, float seconds)
    {
        OpenPanel((Potion, 1));
        Running.Drag(Finger, Finger + (slip, 5), seconds: seconds);
        PlayUntil(() => _answers.Count > 0, seconds: 4);
    }

    [Fact]
    public void An_element_that_misses_the_raccoon_belongs_to_the_child_at_once_and_flies_to_its_place()
    {
        OpenPanel((Cake, 1), (Potion, 9));
        Running.Carry(Finger, _missed);
        var carried = MenuEvents.instance!.selectedElement!.SceneObject.GetAllBelow<SpriteRenderer>();
        Assert.Contains("potions-blue", carried.Select(static part => part.Sprite?.Name));

        Running.Release();

        Assert.Equal((8, 9, false), (Shown, Stored, Panel.canDrag));
        PlayUntil(() => IsAllBack, seconds: 1);
        Assert.Equal((9, 9, true, true), (Shown, Stored, Panel.canDrag, Panel.canShowPanel));
        Assert.Equal(0, ElementOf(Potion).Transform.Position.X, 0.01f);
    }

    public static TheoryData<string, bool> Interruptions => new(
        from way in new[] { "focus", "lifted without a word", "another room", "home", "closed" }
        from isCarried in new[] { true, false }
        select (way, isCarried));

    [Theory]
    [MemberData(nameof(Interruptions))]
    public void No_element_is_lost_or_doubled_when_its_way_is_cut_short(string way, bool isCarried)
    {
        OpenPanel((Potion, 3));
        if (isCarried)
            Running.Carry(Finger, _fed);
        else
            Running.Tap(Potion);
        Assert.Equal(2, Stored);

        switch (way)
        {
            case "focus":
                Host.Current.Focus(false);
                Host.Current.Focus(true);
                break;
            case "lifted without a word":
                Gestures.TouchUp.Raise(null!);
                break;
            case "another room":
                MSScenesManager.instance!.LoadScene(SceneName.Menu);
                PlayUntil(() => !MSScenesManager.instance!.IsLoading);
                break;
            case "home":
                Running.Back();
                break;
        }
        if (way is "home" or "closed")
            Running.Start("Room A");
        Running.ReleaseAll();
        Running.Play(1);

        Assert.Equal(3, Stored + _answers.Count);
        if (isCarried || way is "another room" or "home" or "closed")
            Assert.Empty(_answers);
        if (Panel != null)
            Assert.Equal((Stored, true), (Shown, IsAllBack));
    }

    [Fact]
    public void The_strip_has_no_ends()
    {
        OpenPanel();

        for (var notch = 0; notch < 40; notch++)
        {
            Running.Wheel((960, 90), notches: notch < 36 ? -1 : 5);
            Running.Play(0.1f);
            var places = Panel.scrollElements.Select(element => element.Transform.Position.X).Order().ToArray();
            Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(3.5f, pair.Second - pair.First, 0.01f));
            Assert.True(places[0] < -14 && places[^1] > 14);
        }
    }

    [Theory]
    [InlineData("3 3 3 3 3 3 3 3", 0, 0)]
    [InlineData("-50 -50 -50 -50 -50 -50", -15, -12)]
    [InlineData("-50 -50 -50 50 50 50", 5, 15)]
    [InlineData("50 50 50 0 0 0 0 0 0", 0, 0)]
    [InlineData("400 400 400 400 400 400", 1, 1)]
    public void The_strip_is_thrown_by_what_the_finger_did_last(string pixelsEachFrame, float least, float most)
    {
        var inertia = new StripInertia();
        var x = 900f;
        inertia.Begin(x);

        foreach (var way in pixelsEachFrame.Split(' '))
            inertia.Follow(x += int.Parse(way), 1 / 60f);

        Assert.InRange(inertia.Way, least, most);
    }

    [Fact]
    public void Opening_the_panel_makes_its_news_old_with_one_save_and_writes_nothing_without_news()
    {
        Seed((Potion, 1), (Cake, 1));
        GameDataPrefs.SetElementsParticlesState(Potion, 1);
        GameDataPrefs.SetElementsParticlesState(Cake, 9);
        GameDataPrefs.SetElementsParticlesState("FoodPizza", -1);
        EnterHall();
        var mark = Panel.SceneObject.Parent!.Find("News")!;
        Assert.True(mark.Active);

        Assert.True(OpeningWrites());
        Assert.All([Potion, Cake], element => Assert.Equal(-1, GameDataPrefs.GetElementsParticlesState(element)));
        Assert.False(mark.Active);
        ToggleByHandle();
        Assert.False(OpeningWrites());

        static string Path() => Prefs.GetPath("game-data-manager")!;

        bool OpeningWrites()
        {
            File.Delete(Path());
            ToggleByHandle();
            return File.Exists(Path());
        }
    }

    [Fact]
    public void An_award_is_counted_shown_and_waits_in_the_middle_of_the_panel()
    {
        OpenPanel((Cake, 9));

        foreach (var element in (string[])[Cake, Potion])
        {
            Signals.Get<AddElementCountDataSignal>().Dispatch(element, 1);
            Signals.Get<AddToElementCountSignal>().Dispatch(element, 1, true);
        }
        Running.Play(0.3f);

        Assert.Equal((9, 1, 1), (ElementOf(Cake).ItemCount, Shown, Stored));
        Assert.Equal((1, Potion), (GameDataPrefs.GetElementsParticlesState(Potion), GameDataPrefs.LastElementUniqueName));
        Assert.Equal(0, ElementOf(Potion).Transform.Position.X, 0.01f);
    }

    [Fact]
    public void What_the_store_cannot_mean_is_clamped_or_forgotten()
    {
        Seed();
        var store = Prefs.Load("game-data-manager");
        store.Set(Potion, 99);
        store.Set(Potion + "particles", 99);
        store.Set("current_hat", "HatOfNobody");
        store.Set(Cake, -3);
        store.Set("FoodPizza", "many");
        GameDataPrefs.LastElementUniqueName = "FoodPancake";

        EnterHall();

        Assert.Equal((9, 0, 0), (Shown, ElementOf(Cake).ItemCount, ElementOf("FoodPizza").ItemCount));
        Assert.Equal((true, "Default"), (ElementOf(Potion).particles.IsPlaying, GameDataPrefs.CurrentHeroHat));
        Assert.Equal(0, ElementOf(Potion).Transform.Position.X, 0.01f);
        Assert.Empty(Running.Host.Errors);
    }

    [Fact]
    public void Scrolling_makes_no_garbage()
    {
        OpenPanel((Potion, 1));
        Running.Carry((1500, 90), (1400, 90));
        var frame = 0;

        AssertNoSteadyGarbage(1, () =>
        {
            Running.Enqueue(new PointerInput(PointerInputKind.Move, 0, (1400 - 8 * frame++, 90)));
            Running.Frame();
        });
    }

    private static int Shown => Array.IndexOf(Panel.numbers, ElementOf(Potion)._number.Sprite);

    private static int Stored => GameDataPrefs.GetElementCountByUniqueName(Potion);

    private static bool IsAllBack => SelectedElementMaker.instance!.Get<CarriedElement>()!.Picture == null;

    private static BaseElement ElementOf(string uniqueName) =>
        Panel.scrollElements.Single(element => element.GetUniqueName() == uniqueName);

    private void OpenPanel(params (string Element, int Count)[] owned)
    {
        Seed(owned);
        EnterHall();
        ToggleByHandle();
    }

    private void Seed(params (string Element, int Count)[] owned)
    {
        Running.Start("Room A");
        GameDataPrefs.HasShownStartScene = GameDataPrefs.HasShownElementHint = true;
        foreach (var (element, count) in owned)
        {
            GameDataPrefs.AddCountByUniqueName(element, count);
            GameDataPrefs.LastElementUniqueName = element;
        }
    }

    /// <summary>The raccoon takes whatever is held before it, and does nothing else.</summary>
    private void EnterHall()
    {
        Open("MagicSchool");
        Running.Play(0.5f);
        var hall = MenuEvents.instance!;
        hall.CheckElementDropPosition.Clear();
        hall.CheckElementDropPosition.Add(drop =>
        {
            if (drop.Position.X < -5)
            {
                hall.ElementDropFail.Raise();
                return;
            }
            _answers.Add(drop.AnimationTrigger);
            hall.ElementDropSuccess.Raise();
        });
    }

    private void ToggleByHandle()
    {
        Running.Tap("Handle");
        Running.Play(0.5f);
    }
}
