/*
 * Tweens a layout's spacing as a LayoutSpaceData asks, and can restore the spacing noted on
 * waking. Each change or reset first kills the tween before it, so two never pull at the same
 * spacing.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Spreads the items of a row or column, or draws them together.</summary>
internal sealed class LayoutGroupSpaceChanger : Component, ISmoothScalingBehaviour, IResettableBehaviour
{
    internal LineLayout _layoutGroup = null!;
    internal LayoutSpaceData _layoutSpaceData = null!;
    internal readonly SceneEvent _onScaleComplete = new();

    private Tween? _scaleSequence;
    private float _initSpacing;

    protected override void OnWake() => _initSpacing = _layoutGroup.Spacing;

    public void SetScale() => ChangeLayoutSpace(_layoutSpaceData);

    public void ChangeLayoutSpace(LayoutSpaceData data)
    {
        EndScaling();
        _scaleSequence = _layoutGroup.SpacingTo(data.Scale, data.Duration).Ease(data.EaseType).BoundTo(this).OnDone(_onScaleComplete.Raise);
        // Relative adds to the current spacing: from -40, a Scale of 42 ends at 2 instead of 42.
        if (data.IsRelative)
            _scaleSequence.Relative();
    }

    /// <summary>Leaves the spacing where it is.</summary>
    public void EndScaling() => _scaleSequence?.Kill();

    public void ResetToDefault()
    {
        // Otherwise a running tween would overwrite the restored spacing.
        EndScaling();
        _layoutGroup.Spacing = _initSpacing;
    }
}
