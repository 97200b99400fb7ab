/*
 * Show disables the pointers and brings the canvas in; Hide takes it out, and End then deactivates
 * it and gives the pointers back. _visibleCounter never exceeds 1, so calls don't nest: one
 * finished Hide ends the cover, however many times Show was called. The dance has its own tween,
 * which runs from enabling to disabling, while fades carry the Opacity tag so that a new one
 * replaces the old without stopping the dots.
 */
using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A canvas with dancing dots that covers what loads, and keeps fingers from it.</summary>
public sealed class LoadingScreen : Component
{
    private const string Opacity = "opacity";
    private const float ShowSeconds = 0.5f;

    internal SceneObject canvas = null!;
    internal Image[] dots = [];

    /// <summary>Fades the canvas. Without one, it comes and goes at once.</summary>
    internal UiGroup? canvasGroup;
    internal AnimationType animationType;

    /// <summary>Seconds of one round of the dots' dance.</summary>
    internal float animationTime = 1;

    private int _visibleCounter;
    private bool _holdsPointers;
    private TweenUI.Base? _animationTween;

    public enum AnimationType
    {
        Scale,
        Rotate,
        Alpha,
    }

    protected override void OnEnable()
    {
        _animationTween?.Stop();
        // Rotate counts degrees, the others a share of one full wave. Both end where they began,
        // so the loop shows no seam.
        var round = TweenUI.Value(animationTime).To(animationType == AnimationType.Rotate ? 360 : 1);
        _animationTween = round.OnUpdate(MoverOf(animationType)).Loop.Start(this);
    }

    protected override void OnDisable()
    {
        _animationTween?.Stop();
        _animationTween = null;
    }

    protected override void OnDestroy()
    {
        TweenUI.Stop(this);
        // If it is destroyed while it covers, no End follows, and the pointers would stay
        // disabled.
        ReleasePointers();
    }

    public void Show(Action? onComplete)
    {
        // Already showing: the callback runs at once, without waiting for a fade.
        if (_visibleCounter >= 1)
        {
            onComplete?.Invoke();
            return;
        }
        _visibleCounter++;
        // Remembers whether the pointers were on, so that pointers disabled by someone else aren't
        // enabled at the end.
        _holdsPointers = Pointers.Enabled;
        Pointers.Enabled = false;
        if (canvasGroup == null)
        {
            canvas.Active = true;
            onComplete?.Invoke();
            return;
        }
        // Only a hidden canvas starts from 0; one that is already active fades on from its present
        // alpha.
        if (!canvas.Active)
        {
            canvas.Active = true;
            canvasGroup.Alpha = 0;
        }
        FadeCanvas(1, onComplete, ShowSeconds, 0);
    }

    public void Hide(float time, float delay)
    {
        // A canvas that is active without a Show can still be hidden. The counter is 0 then, and
        // End keeps it from falling below.
        if (_visibleCounter <= 0 && !canvas.ActiveInTree)
            return;
        if (canvasGroup == null || !canvas.Active)
            End();
        else
            FadeCanvas(0, null, time, delay);
    }

    /// <summary>
    /// Needs a canvasGroup, which Show and Hide check before they call it. A target of 0 also ends
    /// the cover, before the callback runs.
    /// </summary>
    public void FadeCanvas(float targetOpacity, Action? onComplete, float time, float delay)
    {
        TweenUI.Stop(this, Opacity);
        var group = canvasGroup!;
        TweenUI.Value(time, delay).From(group.Alpha).To(targetOpacity).OnUpdate(alpha => group.Alpha = alpha).OnComplete(() =>
        {
            if (targetOpacity == 0)
                End();
            onComplete?.Invoke();
        }).Tags(Opacity).Start(this);
    }

    private void End()
    {
        canvas.Active = false;
        ReleasePointers();
        _visibleCounter = Math.Max(0, _visibleCounter - 1);
    }

    private void ReleasePointers()
    {
        if (_holdsPointers)
            Pointers.Enabled = true;
        _holdsPointers = false;
    }

    private Action<float> MoverOf(AnimationType type) => type switch
    {
        AnimationType.Rotate => Turn,
        AnimationType.Scale => Swell,
        AnimationType.Alpha => Shimmer,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "The dots know no such dance"),
    };

    private void Turn(float angle)
    {
        foreach (var dot in dots)
            dot.Transform.Angle = -angle;
    }

    private void Swell(float round)
    {
        Shimmer(round);
        // The wave adds 0 to 0.75, so a dot swells between 0.5 and 1.25 of full size.
        for (var i = 0; i < dots.Length; i++)
            dots[i].Transform.Scale = Vector3.One with { X = Wave(i, round) + 0.5f, Y = Wave(i, round) + 0.5f };
    }

    private void Shimmer(float round)
    {
        for (var i = 0; i < dots.Length; i++)
            dots[i].Color = dots[i].Color.WithAlpha(Wave(i, round) + 0.25f);
    }

    /// <summary>The height, from 0 to 0.75, of a wave that runs along the row of dots.</summary>
    private float Wave(int dot, float round) =>
        (0.5f * MathF.Cos(MathF.Tau * ((float)dot / dots.Length + round)) + 0.5f) * 0.75f;
}
