namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A piece of the hall's magic. It waits, hidden, for its wand, begins in the part of the hall that is seen then, and goes soon after
/// the raccoon is done.
/// </summary>
public abstract class MenuMagicEffect : Component
{
    /// <summary>In seconds.</summary>
    internal float _disableCallDelay = 0.2f;

    private Vector3 _initialPosition;
    private Tween? _delayedCallTween;

    /// <summary>What it begins with; null when somebody else begins and ends it.</summary>
    protected abstract ASignal? Wand { get; }

    protected bool IsLeaving => _delayedCallTween is { IsRunning: true };

    protected override void OnStart()
    {
        _initialPosition = Transform.Position;
        Hide();
        if (Wand is not { } wand)
            return;
        wand.AddListener(InitObject);
        Signals.Get<HeroAnimationEndSignal>().AddListener(DisableObject);
    }

    protected override void OnDestroy()
    {
        if (Wand is not { } wand)
            return;
        wand.RemoveListener(InitObject);
        Signals.Get<HeroAnimationEndSignal>().RemoveListener(DisableObject);
    }

    public virtual void InitObject()
    {
        _delayedCallTween?.Kill();
        Transform.Position = InView(_initialPosition);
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

    /// <summary>Where a place of the hall's middle lies in the part that is seen now.</summary>
    protected static Vector3 InView(Vector3 place) => place + new Vector3(Camera.Main!.Transform.Position.X, 0);

    /// <summary>In real time, also while its object is inactive.</summary>
    protected Tween Later(Action action, float seconds) => Tweens.Call(seconds, action).InRealTime().BoundTo(this);
}
