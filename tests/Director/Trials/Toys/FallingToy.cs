using Stage;

namespace Director.Trials.Toys;

/// <summary>Bounces back to the floor when it is let go, and can be caught on the way.</summary>
internal sealed class FallingToy : Toy
{
    internal SoundClip _bounce = null!;
    internal Transform _shadow = null!;

    // The ease meets the floor for the first time at this share of its length.
    private const float FirstBounce = 0.36f;

    private float Height => MathF.Max(0, Transform.Position.Y - _room.Y);

    protected override void OnStarted()
    {
        base.OnStarted();
        OnPointerDownHandle += () => moveTween?.Kill();
        OnPointerUpHandle += Fall;
    }

    protected internal override void OnLateFrame()
    {
        _shadow.Position = _shadow.Position.WithX(Transform.Position.X);
        _shadow.Scale = Vector3.One * (0.5f / (1 + Height * 0.15f));
    }

    private void Fall()
    {
        moveTween?.Kill();
        if (Height < 0.01f)
            return;
        var seconds = MathF.Sqrt(Height) * 0.55f;
        moveTween = new Sequence()
            .Append(Transform.MoveYTo(_room.Y, seconds).Ease(Ease.OutBounce))
            .Join(Tweens.Call(seconds * FirstBounce, () => _bounce.PlayOnce(0.5f)));
    }
}
