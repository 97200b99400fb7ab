/*
 * Follows a request to share a picture from the question on the ShareScreen to the answer its
 * sender gets. The constructor writes a small picture into the cache, Share sends it and waits
 * until the screen is open, and the tests then click or go back. Results are read in three places:
 * _answers for what the sender heard, Saved for the copies on disk, and the screen's own texts and
 * buttons.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class ShareScreenTests : IDisposable
{
    private readonly ParentDesk _desk = new();
    private readonly List<string> _answers = [];
    /// <summary>
    /// Fields are initialised from top to bottom, so the desk is running before the cache folder is
    /// asked for.
    /// </summary>
    private readonly string _picture = Path.Combine(Folders.Cache, "Sun.png");

    /// <summary>
    /// Three times as wide as high, which the test of the frame's shape relies on.
    /// </summary>
    public ShareScreenTests() => SafeFile.Write(_picture, PictureFile.ToPng(new Bitmap(300, 100)));

    public void Dispose() => _desk.Dispose();

    [Theory]
    [InlineData("Save", "Shared", 1)]
    [InlineData("Save Save Close", "Shared", 1)]
    [InlineData("Close", "NotShared", 0)]
    [InlineData("Close Save", "NotShared", 0)]
    [InlineData("Back", "NotShared", 0)]
    [InlineData("Other", "NotShared", 0)]
    public void A_request_is_answered_once(string steps, string answer, int copies)
    {
        var screen = Share();
        // No frames run between the steps, so "Close Save" clicks Save on a screen that is already
        // closing, and "Save Save" is a true double tap.
        foreach (var step in steps.Split(' '))
        {
            if (step == "Back")
                Signals.Get<HideActiveScreenSignal>().Dispatch();
            else if (step == "Other")
                new ShareRequest { Picture = _picture }.Share();
            else
                ParentDesk.Click(screen, step);
        }
        _desk.Host.Play(0.6f);

        Assert.Equal([answer], _answers);
        Assert.Equal(copies, Saved().Length);
        // After Save the screen stays to tell the grown-up. After Other it stays for the second
        // request, which ended the first as not shared.
        Assert.Equal(steps is "Other" or "Save", screen.SceneObject.Active);
        Assert.Empty(_desk.Host.Errors);
    }

    [Fact]
    public void What_is_saved_replaces_nothing_and_the_grown_up_is_told()
    {
        for (var i = 0; i < 2; i++)
        {
            var screen = Share();
            // In the second round this shows that the button, hidden after saving, is back for a
            // new request.
            Assert.True(screen._saveButton.Active);
            ParentDesk.Click(screen, "Save");
            _desk.Host.Play(0.6f);
            Assert.Equal((false, "Saved in Pictures!"), (screen._saveButton.Active, screen._text.Text));
            ParentDesk.Click(screen, "Close");
        }
        Assert.Equal(["Sun (2).png", "Sun.png"], Saved().Select(Path.GetFileName).Order());
    }

    [Fact]
    public void A_picture_that_the_disk_refuses_is_not_shared_and_the_grown_up_is_told()
    {
        // A file where the folder should be makes the saving fail.
        File.WriteAllText(Folders.Pictures, "no folder");
        ParentDesk.Click(Share(), "Save");
        _desk.Host.Play(0.6f);

        Assert.Equal(["NotShared"], _answers);
        Assert.NotNull(Scenes.Find($"{nameof(ScreenIds.PictureNotSaved)}(copy)"));
    }

    [Fact]
    public void Saved_at_once_it_is_shown_all_the_same()
    {
        var screen = _desk.Screens.SceneObject.GetBelow<ShareScreen>(Search.All)!;
        new ShareRequest { Picture = _picture }.Share();
        // Stops at the first frame in which the screen is open, unlike Share, which waits 0.6 s.
        // Saving this early must not keep the picture from appearing.
        while (!screen.IsOpen)
            _desk.Host.Frame();
        screen.Save();
        _desk.Host.Play(0.6f);
        Assert.NotNull(screen._picture.Texture);
    }

    [Fact]
    public void The_picture_is_shown_whole_and_its_memory_given_back()
    {
        var screen = Share();
        // Kept here because the test needs the texture after the screen has closed, to see that it
        // was released.
        var picture = screen._picture.Texture!;
        Assert.Equal(3, screen._frame.Size.X / screen._frame.Size.Y, 0.001f);
        Assert.Equal(("Look!", ""), (screen._text.Text, screen._link.Text));

        ParentDesk.Click(screen, "Close");
        _desk.Host.Play(0.6f);
        Assert.True(picture.IsGone);
    }

    /// <summary>
    /// Until something is saved the folder may be missing, and GetFiles would throw; that counts as
    /// no copies.
    /// </summary>
    private static string[] Saved() => Directory.Exists(Folders.Pictures) ? Directory.GetFiles(Folders.Pictures) : [];

    private ShareScreen Share()
    {
        var screen = _desk.Screens.SceneObject.GetBelow<ShareScreen>(Search.All)!;
        new ShareRequest { Picture = _picture, Text = "Look!", Answered = (result, _) => _answers.Add($"{result}") }.Share();
        _desk.Host.Play(0.6f);
        return screen;
    }
}
