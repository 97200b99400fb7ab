/*
 * Runs the whole game to see what happens when a change of screen fails or is broken off. Begin
 * starts it from a copy of its module in which one template may throw, and the tests then tap, go
 * back and wait for the cover to open. Errors gathered by the host tell a failure that was meant
 * from one that was not.
 */
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class ScreenChangeTests : GameTests
{
    /// <summary>
    /// The cover is open once it is fully transparent; a cover still fading counts as closed.
    /// </summary>
    private static bool IsOpen => Scenes.Find("Cover")!.Get<UiGroup>()!.Alpha == 0;

    [Fact]
    public void A_picture_that_fails_leads_back_to_the_row()
    {
        Begin(torn: "ColoringPicture-chick");
        PlayUntil(() => IsOpen);
        Running.Tap("chick");
        PlayUntil(() => Running.Host.Errors.Any());
        // Finding "chick" again shows that the row is back, as the picture itself could not be
        // made.
        PlayUntil(() => IsOpen && Scenes.Find("chick") != null);
        Assert.Contains(Running.Host.Errors, error => error.Contains("ColoringPicture-chick"));
    }

    [Fact]
    public void Without_the_row_of_pictures_the_corner_leads_home()
    {
        Begin(torn: "ColoringStrip");
        PlayUntil(() => !Running.IsCovered && IsOpen);
        GoHome();
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.2f)]
    [InlineData(0.25f)]
    public void Who_goes_home_on_the_way_to_a_picture_neither_sees_nor_hears_it(float seconds)
    {
        Begin();
        PlayUntil(() => IsOpen);
        var isMenuComplete = false;
        GlobalSceneManager.Instance.MainMenuLoadCompleted.Add(() => isMenuComplete = true);
        // As on a slow disk.
        GlobalSceneManager.Instance.AnySceneLoadStarted.Add(() => Scenes.Load(GlobalSceneManager.Menu).MayActivate = false);
        Running.Tap("chick");
        Running.Play(seconds);
        Running.Back();
        // Looks throughout a whole second, since the picture might show or speak for just a
        // moment.
        Watch(seconds: 1, () => Assert.True(Running.IsCovered && Scenes.Find<StudioVoice>() == null));

        Scenes.Load(GlobalSceneManager.Menu).MayActivate = true;
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));
        Assert.True(isMenuComplete);
        AssertNothingFailed();
    }

    /// <param name="torn">The key of a template that fails.</param>
    private void Begin(string torn = "")
    {
        var game = ColoringByTaskGame.Module;
        Running.Games =
        [
            new GameModule
            {
                Islands = game.Islands,
                Packs = game.Packs,
                Scenes = game.Scenes,
                Configurations = game.Configurations,
                Templates = [.. game.Templates.Select(template => template.Key == torn ? template with { Make = Tear } : template)],
            },
        ];
        Running.Start("ColoringByCode");

        static SceneObject Tear() => throw new InvalidOperationException("torn");
    }
}
