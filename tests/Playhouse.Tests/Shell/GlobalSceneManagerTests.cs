/*
 * Checks the order of events, the loading screen and the failures of GlobalSceneManager on a
 * running app. Each test starts in Room A with listeners on the manager's general events, begins
 * one or more loads and plays time forward. What was raised is gathered in _heard through Note,
 * and _app.IsCovered tells whether the loading screen is up. Further scenes are registered where a
 * test needs one that is slow, broken or last.
 */
using Playhouse.Shell;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Tests.Shell;

public sealed class GlobalSceneManagerTests : IDisposable
{
    private readonly RunningApp _app = new RunningApp().Start("Room A");
    private readonly List<string> _heard = [];

    public GlobalSceneManagerTests()
    {
        // Played before the listeners are added, so events from starting the app stay out of
        // _heard.
        _app.Play(0.1f);
        Manager.AnySceneLoadStarted += Note("any started");
        Manager.AnySceneLoadCompleted += Note("any completed");
        Manager.MainMenuLoadCompleted += Note("menu completed");
    }

    private static GlobalSceneManager Manager => GlobalSceneManager.Instance;

    public void Dispose() => _app.Dispose();

    [Fact]
    public void A_load_kills_tweens_tells_its_steps_in_order_and_uncovers_after_its_delay_in_real_time()
    {
        // Due after 0.1 seconds, but the load kills it, so its note is missing from the list at
        // the end.
        Tweens.Call(0.1f, Note("old tween"));
        // With game time standing still, the delay of one second can run out only if it is counted
        // in real time.
        Clock.Scale = 0;
        Manager.LoadScene("Menu", Note("started"), Note("completed"), delayToHideLoadingScreen: 1);
        Assert.Equal((true, false, "Room A"), (_app.IsCovered, Manager.IsLoadingScreenHidden, Manager.PreviousSceneName));

        _app.Play(0.9f);
        // The load has completed by now, so completing it again must raise nothing: no second set
        // of events, and no \"again\".
        Manager.SceneLoadCompleted(Note("again"));
        // After 0.9 of 1 second the manager already calls the screen hidden, though it still
        // covers the picture.
        Assert.Equal((true, true, "Menu"), (_app.IsCovered, Manager.IsLoadingScreenHidden, Manager.CurrentSceneName));
        Clock.Scale = 1;
        _app.Play(0.3f);
        Assert.False(_app.IsCovered);
        Assert.Equal(["started", "any started", "completed", "any completed", "menu completed"], _heard);
    }

    [Theory]
    [InlineData(true, true, "any started")]
    [InlineData(false, false, "any started, any completed")]
    public void A_scene_may_keep_the_loading_screen_until_it_is_ready(bool endsByItself, bool canHide, string heard)
    {
        _app.Register("Slow", _ => Manager.SelfInitializeScreen = endsByItself);
        Manager.LoadScene("Slow", canHideLoadingScreen: canHide);
        _app.Play(1);
        Assert.True(_app.IsCovered);
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
        Assert.Equal((false, heard), (_app.IsCovered, string.Join(", ", _heard)));
    }

    [Theory]
    [InlineData("Room A")]
    [InlineData("Room B")]
    [InlineData("Slow")]
    [InlineData("Nowhere")]
    public void Of_two_loads_only_the_newest_completes(string first)
    {
        _app.Register("Slow", _ => Manager.SelfInitializeScreen = true);
        Manager.LoadScene(first, onLoadCompleted: Note("first"));
        Manager.LoadScene("Room B", onLoadCompleted: Note("second"));
        _app.Play(0.5f);
        // Both loads start at once, hence two starts, but a single completion.
        Assert.Equal(["any started", "any started", "second", "any completed"], _heard);
        Assert.Equal(("Room B", false), (Manager.CurrentSceneName, _app.IsCovered));
    }

    [Fact]
    public void A_scene_that_gets_ready_after_it_was_left_uncovers_nothing()
    {
        Manager.LoadScene("Room B");
        // Comes right after the load began, as if from the scene being left, so it must not lift
        // the cover from the new load.
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
        Assert.True(_app.IsCovered);
        _app.Play(0.5f);
        Assert.Equal(("Room B", false), (Manager.CurrentSceneName, _app.IsCovered));
    }

    [Fact]
    public void A_scene_that_kills_all_tweens_under_the_loading_screen_is_still_uncovered()
    {
        // The tweens are killed while the screen is still waiting out its rest, so uncovering must
        // not depend on one that dies with them.
        Manager.LoadScene("Room B", onLoadCompleted: () => Tweens.KillAll(), delayToHideLoadingScreen: LoadingCurtain.Rest);
        _app.Play(0.5f);
        Assert.False(_app.IsCovered);
    }

    [Fact]
    public void A_load_that_begins_as_another_completes_stays_covered()
    {
        // The inner load starts inside the completion of the outer one. The outer load must not go
        // on to uncover the screen that the inner one has asked to keep.
        Manager.LoadScene("Room B", onLoadCompleted: () => Manager.LoadScene("Room A", canHideLoadingScreen: false));
        _app.Play(1);
        Assert.Equal(("Room A", true), (Manager.CurrentSceneName, _app.IsCovered));
    }

    [Theory]
    [InlineData("")]
    [InlineData("Nowhere")]
    [InlineData("Crumbling")]
    [InlineData("Undecided")]
    public void A_failed_load_leads_to_a_menu_that_answers(string key)
    {
        // Crumbling fails while it is being built, Undecided already when its definition is made,
        // and Nowhere has no registration at all.
        _app.Register("Crumbling", _ => throw new InvalidOperationException("No floor"));
        Scenes.Register("Undecided", () => throw new InvalidOperationException("No car was chosen"));
        // Switched off beforehand, so the final check proves that the way back to the menu
        // switches touches on again. The load also forbids hiding the screen, yet the menu must
        // come up uncovered.
        Pointers.Enabled = false;
        Manager.LoadScene(key, onLoadCompleted: Note("completed"), canHideLoadingScreen: false);
        _app.Play(1);
        Assert.Equal(("Menu", false, true), (Manager.CurrentSceneName, _app.IsCovered, Pointers.Enabled));
        Assert.DoesNotContain("completed", _heard);
        Assert.Contains(_app.Host.Errors, error => error.Contains("back to the menu"));
    }

    [Theory]
    [InlineData("Room B", "leaving, any started, any completed")]
    [InlineData("Menu", "leaving, to the menu, any started, any completed, menu completed")]
    [InlineData("Scenes/Boats/GarageBoats", "leaving, to the garage, any started, any completed")]
    [InlineData("Scenes/Boats/Boats", "leaving, any started, any completed, at sea")]
    [InlineData("Scenes/Boats/BoatsSelectionMenu", "leaving, any started, any completed, at the choice")]
    public void Vehicles_hear_of_the_loads_that_ask_for_it(string key, string heard)
    {
        SceneTransition.OnSceneLoadStart += Note("leaving");
        SceneTransition.OnMainMenuLoadStart += Note("to the menu");
        SceneTransition.OnMiniGameLoadStart += Note("to the garage");
        SceneTransition.OnBoatsLoaded += Note("at sea");
        SceneTransition.OnBoatSelectionLoaded += Note("at the choice");
        Manager.LoadSceneWithSceneTransition(key);
        _app.Play(0.2f);
        Assert.Equal((heard, false), (string.Join(", ", _heard), _app.IsCovered));
    }

    [Theory]
    [InlineData("Room A", "Room B")]
    [InlineData("Last", "Last")]
    public void Switching_on_leads_to_the_next_scene_if_there_is_one(string from, string to)
    {
        // Registered after the other scenes, so no scene follows it and switching on must stay
        // there without an error.
        _app.Register("Last");
        Manager.LoadScene(from);
        _app.Play(0.1f);
        _app.Host.Root.Add(new SwitchToMenu()).SwitchScene();
        _app.Play(0.1f);
        Assert.Equal(to, Manager.CurrentSceneName);
        Assert.Empty(_app.Host.Errors);
    }

    /// <summary>
    /// Returns the action that writes the note; nothing is written until that action runs.
    /// </summary>
    private Action Note(string what) => () => _heard.Add(what);
}
