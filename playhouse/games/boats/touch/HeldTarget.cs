namespace Playhouse.Games.Boats;

/// <summary>A touch target that one finger at a time holds. A pause, or switching the target off, ends the touch as well.</summary>
public abstract class HeldTarget : TouchTarget
{
    private const int Nobody = -1;

    private int _touchId = Nobody;

    /// <summary>A finger holds it.</summary>
    public bool IsTouchBegan => _touchId != Nobody;

    public override float ClickSeconds => HeldFinger.SlowClickDelayMax;

    protected override void OnDisable()
    {
        ForgetTouch();
        base.OnDisable();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            EndTouch();
    }

    public sealed override bool TouchBegan(Vector2 screenPosition, int fingerId)
    {
        if (IsTouchBegan || !Take(screenPosition))
            return false;
        _touchId = fingerId;
        return true;
    }

    public sealed override void TouchMoved(Vector2 screenPosition, int fingerId)
    {
        if (fingerId == _touchId)
            Lead(screenPosition);
    }

    public sealed override void TouchEnded(Vector2 screenPosition, int fingerId)
    {
        if (fingerId != _touchId)
            return;
        _touchId = Nobody;
        Release(screenPosition);
    }

    /// <summary>Lets go of the finger, as if that had been lifted.</summary>
    public void EndTouch()
    {
        if (IsTouchBegan)
            TouchEnded(Vector2.Zero, _touchId);
    }

    /// <summary>Takes the finger away without a call of <see cref="Release"/>.</summary>
    protected void ForgetTouch() => _touchId = Nobody;

    /// <returns>False refuses the finger.</returns>
    protected virtual bool Take(Vector2 screenPosition) => true;

    /// <summary>Called in every frame, also while the finger rests.</summary>
    protected virtual void Lead(Vector2 screenPosition) { }

    protected virtual void Release(Vector2 screenPosition) { }
}
