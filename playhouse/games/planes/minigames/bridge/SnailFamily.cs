namespace Playhouse.Games.Planes;

/// <summary>Waits in its car before the gap, and drives over the bridge once it is complete.</summary>
internal sealed class SnailFamily : Component
{
    internal Animator _animator = null!;
    internal SoundSource _engine = null!;
    internal SoundClip _toot = null!;

    public const string Cheers = "Cheers";

    /// <summary>Seconds for the way over the bridge.</summary>
    public const float Crossing = 3.4f;

    // From the middle of the picture to both sides.
    public const float WaitsAt = -6.25f;
    private const float Unseen = 11.2f;

    private const float Arrival = 1.5f;

    private Sequence? _drive;

    protected override void OnDisable() => _drive?.Kill();

    /// <summary>Drives to the gap from the left, unless it waits there already.</summary>
    public void Arrive()
    {
        if (Transform.LocalPosition.X <= WaitsAt + 0.01f)
            return;
        SetX(-Unseen);
        Drive(WaitsAt, Arrival, Ease.OutSine);
    }

    public void Cross()
    {
        _animator.Set(Cheers);
        _toot.PlayOnce();
        Drive(Unseen, Crossing, Ease.InOutSine);
    }

    /// <summary>Stands before the gap at once, as before the first bridge.</summary>
    public void WaitAgain()
    {
        _drive?.Kill();
        _engine.Stop();
        SetX(WaitsAt);
    }

    private void Drive(float x, float seconds, Ease ease)
    {
        _drive?.Kill();
        _engine.Play();
        _drive = new Sequence().Append(Transform.MoveLocalXTo(x, seconds).Ease(ease)).Call(_engine.Stop);
    }

    private void SetX(float x) => Transform.LocalPosition = Transform.LocalPosition with { X = x };
}
