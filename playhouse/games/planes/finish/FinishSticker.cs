/*
 * Runs the award of a sticker after a landing, from the moment it is counted until it lies in the
 * album. ShowSticker stores the new count and starts Present, which hides the finish stars, makes
 * the sticker and lets it grow. A tap or the end of the wait then leads to Collect, which locks
 * the input, sends the sticker to the album and asks for the scene to be reloaded. The enabled
 * state of _collider tells whether a tap counts.
 */
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Planes;

/// <summary>
/// The sticker that some landings earn. The child taps it, or it flies into the album by itself, and then the photo is taken.
/// </summary>
public sealed class FinishSticker : Component
{
    /// <summary>The album into which it is put.</summary>
    internal SceneObject _paintingIsland = null!;
    internal SceneObject _star = null!;
    internal SceneObject _lightParticles = null!;
    internal Animator _glowAnimator = null!;
    internal Animator _paintingAnimator = null!;
    internal Collider _collider = null!;
    internal TouchGesture _touchTap = null!;

    private const float StarsShine = 1.8f;
    private const float StarsLeave = 0.5f;
    private const float WaitsForTap = 5;
    private const float JumpHeight = 2;
    private const float JumpSeconds = 0.5f;

    private static readonly NameId _gotSticker = "GetSticker";

    private HeroPlanes _heroPlanes = null!;
    private SceneObject? _sticker;
    private Sequence? _appears;

    /// <summary>Whether the child may take it now.</summary>
    internal bool IsOffered => _collider.Enabled;

    protected override void OnWake()
    {
        _heroPlanes = SceneObject.GetAbove<HeroPlanes>()!;
        _touchTap.Touched.Add(OnStickerTap);
        DisableSticker();
    }

    /// <summary>Gives the child the sticker at once, and then shows it. So it can't be lost by leaving.</summary>
    public Coroutine ShowSticker()
    {
        UserPreferences.Instance.EarnedStickersAmout = PlaneGameSession.EarnedStickers + 1;
        return StartCoroutine(Present(PlaneGameSession.instance!.GetFreeSticker()));
    }

    public void OnStickerTap()
    {
        if (!_collider.Enabled)
            return;
        // Ends Present while it still waits, or its own Collect would follow and collect the same
        // sticker again.
        StopCoroutines();
        Collect();
    }

    /// <summary>
    /// Needs the sticker that Present has made. The album is switched on before the jump, and
    /// PutIntoAlbum follows when the jump ends, after half a second.
    /// </summary>
    public void GetSticker()
    {
        _glowAnimator.Set(_gotSticker);
        _paintingIsland.Active = _paintingAnimator.Enabled = true;
        Content.Sound("planes/album-opens").PlayOnce();
        _sticker!.Transform.JumpTo(_paintingIsland.Transform.Position, JumpHeight, 1, JumpSeconds).OnDone(PutIntoAlbum);
    }

    public void ReloadScene() => PlaneLandingController.ReloadScene();

    public void DisableSticker()
    {
        _glowAnimator.SwitchOff();
        _paintingAnimator.SwitchOff();
        _paintingIsland.Active = _star.Active = _lightParticles.Active = false;
        // Its last step enables the collider, so a sequence left running would undo the Lock
        // below.
        _appears?.Kill();
        Lock();
        _sticker.Alive()?.Destroy();
    }

    private IEnumerator<Wait> Present(Template sticker)
    {
        yield return Wait.Seconds(StarsShine);
        _heroPlanes.HideFinishStars();
        yield return Wait.Seconds(StarsLeave);

        var place = _heroPlanes.StickerPoint;
        // The point is scaled, not the sticker, so it must be at zero before the sticker is made
        // there to grow from nothing.
        place.Scale = Vector3.Zero;
        _sticker = sticker.Make(place.SceneObject);
        Content.Sound("planes/sticker-won").PlayOnce();
        Scenes.Find<Narrator>()?.SayNext(Content.Sound("planes/say-free-sticker"));
        _star.Active = _lightParticles.Active = _glowAnimator.Enabled = _touchTap.Enabled = true;
        _appears = new Sequence()
            .Append(place.ScaleTo((2, 2, 1), 0.25f))
            .Append(place.ScaleTo((1.8f, 1.8f, 1), 0.05f))
            .Append(place.ScaleTo((2, 2, 1), 0.05f))
            .Call(() => _collider.Enabled = true);
        // Counts from the start of the growth, which takes 0.25 + 0.05 + 0.05 = 0.35 seconds, so a
        // tap is accepted for about 4.65 of the 5 seconds.
        yield return Wait.Seconds(WaitsForTap);
        Collect();
    }

    private void Collect()
    {
        Lock();
        GetSticker();
        ReloadScene();
    }

    private void Lock() => _collider.Enabled = _touchTap.Enabled = false;

    private void PutIntoAlbum()
    {
        _sticker!.Active = false;
        _paintingAnimator.Set(_gotSticker);
        _heroPlanes.PlayHappyAnimation();
    }
}
