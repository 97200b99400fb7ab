namespace Playhouse.Games.Dressing;

/// <summary>Hints at the camera as long as a whole outfit has no photo yet, and else at the clothes.</summary>
internal sealed class PhotoHint : Component, IDressingTutorialContainer
{
    internal IDressingTutorial _camera = null!;
    internal IDressingTutorialContainer _clothes = null!;

    private bool _isPhotographed;

    private bool IsDue => !_isPhotographed && !DressingEvents.instance!.Hero!.IsClothApplied(ClothName.Default);

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<TakeScreenshotSignal>(), RememberPhoto);
        ListenUntilDisabled(Signals.Get<SuccessClothSignal>(), ForgetPhoto);
    }

    public IDressingTutorial GetDressingTutorial() => IsDue ? _camera : _clothes.GetDressingTutorial();

    private void RememberPhoto() => _isPhotographed = true;

    private void ForgetPhoto(ClothType type) => _isPhotographed = false;
}
