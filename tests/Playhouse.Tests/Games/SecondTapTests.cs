using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Tests.Games;

/// <summary>Small children tap twice on everything, and some on and on.</summary>
public sealed class SecondTapTests : GameTests
{
    /// <summary>The scene, its open screens, and what stands in the corner.</summary>
    private static string Here
    {
        get
        {
            var hits = new List<PointerHit>();
            Pointers.FindAll(Corner.Button, hits);
            var corner = Pointers.FindHandler<IPointerClick>(hits.Find(static hit => hit.Blocks).Object);
            return $"{Scenes.Active.Entry.Key}, {Scenes.Find<ScreenController>()?.GetActiveScreensCount()} screens, {corner?.Name}";
        }
    }

    [Theory]
    [InlineData("SortingMenu", 2, 0.4f)]
    [InlineData("ColoringMenu", 2, 0.6f, "ColoringAnimals")]
    [InlineData("PaintPicture", 2, 0.4f)]
    [InlineData("ColoringByCodePicture", 2, 0.6f)]
    [InlineData("DressingRoom", 5, 0.4f)]
    [InlineData("Scenes/Cars/City", 5, 0.4f)]
    [InlineData("Scenes/Boats/Boats", 5, 0.4f)]
    [InlineData("planes/Planes", 5, 0.4f)]
    public void Whoever_taps_on_in_the_corner_or_at_the_back_key_comes_one_step_back_and_farther_after_a_look(
        string scene, int presses, float pause, string? choice = null)
    {
        var oneStep = Leave(1, TapCorner);
        Assert.Equal(oneStep, Leave(presses, TapCorner));
        Assert.Equal(oneStep, Leave(presses, Running.Back));

        string Leave(int times, Action press)
        {
            Open(scene);
            Running.Play(3);
            if (choice != null)
                Running.Tap(choice);
            Running.Play(3);
            TapOn(press, times, pause);
            var reached = Here;
            press();
            Running.Play(2);
            Assert.True(Running.IsIn(GlobalSceneManager.Menu) || Here != reached);
            return reached;
        }

        void TapCorner() => Running.Tap(Corner.Button);
    }

    [Theory]
    [InlineData(ScenesManagerQ2.MenuScene, "BigWheel", 2, PictureBooks.Nook)]
    [InlineData("planes/OutDoor", "Hangar", 5, "planes/OutDoor")]
    [InlineData("Scenes/Cars/Garage_Standart", "Next", 12, "Scenes/Cars/Garage_Standart")]
    [InlineData("Scenes/Boats/GarageBoats", "Next", 5, "Scenes/Boats/GarageBoats")]
    [InlineData("planes/PaintingGarageIndoorPlanes", "Next", 5, "planes/PaintingGarageIndoorPlanes")]
    public void Whoever_taps_on_chooses_nothing_that_came_under_the_finger(string scene, string thing, int taps, string reached)
    {
        Open(scene);
        Running.Play(4);
        var place = Place.Of(Scenes.Find(thing)!)!.Value;
        TapOn(() => Running.Tap(place), taps, pause: 0.4f);
        Assert.Equal(reached, Scenes.Active.Entry.Key);
    }

    [Theory]
    [InlineData("Scenes/Cars/Garage_Standart")]
    [InlineData("Scenes/Boats/GarageBoats")]
    [InlineData("planes/PaintingGarageIndoorPlanes")]
    public void Whoever_has_looked_at_the_race_button_for_a_moment_leaves_a_garage_by_one_tap(string garage)
    {
        Open(garage);
        Running.Play(4);
        var way = GarageNavigation.instance!;
        while (way.rightArrow.Active)
        {
            PlayUntil(() => !way.IsMoving && Pointers.Enabled);
            Running.Tap("Next");
            Running.Play(1.8f);
        }
        Running.Tap("Race");
        PlayUntil(() => !Running.IsIn(garage), seconds: 3);
    }

    [Fact]
    public void A_second_wrong_answer_at_the_gate_opens_no_game_behind_it()
    {
        Open(GlobalSceneManager.Menu);
        Running.WaitForWheel();
        Running.Tap("Settings");
        Running.Play(1);
        var gate = Scenes.Find<ParentGateView>()!;
        var sum = gate._questionText.Text.TrimEnd('=').Split('+').Sum(int.Parse);
        var wrong = Array.FindIndex([.. gate._answerTexts], answer => answer.Text != $"{sum}") + 1;
        var place = Place.Of(Scenes.Find($"Answer-{wrong}")!)!.Value;
        TapOn(() => Running.Tap(place), times: 2, pause: 0.6f);
        Assert.True(Running.IsIn(GlobalSceneManager.Menu));
    }

    [Fact]
    public void A_parent_who_answers_a_question_twice_clicks_nothing_below_it()
    {
        OpenSettings();
        ScreenIds.DeleteWarning.Show();
        Running.Play(1);
        var place = Place.Of(Scenes.Find("Keep")!)!.Value;
        TapOn(() => Running.Tap(place), times: 2, pause: 0.5f);
        Assert.Equal(1, Scenes.Find<ScreenController>()!.GetActiveScreensCount());

        Running.Tap(place);
        Running.Play(1);
        Assert.Equal(2, Scenes.Find<ScreenController>()!.GetActiveScreensCount());
    }

    [Fact]
    public void A_parent_closes_one_window_right_after_the_other()
    {
        OpenSettings();
        var settings = Place.Of(Scenes.Find<SettingsPopup>()!.SceneObject.Find("Close")!)!.Value;
        Running.Tap("Privacy");
        Running.Play(1);
        Running.Tap(Place.Of(Scenes.Find<PrivacyPolicyScreen>()!.SceneObject.Find("Close")!)!.Value);
        Running.Play(0.5f);
        Running.Tap(settings);
        Running.Play(0.5f);
        Assert.Equal(0, Scenes.Find<ScreenController>()!.GetActiveScreensCount());
    }

    [Fact]
    public void Whoever_taps_on_at_the_end_of_a_game_begins_no_other()
    {
        Open("Robot");
        var celebration = Scenes.Find<Celebration>(Search.All)!;
        celebration.Begin();
        var button = celebration.SceneObject.Find("Replay")!;
        Running.Play(1);
        PlayUntil(() =>
        {
            Running.Tap((1630, 93));
            Running.Play(0.4f);
            return button.ActiveInTree;
        });
        TapOn(() => Running.Tap(button.Name), times: 3, pause: 0.4f);
        Assert.True(celebration.IsShown);
    }

    private void OpenSettings()
    {
        Open(GlobalSceneManager.Menu);
        Running.WaitForWheel();
        Scenes.Find<SettingsPopup>(Search.All)!._isThroughParentGate = false;
        ScreenIds.Settings.Show();
        Running.Play(1);
    }

    /// <summary>Then looks what has come of it.</summary>
    private void TapOn(Action tap, int times, float pause)
    {
        for (var i = 0; i < times; i++)
        {
            tap();
            Running.Play(pause);
        }
        Running.Play(4);
    }
}
