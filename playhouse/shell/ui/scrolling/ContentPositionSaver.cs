namespace Playhouse.Shell;

/// <summary>Opens a scrolled choice where the child last picked something. A child who comes from the menu finds it at its start.</summary>
[HookOrder(1)] // The layers of the content must know where it began before it moves.
public sealed class ContentPositionSaver : Component
{
    internal ScrollView _scrollRect = null!;
    internal LayoutRect _contentTransform = null!;
    internal AspectRationClamper[] aspectRationClampers = [];

    private AspectRationClamper? _clamper;

    private ContentScroller? Layers => _contentTransform.Get<ContentScroller>();

    protected override void OnStart()
    {
        var memory = UserPreferences.Instance;
        var screen = ScreenTypes.Of(Camera.Main?.Aspect);
        _clamper = Array.FindLast(aspectRationClampers, clamper => clamper.screenType == screen);
        if (!memory.IsFromMainMenu && GlobalSceneManager.Instance.PreviousSceneName != GlobalSceneManager.Menu)
            SetPositionByX(UserPreferences.LastScrollPositionInGame - UserPreferences.LastItemPositionInGame);
        memory.IsFromMainMenu = false;
    }

    /// <summary>The child has picked this one.</summary>
    public void SaveTransformContentsPosition(Transform itemTransform)
    {
        UserPreferences.LastItemPositionInGame = itemTransform.Position.X;
        UserPreferences.LastScrollPositionInGame = _contentTransform.Position.X;
        if (Layers is { } layers)
            UserPreferences.Instance.LastOffsetContentsPosition =
                [.. Enumerable.Range(0, layers.ContentLength).Select(layers.GetPositionXById)];
    }

    /// <summary>Keeps the content within the limits of this screen.</summary>
    public void OnScrollChange()
    {
        if (_clamper is not { } limits)
            return;
        var at = _contentTransform.AnchoredPosition;
        var x = at.X > limits.clampLeftValue ? limits.clampLeftValue : MathF.Max(at.X, limits.clampRightValue);
        if (x != at.X)
            _contentTransform.AnchoredPosition = at with { X = x };
    }

    private void SetPositionByX(float x)
    {
        // At once, and with no elastic edge that pulls it back.
        _scrollRect.StopMovement();
        _contentTransform.SetPositionX(x);
        var isBeyondStart = _contentTransform.AnchoredPosition.X > 0;
        if (isBeyondStart)
            _contentTransform.AnchoredPosition = _contentTransform.AnchoredPosition with { X = 0 };
        PlaceLayers(isBeyondStart ? 0 : UserPreferences.LastItemPositionInGame);
    }

    private void PlaceLayers(float changedDistance)
    {
        if (Layers is not { } layers || UserPreferences.Instance.LastOffsetContentsPosition is not { } saved)
            return;
        for (var i = 0; i < saved.Length; i++)
            layers.SetContentPosition(i, saved[i], changedDistance);
    }
}
