using Director;
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class HallHintTests : HallTests
{
    private static readonly Vector2 _floor = (500, 60);

    private static HintHand Hand => Scenes.Find<MenuTutorial>()!._hand;

    private static bool IsSeen => Hand.Alpha > 0.9f;

    private static BaseElement Pizza => ScrollMenuDragManager.instance!.scrollElements.First(element => element.ItemCount > 0);

    [Fact]
    public void The_hand_taps_on_a_door_in_sight_whenever_the_child_rests()
    {
        OpenHall();
        PanTo(16);
        Running.Tap(_floor);

        Running.Play(6.3f);
        Assert.False(IsSeen);
        Running.Play(0.7f);
        Assert.True(IsSeen);
        Assert.Contains(Scenes.FindAll<MainMenuDoorsInvoker>(), door => IsAt(door.SceneObject.Child("Sign")!.Transform.Position));

        Running.Press(_floor);
        Running.Play(0.2f);
        Assert.False(IsSeen);
    }

    [Fact]
    public void To_a_child_who_keeps_tapping_in_vain_the_hand_comes_between_the_touches_and_stays_until_something_goes_on()
    {
        OpenHall();
        for (var tap = 0; tap < 6; tap++)
        {
            Running.Tap(_floor);
            Running.Play(0.8f);
        }
        Assert.True(IsSeen);

        Running.Press("Arrow right");
        Running.Play(0.3f);
        Assert.False(IsSeen);
    }

    [Fact]
    public void The_hand_leads_through_a_door_before_which_the_raccoon_stands()
    {
        OpenHall();
        var door = Scenes.FindAll<MainMenuDoorsInvoker>().First(static door => Place.Of(door.SceneObject) != null).Transform;
        Running.Carry("Hero", At(door.Position + (0.9f, 3, 0)));
        Running.Play(1);
        Running.Release();

        PlayUntil(() => IsSeen);
        Running.Tap(Hand.Position);
        PlayUntil(() => MSScenesManager.instance!.IsLoading);
    }

    [Fact]
    public void Whoever_looks_along_the_panel_needs_no_hand()
    {
        OpenHall();
        ScrollMenuDragManager.instance!.MoveScrollPanel();
        Running.Play(0.5f);
        for (var pull = 0; pull < 6; pull++)
        {
            Running.Drag((1500, 90), (300, 90));
            Running.Play(0.8f);
        }

        Assert.False(IsSeen);
    }

    [Fact]
    public void By_turns_the_hand_leads_whoever_comes_to_each_door_and_brings_it_into_the_picture()
    {
        OpenHall();
        var rooms = MSScenesManager.instance!;
        var doors = Scenes.FindAll<MainMenuDoorsInvoker>().Count;
        var shown = new HashSet<SceneName>();
        for (var visit = 0; visit < doors; visit++)
        {
            AwaitDoor();
            var place = CameraX;
            Running.Tap(_floor);
            AwaitDoor();
            // Whoever plays here isn't carried away.
            Assert.Equal(place, CameraX, tolerance: 0.01f);
            rooms.LoadScene(SceneName.Menu);
            PlayUntil(() => !rooms.IsLoading);
        }
        Assert.Equal(doors, shown.Count);

        void AwaitDoor()
        {
            Running.Play(7);
            Assert.True(IsSeen);
            Assert.InRange(Hand.Position.X, 0, Screen.Width);
            shown.Add(Scenes.FindAll<MainMenuDoorsInvoker>()
                .Single(door => IsAt(door.SceneObject.Child("Sign")!.Transform.Position))._sceneToLoad);
        }
    }

    [Fact]
    public void Until_the_raccoon_was_fed_the_hand_leads_from_the_handle_to_the_raccoon()
    {
        OpenHall("FoodPizza");
        var panel = ScrollMenuDragManager.instance!;
        var picked = new List<string>();
        Signals.Get<SelectElementForTutorialSignal>().AddListener(element => picked.Add(element.GetUniqueName()));
        var doors = Scenes.FindAll<MainMenuDoorsInvoker>().Select(door => door.Get<Collider>()!).ToArray();

        Running.Play(2);
        Assert.True(IsSeen);
        Assert.True(IsAt(panel.Handle.Position));

        panel.MoveScrollPanel();
        Running.Tap(_floor);
        Running.Play(1.9f);
        Assert.Equal(["FoodPizza"], picked);
        Assert.False(panel.canDrag || panel.canShowPanel);
        Assert.All(doors, door => Assert.False(door.Enabled));

        Answer();
        Assert.True(panel.canDrag && panel.canShowPanel && GameDataPrefs.HasShownElementHint);
        Assert.All(doors, door => Assert.True(door.Enabled));
    }

    [Fact]
    public void The_hall_stays_in_place_while_a_thumb_holds_the_tablet()
    {
        OpenHall();
        Running.Press((12, 420));
        Running.Play(3);
        MSScenesManager.instance!.LoadScene(SceneName.Menu);
        PlayUntil(() => !MSScenesManager.instance.IsLoading);
        var place = CameraX;
        Running.Play(20);
        Assert.Equal(place, CameraX, tolerance: 0.01f);
    }

    [Fact]
    public void The_hand_leads_to_the_first_prize_though_a_thumb_holds_the_tablet()
    {
        OpenHall("FoodPizza");
        Running.Press((12, 420));
        PlayUntil(() => IsSeen, seconds: 5);
        Assert.True(IsAt(ScrollMenuDragManager.instance!.Handle.Position));
    }

    [Fact]
    public void The_hand_never_leads_an_element_that_is_out_of_the_picture()
    {
        OpenHall("FoodPizza");
        MSScenesManager.instance!.LoadScene(SceneName.Menu);
        PlayUntil(() => !MSScenesManager.instance!.IsLoading);
        Running.Play(1);
        ScrollMenuDragManager.instance!.MoveScrollPanel();
        Running.Play(0.5f);

        Running.Drag((1500, 90), (300, 90));
        PlayUntil(() => IsSeen, seconds: 2);

        Assert.Equal(960, Hand.Position.X, tolerance: 1f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_every_feeding_and_every_miss_the_hand_goes_on_showing_doors(bool isFed)
    {
        OpenHall("FoodPizza");
        GameDataPrefs.HasShownElementHint = true;

        if (isFed)
        {
            Answer();
        }
        else
        {
            Signals.Get<HeroAnimationParametrsSignal>().Dispatch(null!, Pizza);
            MenuEvents.instance!.ElementDropFail.Raise();
        }
        Running.Play(7);

        Assert.True(IsSeen);
    }

    [Fact]
    public void A_finger_that_stays_down_while_the_raccoon_finishes_sees_no_hand()
    {
        OpenHall("FoodPizza");
        GameDataPrefs.HasShownElementHint = true;
        Running.Press(_floor);

        Answer();
        Running.Play(7);
        Assert.False(IsSeen);

        Running.Release();
        Running.Play(7);
        Assert.True(IsSeen);
    }

    [Fact]
    public void Tutorials_of_other_rooms_lead_the_same_hand()
    {
        OpenHall();
        var finger = Scenes.Active.Root.Add("Finger", at: (3, 1), new TutorialFinger { _hand = Hand }).Get<TutorialFinger>()!;
        var told = new List<string>();

        finger.Show(() => told.Add("shown"));
        Running.Play(0.4f);
        finger.Transform.Position = (-2, 2);
        Running.Frame();
        Assert.True(IsAt((-2, 2)));

        finger.Hide(() => told.Add("hidden"));
        Running.Play(0.1f);
        finger.Show();
        Running.Play(0.4f);
        Assert.True(IsSeen);
        finger.Hide(() => told.Add("gone"));
        Running.Play(0.4f);
        Assert.Equal(["shown", "gone"], told);
    }

    [Fact]
    public void The_button_for_a_hint_slides_in_and_out()
    {
        OpenHall();
        var button = Scenes.Active.Root.Add("Canvas", new Canvas()).Add("Button", LayoutRect.At(Alignment.Bottom, size: (100, 100)),
            new TutorialButton { _hidePosition = (0, -150), _showPosition = (0, 30) });
        Running.Frame();
        Assert.Equal((0, -150), button.Rect.AnchoredPosition);

        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
        Running.Play(0.5f);
        Signals.Get<HideTutorialButtonSignal>().Dispatch();
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
        Running.Play(1.1f);

        Assert.Equal((0, 30), button.Rect.AnchoredPosition);
    }

    private static bool IsAt(Vector3 place) => Vector2.Distance(Camera.Main!.ToScreen(place), Hand.Position) < 1;

    private void Answer()
    {
        Signals.Get<HeroAnimationParametrsSignal>().Dispatch(null!, Pizza);
        Running.Play(1);
        Signals.Get<HeroAnimationEndSignal>().Dispatch();
    }
}
