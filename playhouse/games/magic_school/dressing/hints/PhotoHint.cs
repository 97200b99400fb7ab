namespace Playhouse.Games.Dressing;

/// <summary>
/// Hints at the clothes of one kind after the other, and once the hero wears something new of each, at the camera. With the photo it begins
/// anew.
/// </summary>
internal sealed class PhotoHint : Component, IDressingTutorialContainer
{
    internal IDressingTutorial _camera = null!;
    internal DressingClothTutorialContainer _clothes = null!;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<TakeScreenshotSignal>(), BeginRound);

    public IDressingTutorial GetDressingTutorial()
    {
        var next = (DressingClothTutorial)_clothes.GetDressingTutorial();
        // The child may have put it on out of turn.
        return IsDue(next) ? next : _clothes._dressingTutorials.Find(IsDue) ?? _camera;
    }

    private static bool IsDue(DressingClothTutorial tutorial) => !tutorial._scroll.IsDone;

    private void BeginRound()
    {
        foreach (var tutorial in _clothes._dressingTutorials)
            tutorial._scroll.BeginRound();
    }
}
