namespace Playhouse.Games.Boats;

/// <summary>Jumps on the trampoline as long as nobody else does, and otherwise watches from its own place.</summary>
public sealed class TrampolineChick : Component
{
    /// <summary>Where it jumps, and where it watches.</summary>
    internal Vector2 _cloth;
    internal Vector2 _home;
    internal float _jumpHeight = 2.2f;

    /// <summary>There it is seen from afar.</summary>
    internal float _sizeOnCloth = 1.5f;

    // Seconds.
    private const float JumpTime = 0.8f;
    private const float WayTime = 0.7f;
    private const float HopTime = 0.35f;

    private const float HopHeight = 0.5f;

    private bool _isWatching;

    protected override void OnFrame()
    {
        if (_isWatching)
            return;
        var share = Clock.Time / JumpTime % 1;
        Transform.LocalPosition = _cloth + (0, _jumpHeight * 4 * share * (1 - share));
        // It is pressed together where it touches the cloth.
        var height = 1 + 0.3f * MathF.Min(MathF.Sin(share * MathF.PI) - 0.5f, 0.2f);
        Transform.Scale = new Vector3(_sizeOnCloth / height, _sizeOnCloth * height, 1);
    }

    public void Watch()
    {
        _isWatching = true;
        Transform.Scale = Vector3.One;
        Transform.JumpLocalTo(_home, _jumpHeight, 1, WayTime);
    }

    public void PlayOn()
    {
        Tweens.Kill(Transform);
        _isWatching = false;
    }

    /// <summary>For joy, or because it was touched.</summary>
    public void Hop()
    {
        Tweens.Kill(Transform);
        Transform.LocalPosition = _home;
        Transform.JumpLocalTo(_home, HopHeight, 2, 2 * HopTime);
    }
}
