using Playhouse.Gameplay;

namespace Playhouse.Books;

// What the buttons and the bar of a timeline do.
public sealed partial class TimelineControlsAction
{
    private void PlayClicked(PointerEvent pointer)
    {
        Play();
        ShowPlayButton(false);
        isPlaying = true;
    }

    private void PauseClicked(PointerEvent pointer)
    {
        timeline!.Pause();
        Rest();
    }

    private void StopClicked(PointerEvent pointer) => Rewind();

    private void PointerDown(PointerEvent pointer)
    {
        deltaPosition = progressButton!.Transform.Position - pointer.PointAt();
        Hold();
    }

    private void Drag(PointerEvent pointer) => MoveTo(pointer);

    private void PointerUp(PointerEvent pointer)
    {
        if (resumeAfterDrag && timeline!.CurrentTime < timeline.TotalTime)
            Play();
        else if (resumeAfterDrag)
            ShowPlayButton(true);
        resumeAfterDrag = false;
    }

    private void ClickOnProgress(PointerEvent pointer)
    {
        Hold();
        MoveTo(pointer);
        PointerUp(pointer);
    }

    private void Play() => timeline!.Play(timeline.CurrentTime, () => ShowPlayButton(true));

    /// <summary>Pauses while the child drags the handle.</summary>
    private void Hold()
    {
        resumeAfterDrag |= timeline!.IsPlaying();
        timeline.Pause();
    }

    private void Rewind()
    {
        timeline!.Stop();
        Rest();
    }

    private void Rest()
    {
        MoveHandle();
        ShowPlayButton(true);
        isPlaying = resumeAfterDrag = false;
    }

    /// <summary>Shows what the clip has at the point of the bar that is nearest to the finger.</summary>
    private void MoveTo(PointerEvent pointer)
    {
        if (progressBar == null || progressButton == null)
            return;
        var (start, end) = Ends();
        var length = (end - start).Length;
        if (length <= 0)
            return;
        var place = BookMath.FindClosestPointToLine(start, end, pointer.PointAt() + deltaPosition);
        progressButton.Transform.Position = place;
        timeline!.SetTime((place - start).Length / length * timeline.TotalTime);
    }

    private void ShowPlayButton(bool isShown)
    {
        if (playButton.Alive() is not { } play || pauseButton.Alive() is not { } pause)
            return;
        if (play.Visible != isShown)
            Guard(isShown ? play : pause);
        play.Visible = isShown;
        pause.Visible = !isShown;
        if (!isShown)
            pause.Opacity = 1;
    }

    /// <summary>Both stand at one place, so the second tap of a small child would undo the first.</summary>
    private static void Guard(Node button) => (button.Get<TapGuard>() ?? button.SceneObject.Add(new TapGuard())).Restart();
}
