using Playhouse.Core;
using Playhouse.Gameplay;

namespace Playhouse.Books.FlipBook;

// A page that turns, and what comes with it. By itself it takes half a second.
public sealed partial class Book
{
    private const float TurnSeconds = 0.5f;

    /// <summary>The drawing queue of the turning page, above all else that is drawn on the book.</summary>
    private const int TurningQueue = 2900;

    internal bool flipping;

    /// <summary>The page turns by itself, without a finger.</summary>
    internal bool autoFlip;

    public void OpenBook(int newPageIndex, Material leftPage, Material rightPage, Action onComplete)
    {
        processing = true;
        SetLeftPage(leftPage);
        SetRightPage(rightPage);
        currentBookProgress = targetBookProgress = cover.bookProgress = ProgressOf(newPageIndex);
        TweenUI.Value(TurnSeconds).From(cover.progress).To(0).OnUpdate(progress => cover.progress = progress).OnComplete(End).Start(this);

        void End()
        {
            processing = false;
            onComplete();
        }
    }

    /// <summary>Opens the book again, at the page where it was shut.</summary>
    private void OpenAgain()
    {
        var scene = player.CurrentScene!;
        PlayPageSound();
        SceneSwitch.FadeAudio(player.audioMixer, SceneSwitch.SceneVolume, 1);
        OpenBook(player.GetCurrentPageIndex(), scene.LeftPage!, scene.RightPage!, static () => { });
    }

    public void FlipPage(
        int newPageIndex, Cover.FlipSide flipSide, Material oldLeftPage, Material oldRightPage,
        Material newLeftPage, Material newRightPage, Action onComplete)
    {
        processing = flipping = autoFlip = true;
        cover.flipSide = flipSide;
        targetBookProgress = ProgressOf(newPageIndex);
        ShowTurningPage(oldLeftPage, oldRightPage, newLeftPage, newRightPage);
        PlayPageSound();
        TweenUI.Value(TurnSeconds).From(0.01f).To(0.99f).OnUpdate(TurnPage).OnComplete(End).Start(this);

        void End()
        {
            SetLeftPage(newLeftPage);
            SetRightPage(newRightPage);
            TurnPage(1);
            flipParticles.Stop();
            processing = flipping = autoFlip = false;
            currentBookProgress = targetBookProgress;
            onComplete();
        }
    }

    public void SetLeftFlippingPage(Material material) => SetFlippingPage(0, material);

    public void SetRightFlippingPage(Material material) => SetFlippingPage(1, material);

    private void SetFlippingPage(int face, Material material)
    {
        var page = new Material(material) { Queue = TurningQueue };
        // The light of a button stays behind.
        page.SetNumber(Scene._active, -1);
        cover.flippingPageMaterialsInstance[face] = page;
        cover.materialsChanged = true;
    }

    /// <summary>Puts an old and a new page on the two sides of the turning one, and the other new page below it.</summary>
    internal void ShowTurningPage(Material oldLeft, Material oldRight, Material newLeft, Material newRight)
    {
        if (cover.flipSide == Cover.FlipSide.right2left)
        {
            SetLeftFlippingPage(newLeft);
            SetRightFlippingPage(oldRight);
            SetRightPage(newRight);
        }
        else
        {
            SetLeftFlippingPage(oldLeft);
            SetRightFlippingPage(newRight);
            SetLeftPage(newLeft);
        }
        cover.activateFlippingPages = true;
    }

    internal void TurnPage(float progress)
    {
        cover.pagesProgress = progress;
        cover.bookProgress = Calc.Lerp(currentBookProgress, targetBookProgress, progress);
    }

    internal void Sparkle()
    {
        flipParticles.Transform.Position = cover.flippingPageGo.Transform.ToWorld(cover.flipPageCornerCenter);
        flipParticles.Transform.Angles = (0, -cover.flipPageAngle, 0);
        if (cover.pagesProgress is > 0.1f and < 0.9f)
            flipParticles.Play();
    }

    private void PlayPageSound() => player.PlayEffect(pageFlipSound);
}
