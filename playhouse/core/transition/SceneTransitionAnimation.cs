namespace Playhouse.Core;

/// <summary>Shows a group of things while <see cref="SceneTransition"/> changes scenes, and lets the next scene in.</summary>
public sealed class SceneTransitionAnimation : Component
{
    internal Transform _floatingShipGroup = null!;
    internal Camera _camera = null!;

    /// <summary>The least seconds for which it is seen, since a picture that only flashes up startles.</summary>
    internal float _minTime;

    private float _shownAt;

    protected override void OnEnable()
    {
        if (SceneTransition.Instance is not { } transition)
            return;
        ListenUntilDisabled(transition.SceneLoadStart, Show);
        ListenUntilDisabled(transition.SceneLoadDone90, LetIn);
        ListenUntilDisabled(transition.SceneLoadDone100, Hide);
    }

    protected override void OnStart() => Hide();

    private void Show()
    {
        _shownAt = Clock.UnscaledTime;
        SetShown(true);
    }

    private void Hide() => SetShown(false);

    private void SetShown(bool shown) => _floatingShipGroup.SceneObject.Active = _camera.SceneObject.Active = shown;

    private void LetIn() => StartCoroutine(LetInSeen());

    private IEnumerator<Wait> LetInSeen()
    {
        yield return Wait.RealSeconds(_shownAt + _minTime - Clock.UnscaledTime);
        SceneTransition.Instance?.AllowSceneActivation();
    }
}
