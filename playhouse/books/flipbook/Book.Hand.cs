using Playhouse.Gameplay;

namespace Playhouse.Books.FlipBook;

// A finger turns a page or a cover. When it lets go, that runs on to one of its two ends.
public sealed partial class Book
{
    /// <summary>Nearer to the spine no page can be taken.</summary>
    private const float SpineReach = 12;

    /// <summary>Pixels to a side from which a touch turns a page. Less is a tap.</summary>
    private const float DragWay = 14;

    /// <summary>The same for a finger that has moved only as it lifts: it may have slipped.</summary>
    private const float SlipWay = 50;

    /// <summary>Units a frame from which a page turns on by itself, however far it has come.</summary>
    private const float FlickSpeed = 0.05f;

    /// <summary>The share of the way from which it runs on to its end, and no more back.</summary>
    private const float TippingPoint = 0.6f;

    internal bool coverFlipping;

    /// <summary>A finger holds what turns.</summary>
    internal bool flippingByFinger;

    /// <summary>Where the drag began, along the x of the world.</summary>
    internal float flipStartPoint;

    /// <summary>Where the finger was in the last frame; null when it has just come onto the book.</summary>
    internal float? flipPrevPos;

    internal float flipSpeed;
    internal Vector2 mouseDownPosition;

    /// <summary>In real seconds.</summary>
    internal float mouseDownTime;

    private readonly MeshHit[] hits = new MeshHit[8];

    /// <summary>The finger that came down on the book; -1 for none.</summary>
    private int _finger = -1;

    /// <summary>The cover's <see cref="Cover.progress"/> when a finger took it.</summary>
    private float _coverStart;

    /// <summary>1 for a turn to the right, -1 for one to the left.</summary>
    private int Way => cover.flipSide == Cover.FlipSide.left2right ? 1 : -1;

    private bool TurnsOn => flipSpeed >= FlickSpeed || cover.pagesProgress >= TippingPoint;

    private bool FeelsTouches =>
        PhysicsRaycaster2D.touchesEnabled && Pointers.Enabled && player is { CurrentScene: not null, CurrentPopup: null };

    /// <summary>The scene grows silent as its page goes.</summary>
    public void FlipByHandProgress(float progress) => player.audioMixer.SetParameter(SceneSwitch.SceneVolume, Calc.Clamp01(progress) * -40);

    private void FollowFinger()
    {
        if (_finger < 0 && Touches.WentDown && FeelsTouches && !HudTouchBlocker.IsAt(Touches.Position))
        {
            _finger = Touches.All[0].Finger;
            (mouseDownPosition, mouseDownTime) = (Touches.Position, Clock.UnscaledTime);
        }
        if (_finger < 0)
            return;
        var touch = Touches.Find(_finger);
        if (FeelsTouches && touch is { Phase: not TouchPhase.Cancelled } at)
            Feel(at);
        else
            flipSpeed = 0;
        if (!FeelsTouches || touch is not { HasEnded: false })
            LetGo();
    }

    private void Feel(in Touch touch)
    {
        var ray = cameraControl.rayCamera.RayThrough(touch.Position);
        var felt = hits.AsSpan(0, ColliderQuery.RaycastMeshes(ray, hits, layers: cameraControl.rayCamera.Layers));
        // A finger that turns a page taps nothing on it.
        foreach (var hit in felt)
            if (hit.Collider == coverCollider)
                Drag(touch, hit.Point.X);
        foreach (var hit in felt)
            if (hit.Collider == cover.leftPageCollider || hit.Collider == cover.rightPageCollider)
                TouchPage(touch, hit);
            else if (hit.Collider == coverCollider)
                TouchCover(touch, hit.Point);
    }

    private void LetGo()
    {
        ReleaseButton();
        if (flipping && flippingByFinger && cover.pagesProgress < 0.8f && flipSpeed >= FlickSpeed)
            PlayPageSound();
        (_finger, flippingByFinger, flipPrevPos) = (-1, false, null);
    }

    private void Drag(in Touch touch, float x)
    {
        // On a slow computer, a quick finger goes much of its way from one frame to the next.
        var before = flipPrevPos ?? x;
        flipPrevPos = x;
        if (!flippingByFinger && MathF.Abs(touch.Position.X - mouseDownPosition.X) > (touch.HasEnded ? SlipWay : DragWay))
            TakePage(before);
        if (!flippingByFinger)
            return;
        var share = Way * (x - flipStartPoint) / MathF.Abs(flipStartPoint);
        if (coverFlipping)
        {
            TurnCover(_coverStart + Way * Calc.Clamp01(share * 0.6f));
            return;
        }
        flipSpeed = flipSpeed * 0.1f + Way * (x - before) * 0.9f;
        var left = 1 - MathF.Abs(share) / 2;
        TurnByHand(Calc.Clamp((left * left / 2 + 0.5f) * share, 0.0001f, 0.9999f));
    }

    /// <summary>Takes hold of the page on the finger's side, or of the cover where no page is left.</summary>
    private void TakePage(float x)
    {
        if (cameraControl.cameraView != CameraView.Top || player.IsChanging || MathF.Abs(x) <= SpineReach)
            return;
        var side = x < 0 ? Cover.FlipSide.left2right : Cover.FlipSide.right2left;
        // A closed book lies on one side, and opens from there.
        if (IsShut && cover.progress > 0 != (side == Cover.FlipSide.right2left))
            return;
        // Else its light would turn with the page.
        ReleaseButton();
        cover.flipSide = side;
        processing = flippingByFinger = true;
        flipStartPoint = x;
        flipSpeed = 0;
        TweenUI.Stop(player.audioMixer, SceneSwitch.SceneVolume);
        loadedScene = IsShut ? null : player.project.pages.ElementAtOrDefault(player.GetCurrentPageIndex() - Way);
        if (loadedScene != null)
        {
            StartFlippingByHand();
            return;
        }
        coverFlipping = true;
        _coverStart = cover.progress;
    }

    /// <summary>Turns a page or cover on after the finger has let go.</summary>
    private void RunOn()
    {
        if (flippingByFinger)
            return;
        var time = Clock.FrameTime;
        if (coverFlipping)
            TurnCover(Calc.MoveTowards(cover.progress, MathF.Abs(cover.progress) < TippingPoint ? 0 : MathF.Sign(cover.progress), time));
        else if (flipping && !autoFlip)
            TurnByHand(Calc.MoveTowards(cover.pagesProgress, TurnsOn ? 1 : 0, time * 1.5f));
    }

    private void EndTurn()
    {
        if (coverFlipping && (cover.progress == _coverStart + Way || (cover.progress == _coverStart && !flippingByFinger)))
            coverFlipping = flippingByFinger = processing = false;
        // A page that lands before its pictures have come waits for them.
        if (!flipping || autoFlip || loading || cover.pagesProgress is > 0 and < 1)
            return;
        flipParticles.Stop();
        flipping = false;
        if (cover.pagesProgress == 0)
            CancelFlippingByHand();
        else
            CompleteFlippingByHand();
    }

    private void TurnCover(float progress)
    {
        cover.progress = progress;
        FlipByHandProgress(MathF.Abs(progress));
    }

    private void TurnByHand(float progress)
    {
        TurnPage(progress);
        FlipByHandProgress(progress);
    }
}
