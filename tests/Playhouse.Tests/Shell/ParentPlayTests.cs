/*
 * Plays the first-start popup as a parent would: reading the terms and the privacy policy, going
 * back, accepting, and starting the app again. Both shows use the same home folder, which carries
 * the acceptance from the first to the second.
 */
using Director;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

[Collection(nameof(MeadowTests))]
public sealed class ParentPlayTests
{
    [Fact]
    public void A_parent_reads_accepts_once_and_is_never_asked_again()
    {
        var home = Directory.CreateTempSubdirectory("ready-").FullName;
        var accepted = 0;
        using (var show = new Show("PrivacyTrial", home))
        {
            var (screens, popup) = Arrange(show, () => accepted++);
            show.Tap("Terms");
            show.Play(0.5f);
            Assert.True(popup._termsOfUseDialog.IsRunning);
            Back(show);
            Assert.Equal((false, 0), (popup._termsOfUseDialog.IsRunning, screens.GetActiveScreensCount()));

            // The question whether to leave covers the popup.
            Back(show);
            // The tap must not reach the covered button, so the policy stays shut and the question
            // is the one active screen.
            show.Tap("Privacy");
            Assert.Equal((false, 1), (popup._privacyPolicyScreen.IsRunning, screens.GetActiveScreensCount()));
            Back(show);
            show.Play(1);

            show.Tap("Privacy");
            show.Play(0.5f);
            show.Tap("Close");
            show.Play(0.5f);
            // The second tap and the direct click, which needs no pointer, come while the popup is
            // closing; neither may accept again or open the terms.
            show.Tap("Accept");
            show.Tap("Accept");
            popup._termsOfUseButton.Click();
            show.Play(0.5f);
            Assert.Equal((1, false, false), (accepted, popup.IsRunning, popup._termsOfUseDialog.SceneObject.Active));
            Assert.Empty(show.Errors);
        }
        // The callback count stays at 1 because the popup does not run this time.
        using (var show = new Show("PrivacyTrial", home))
            Assert.Equal((false, true, 1), (Arrange(show, () => accepted++).Popup.IsRunning, ReadyToPlayScreen.IsAccepted, accepted));
        Directory.Delete(home, recursive: true);
    }

    private static (ScreenController Screens, ReadyToPlayScreen Popup) Arrange(Show show, Action accepted)
    {
        // The scene's own window makes way for a popup whose acceptance the test can count.
        Scenes.Find("Privacy window")!.DestroyNow();
        Languages.Load("shared/screens");
        var screens = Scenes.Active.Root.Add(Overlays.Make()).Get<ScreenController>()!;
        screens._isOnMainScene = true;
        var popup = Scenes.Active.Root.Add(ReadyToPlayPopup.Make(accepted)).GetBelow<ReadyToPlayScreen>()!;
        show.Play(0.5f);
        return (screens, popup);
    }

    private static void Back(Show show)
    {
        show.Back();
        show.Play(0.5f);
    }
}
