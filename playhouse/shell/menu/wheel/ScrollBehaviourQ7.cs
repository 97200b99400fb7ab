using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>How the menu's wheel moves: a throw slows down, then trickles out; and the island in front is the largest.</summary>
public sealed class ScrollBehaviourQ7 : RoundScrollBehaviour
{
    // The trickle's speed and time, as shares of the throw's.
    private const float TrickleSpeed = 0.05f;
    private const float TrickleTime = 0.3f;

    private CustomRoundScrollScaler? _scrollResizingModifier;

    /// <summary>Takes the move that runs to its end at once, sizes too.</summary>
    public void FinishMove()
    {
        _moveTween?.Finish();
        UpdateContent();
    }

    /// <summary>Islands take taps meanwhile: a small child taps the next one before the first has come to the front.</summary>
    public override void ScrollContentToTargetById(int id, float duration, Ease ease, Action? complete)
    {
        base.ScrollContentToTargetById(id, duration, ease, complete);
        _moveTween?.OnStart(() => Array.ForEach(_contentViews, static view => view.OnEndScroll()));
    }

    protected override void SetInitialScale(int id, float value) => _childObjects[id].Children[0].Scale = Vector3.One * value;

    protected override void ConfigureResizingScroll()
    {
        if (_scrollResizingModifier != null || !HasResizeModifier())
            return;
        _scrollResizingModifier = new CustomRoundScrollScaler();
        _scrollResizingModifier.SetObjectSize(_scrollConfiguration.ObjectMinSizeValue, _scrollConfiguration.ObjectMaxSizeValue);
        SetScrollBehaviour(_scrollResizingModifier);
    }

    protected override void Throw(float speed)
    {
        var seconds = MathF.Abs(speed) / _scrollConfiguration.ClampSpeedValue * _scrollConfiguration.ClampInertiaDelayValue;
        Glide(speed, speed * TrickleSpeed, seconds).OnDone(() => OnCompleteInertia(speed * TrickleSpeed, seconds * TrickleTime));
    }

    private void OnCompleteInertia(float speed, float delay) => Glide(speed, 0, delay).OnDone(CompleteMove);
}
