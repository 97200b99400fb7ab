namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A piece of the hall's magic. It waits, hidden, for its wand, and goes soon after the raccoon is done. Meanwhile it fills whatever
/// part of the hall is seen.
/// </summary>
public abstract class MenuMagicEffect : Component
{
    /// <summary>In units, half of the largest thing.</summary>
    private const float Margin = 3.5f;

    /// <summary>In seconds.</summary>
    internal float _disableCallDelay = 0.2f;

    private Tween? _delayedCallTween;

    /// <summary>What it begins with; null when somebody else begins and ends it.</summary>
    protected abstract ASignal? Wand { get; }

    protected bool IsLeaving => _delayedCallTween is { IsRunning: true };

    protected override void OnStart()
    {
        Hide();
        if (Wand is not { } wand)
            return;
        ListenUntilDestroyed(wand, InitObject);
        ListenUntilDestroyed(Signals.Get<HeroAnimationEndSignal>(), DisableObject);
    }

    public virtual void InitObject()
    {
        _delayedCallTween?.Kill();
        SceneObject.Active = true;
    }

    public virtual void DisableObject()
    {
        if (!SceneObject.Active)
            return;
        _delayedCallTween?.Kill();
        _delayedCallTween = Later(Hide, _disableCallDelay);
    }

    protected virtual void Hide() => SceneObject.Active = false;

    /// <summary>Moves a place of the hall's middle to the part that is seen now.</summary>
    protected static Vector3 InView(Vector3 place) => place + new Vector3(Camera.Main!.Transform.Position.X, 0);

    /// <summary>The hall was panned away from this place, far enough that nothing is seen of what stands there.</summary>
    protected static bool IsLeftBehind(Vector3 place)
    {
        var camera = Camera.Main!;
        return MathF.Abs(place.X - camera.Transform.Position.X) > camera.HalfWidth + Margin;
    }

    /// <summary>In real time, also while its object is inactive.</summary>
    protected Tween Later(Action action, float seconds) => Tweens.Call(seconds, action).InRealTime().BoundTo(this);
}
