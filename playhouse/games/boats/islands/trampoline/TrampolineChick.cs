namespace Playhouse.Games.Boats;

/// <summary>Jumps on the trampoline as long as nobody else does, and otherwise watches from its own place.</summary>
public sealed class TrampolineChick : Component
{
    /// <summary>Where it jumps.</summary>
    internal Vector2 _cloth;

    /// <summary>Where it watches.</summary>
    internal Vector2 _home;

    private const float JumpHeight = 2.2f;

    /// <summary>On the cloth it is larger than at home, so that it is seen from afar.</summary>
    private const float SizeOnCloth = 1.5f;

    // Seconds.
    private const float JumpTime = 0.8f;
    private const float WayTime = 0.7f;
    private const float HopTime = 0.35f;

    private const float HopHeight = 0.5f;

    // Its body is pressed together where it touches the cloth.
    private const float PressedHeight = 0.85f;
    private const float StretchedHeight = 1.06f;
    private const float StretchedFrom = 0.7f;

    private bool _isWatching;

    protected override void OnFrame()
    {
        if (_isWatching)
            return;
        var share = Clock.Time / JumpTime % 1;
        Transform.LocalPosition = _cloth + (0, JumpHeight * 4 * share * (1 - share));
        var height = Calc.Lerp(PressedHeight, StretchedHeight, MathF.Sin(share * MathF.PI) / StretchedFrom);
        Transform.Scale = new Vector3(SizeOnCloth / height, SizeOnCloth * height, 1);
    }

    public void Watch()
    {
        _isWatching = true;
        Transform.Scale = Vector3.One;
        Transform.JumpLocalTo(_home, JumpHeight, 1, WayTime);
    }

    public void PlayOn()
    {
        Tweens.Kill(Transform);
        _isWatching = false;
    }

    /// <summary>Hops at home, for joy or because it was touched.</summary>
    public void Hop()
    {
        Tweens.Kill(Transform);
        Transform.LocalPosition = _home;
        Transform.JumpLocalTo(_home, HopHeight, 2, 2 * HopTime);
    }
}
