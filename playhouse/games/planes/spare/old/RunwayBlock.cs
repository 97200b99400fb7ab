/*
 * Moves a road piece between two heights and keeps its state in step with the movement. Show and
 * Hide each stop the opposite tween and start their own through Move, whose callbacks set the
 * flags and switch the collider. The immediate versions stop both tweens, set the height and call
 * the same completion methods, so both ways end in the same state.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes.Old;

/// <summary>A piece of road that rises out of the ground and sinks again.</summary>
public class RunwayBlock : ResettableComponent
{
    internal Transform? _roadTransform;
    internal float _tweenDuration = 0.3f;

    /// <summary>The collider of the road, which is felt only while the road is up.</summary>
    internal Collider? _collider;

    private const float Up = 0;
    private const float Down = -1;

    private Tween? _hideTweener;
    private Tween? _showTweener;
    /// <summary>
    /// Shown and _hidden are never both true. Both are false on the way up or down, so Show and
    /// Hide can each still act then.
    /// </summary>
    private bool _hidden = true;

    public bool Shown { get; private set; }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _showTweener?.Kill();
        _hideTweener?.Kill();
    }

    public void Show()
    {
        if (Shown)
            return;
        _hideTweener?.Kill();
        if (_showTweener is not { IsRunning: true })
            _showTweener = Move(Down, Up, OnShowTweenPlay, OnShowTweenComplete);
    }

    public void Hide()
    {
        if (_hidden)
            return;
        _showTweener?.Kill();
        if (_hideTweener is not { IsRunning: true })
            _hideTweener = Move(Up, Down, OnHideTweenPlay, OnHideTweenComplete);
    }

    public void ImmediatelyShow()
    {
        _hideTweener?.Kill();
        _showTweener?.Kill();
        SetHeight(Up);
        OnShowTweenComplete();
    }

    public void ImmediatelyHide()
    {
        _hideTweener?.Kill();
        _showTweener?.Kill();
        SetHeight(Down);
        OnHideTweenComplete();
    }

    /// <summary>
    /// With neither flag set, the first Show or Hide after this isn't turned away by its early
    /// return.
    /// </summary>
    protected override void OnExpose() => Shown = _hidden = false;

    protected virtual void OnShowTweenPlay() => Shown = _hidden = false;

    protected virtual void OnShowTweenComplete()
    {
        (Shown, _hidden) = (true, false);
        _collider?.Enabled = true;
    }

    protected virtual void OnHideTweenPlay() => Shown = _hidden = false;

    protected virtual void OnHideTweenComplete()
    {
        (Shown, _hidden) = (false, true);
        _collider?.Enabled = false;
    }

    /// <summary>
    /// Puts the road at the starting height before it moves, wherever it was. Without a transform
    /// neither callback runs, so flags and collider stay as they are.
    /// </summary>
    private Tween? Move(float from, float to, Action onPlay, Action onComplete)
    {
        if (_roadTransform == null)
            return null;
        SetHeight(from);
        onPlay();
        return _roadTransform.MoveLocalYTo(to, _tweenDuration).Ease(Ease.OutQuad).OnDone(onComplete);
    }

    private void SetHeight(float height) => _roadTransform?.LocalPosition = (0, height);
}
