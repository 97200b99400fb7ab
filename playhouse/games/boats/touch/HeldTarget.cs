namespace Playhouse.Games.Boats;

/// <summary>A target that one finger at a time holds. However the touch ends, it is let go.</summary>
public abstract class HeldTarget : TouchTarget
{
    private const int Nobody = -1;

    private int _touchId = Nobody;

    /// <summary>A finger holds it.</summary>
    public bool IsTouchBegan => _touchId != Nobody;

    /// <summary>A small child's tap takes its time.</summary>
    public override float ClickSeconds => 0.4f;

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
        LetGo(screenPosition);
    }

    /// <summary>The finger draws it no farther, wherever it is.</summary>
    public void EndTouch()
    {
        if (IsTouchBegan)
            TouchEnded(Vector2.Zero, _touchId);
    }

    /// <summary>It is free for another finger, and nothing else happens.</summary>
    protected void ForgetTouch() => _touchId = Nobody;

    /// <returns>False refuses the finger.</returns>
    protected virtual bool Take(Vector2 screenPosition) => true;

    /// <summary>In every frame, also while the finger rests.</summary>
    protected virtual void Lead(Vector2 screenPosition) { }

    protected virtual void LetGo(Vector2 screenPosition) { }

    private protected static Vector2 ToWorld(Vector2 screenPosition) => Camera.Main!.ToWorld(screenPosition);
}
