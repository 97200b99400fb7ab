namespace Playhouse.Games.MagicSchool;

/// <summary>How a cloth is shown and moved: cut off by its ring's window, or whole and before everything on its way to the hero.</summary>
public abstract class MovableCloth : Component
{
    /// <summary>Its picture. By default the first child.</summary>
    internal SceneObject _content = null!;

    /// <summary>Its scale in its ring.</summary>
    internal Vector3 _defaultScale = Vector3.One;

    /// <summary>Its scale from its first way to the hero on.</summary>
    internal Vector3 _draggingScale = Vector3.One;

    internal int _defaultSortingLayer;

    /// <summary>It lies over the hero only when its ring is in no sorting group.</summary>
    internal int _draggingSortingLayer = SortingLayers.IdOf("ForegroundObjects");

    private SortingGroup _sortingGroup = null!;
    private Tween? _positionTweener;
    private Tween? _scaleTweener;

    /// <summary>All that shows it now.</summary>
    internal virtual IEnumerable<Transform> Pictures => [_content.Transform];

    protected override void OnWake()
    {
        _content ??= Transform.Children[0].SceneObject;
        _sortingGroup = Get<SortingGroup>() ?? SceneObject.Add(new SortingGroup());
        ToggleSortingGroup(false);
    }

    public void ToggleContent(bool newState) => _content.Active = newState;

    public void ToggleSortingGroup(bool newState) => _sortingGroup.Enabled = newState;

    public void ChangeSortingLayer(int newLayerId) => _sortingGroup.SortingLayerId = newLayerId;

    public void ChangeMaskInteraction(Masking masking) => SceneObject.SetMaskingBelow(masking);

    /// <summary>Scales it at once, and ends any tween of its scale.</summary>
    public void ChangeScale(Vector3 scale)
    {
        _scaleTweener?.Kill();
        Transform.Scale = scale;
    }

    public void ChangeScale(Vector3 scale, Ease ease, float duration, Action? onComplete = null)
    {
        _scaleTweener?.Kill();
        _scaleTweener = Transform.ScaleTo(scale, duration).Ease(ease).OnDone(onComplete);
    }

    public void ChangeScaleToDrag() => ChangeScale(_draggingScale);

    /// <summary>Places it at once, and ends any tween of its position.</summary>
    public void ChangeLocalPosition(Vector3 position)
    {
        _positionTweener?.Kill();
        Transform.LocalPosition = position;
    }

    public void ChangeLocalPosition(Vector3 position, Ease ease, float duration, Action? onComplete = null)
    {
        _positionTweener?.Kill();
        _positionTweener = Transform.MoveLocalTo(position, duration).Ease(ease).OnDone(onComplete);
    }

    /// <summary>Places it in the world at once, and ends any tween of its position.</summary>
    public void ChangePosition(Vector3 position)
    {
        _positionTweener?.Kill();
        Transform.Position = position;
    }

    /// <summary>Moves it to a place in the world.</summary>
    public void ChangePosition(Vector3 position, Ease ease, float duration, Action onUpdate, Action? onComplete = null)
    {
        _positionTweener?.Kill();
        _positionTweener = Transform.MoveTo(position, duration).Ease(ease).OnUpdate(onUpdate).OnDone(onComplete);
    }
}
