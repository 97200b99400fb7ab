using System.Globalization;
using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Games.ColoringBook;

/// <summary>Lets the button on its object take a photo of the page, show it for a while, and put it among the user's pictures.</summary>
internal sealed class SaveImageButtonController : Component
{
    internal PageCanvas? _canvasController;

    /// <summary>Animator of the flash.</summary>
    internal Animator cameraAnimator = null!;
    internal RawImage image = null!;

    /// <summary>All that is shown with the photo.</summary>
    internal SceneObject Canvas = null!;
    internal FlyingPhoto _photo = null!;
    internal SoundClip? cameraSound;
    internal SoundClip? _flightSound;

    /// <summary>Played when the disk has refused the photo.</summary>
    internal SoundClip? _notSavedSound;

    /// <summary>Seconds from the flash until the photo is gone, unless a tap sends it off earlier.</summary>
    private const float ShownTime = 2.5f;

    /// <summary>Seconds from the flash until a tap can do so: quick hands must not make the picture flash again and again.</summary>
    private const float LeastTime = 0.8f;

    private readonly Wait aWaitToHideImage;
    private float _flashTime;

    /// <summary>Seconds from the flash until the photo leaves.</summary>
    private float _stay;
    private Camera? cameraForTakingPhoto;
    private Task<string?> _saving = Task.FromResult<string?>(null);
    private bool _endPhoto = true;

    public SaveImageButtonController() =>
        aWaitToHideImage = Wait.Until(() => Clock.Time >= _flashTime + _stay && _saving.IsCompleted);

    protected override void OnStart()
    {
        cameraForTakingPhoto = Camera.Main;
        _photo._tapped.Add(() => _stay = LeastTime);
    }

    protected override void OnEnable()
    {
        image.SceneObject.Active = false;
        ListenUntilDisabled(Get<Button>()!.Clicked, MakePhoto);
        ListenUntilDisabled(Get<Button>()!.Clicked, OnSaveImage);
    }

    protected override void OnDisable() => PutAway();

    /// <summary>Flashes. Without a canvas, whose page would come next, it shows what the camera sees.</summary>
    public void MakePhoto()
    {
        if (!_endPhoto)
            return;
        SoundController.instance?.PlaySound(cameraSound, 1);
        Canvas.Active = true;
        if (_canvasController == null)
            Show(TakeScreenshot());
        cameraAnimator.Enabled = true;
        image.SceneObject.Parent!.Active = true;
    }

    /// <summary>Shows the page, and saves it.</summary>
    public void OnSaveImage()
    {
        if (!_endPhoto || _canvasController == null)
            return;
        _endPhoto = false;
        Log.Info("Save Image");
        var name = "Picture_" + ThisDevice.LocalTime.ToString("yy-MM-dd_HH-mm-ss", CultureInfo.InvariantCulture);
        var picture = _canvasController.TakeFullPicture();
        Show(picture);
        image.SceneObject.Active = true;
        _saving = ThisDevice.SavePictureInBackground(name, picture);
        Log.Info(name);
        StopCoroutines();
        (_flashTime, _stay) = (Clock.Time, ShownTime - FlyingPhoto.Duration);
        StartCoroutine(HideImage());
        AppTrackQ7.Current?.SendEventWithThreeParams("photo");
    }

    private IEnumerator<Wait> HideImage()
    {
        yield return aWaitToHideImage;
        if (_saving is { IsCompletedSuccessfully: true, Result: not null })
        {
            SoundController.instance?.PlaySound(_flightSound, 1);
            yield return _photo.FlyTo(SceneObject.Rect.WorldBounds.Center);
        }
        else
        {
            SoundController.instance?.PlaySound(_notSavedSound, 1);
            yield return _photo.Transform.ShakeTurn(strength: 5, seconds: 0.6f, randomness: 0);
            yield return _photo.FlyTo(_photo.Transform.Position);
        }
        PutAway();
    }

    private void PutAway()
    {
        Show(null);
        image.SceneObject.Active = false;
        Canvas.Active = false;
        _endPhoto = true;
    }

    private Texture TakeScreenshot()
    {
        var photo = new Texture(1024, 768) { Name = "Picture_screenshot", IsOpaque = true };
        cameraForTakingPhoto?.DrawInto(photo);
        return photo;
    }

    /// <summary>Shows a photo and disposes of the one before, since photos are large.</summary>
    private void Show(Texture? photo)
    {
        image.Texture?.Dispose();
        image.Texture = photo;
    }
}
