using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Shell.Fair;

public sealed class FairLanguageTests : GameTests
{
    private const string RightAnswer = "Answer-1";

    [Fact]
    public void A_grown_up_changes_the_language_and_the_fair_opens_anew_in_it()
    {
        OpenFair();
        Hammer("Language");
        Assert.Equal(1, PopupManager.GetBakStackSize());
        Watch(seconds: 10, static () => Assert.Equal(0, Scenes.Find<HintHand>()!.Alpha));
        Running.Tap("Answer-2");
        PlayUntil(() => PopupManager.GetBakStackSize() == 0 && !GateLock.IsShut);

        Running.Tap("Language");
        Running.Play(0.5f);
        Running.Back();
        PlayUntil(() => PopupManager.GetBakStackSize() == 0);
        Assert.Equal("en", Languages.Code);

        var before = MainMenuController.instance;
        AskForLanguages();
        Hammer("Language-de");
        Assert.Equal("de", Languages.Code);
        PlayUntil(() => MainMenuController.instance is { } now && now != before && !Running.IsCovered);
        Assert.Equal("flag-de", Scenes.Find<LanguageFlag>()!.img.Sprite!.Name);
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_while_the_language_changes_leaves_nothing()
    {
        // The very first visit differs from all others.
        OpenFair();
        AssertLeavesNothing(ScenesManagerQ2.MenuScene,
            () =>
            {
                Languages.Code = "de";
                Languages.Code = "en";
            },
            () =>
            {
                AskForLanguages();
                Running.Tap("Language-de");
                Languages.Code = "en";
            });
    }

    private void OpenFair()
    {
        Open(ScenesManagerQ2.MenuScene);
        WaitForTouches();
    }

    private void WaitForTouches() => PlayUntil(() => MainMenuController.instance is { blocker.Active: false });

    private void AskForLanguages()
    {
        Running.Tap("Language");
        Running.Play(0.5f);
        Running.Tap(RightAnswer);
        Running.Play(0.6f);
    }

    private void Hammer(string button)
    {
        for (var i = 0; i < 12; i++)
            Running.Tap(button, finger: i % 3);
        Running.Play(0.5f);
    }
}
