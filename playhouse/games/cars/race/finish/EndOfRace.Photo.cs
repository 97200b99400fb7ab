using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

// The photo: kept as long as the finish is seen, and nowhere else.
public sealed partial class EndOfRace
{
    /// <summary>The flash, and the frame that comes in.</summary>
    internal Animator _cameraAnimator = null!;

    /// <summary>Shows the photo. Its parent, the frame, is hidden until the photo is taken.</summary>
    internal RawImage _screenShotImage = null!;
    internal Canvas _cameraCanvas = null!;

    private Texture? _photo;

    /// <summary>Takes the photo, once, and shows it. The garage follows.</summary>
    public void MakePhoto()
    {
        if (_isSwitchOff || _photo != null || _cam.Alive() is not { } camera)
            return;
        // The place hides them but for a few tips, and they would take a third of the time.
        var distance = Scenes.FindAll<BackgroundPiece>().ConvertAll(static piece => piece.SceneObject);
        distance.ForEach(static piece => piece.Active = false);
        LoadingScreen.instance?.SetActiveAllCanvases(false);
        _photo = Photo.Take(camera, "EndOfRace_screenshot");
        // The child may still go back by itself.
        LoadingScreen.instance?.SetActiveAllCanvases(true);
        distance.ForEach(static piece => piece.Active = true);

        _screenShotImage.Texture = _photo;
        _cameraAnimator.Enabled = true;
        _cameraCanvas.Enabled = _cameraCanvas.SceneObject.Active = true;
        _screenShotImage.SceneObject.Parent!.Active = true;
        Next(PhotoTime, LoadScene);
    }

    private void ClearPhoto()
    {
        _screenShotImage.Texture = null;
        _photo?.Dispose();
        _photo = null;
    }
}
