namespace Playhouse.Shell;

/// <summary>Lets an island sleep: it lies behind haze, and its animation is slow.</summary>
internal sealed class IslandMist : Component
{
    internal ClipPlayer _animation = null!;

    /// <summary>The pictures that the haze covers.</summary>
    internal SceneObject[] _pictures = [];

    private const float Haze = 0.43f;
    private const float SleepingSpeed = 0.3f;
    private const float EaseTime = 0.35f;

    /// <summary>Nearer than this, it jumps to its goal.</summary>
    private const float SnapDistance = 0.003f;

    private static readonly NameId _color = "_Color";
    private static readonly Color _white = Color.Parse("#d8eefa");

    private readonly Material _haze = new(Shaders.Haze);
    private bool _isFresh;
    private float _depth;
    private float _speed;

    /// <summary>How deep it sleeps, 0 to 1; it gets there gently.</summary>
    public float Goal { get; set; }

    // What changed out of sight needs no transition.
    protected override void OnEnable() => _isFresh = true;

    protected override void OnLateFrame()
    {
        if (_depth != Goal)
            Show(_isFresh ? Goal : Approach());
        _isFresh = false;
    }

    private float Approach()
    {
        var next = Calc.Damp(_depth, Goal, ref _speed, EaseTime, Clock.FrameTime);
        return MathF.Abs(next - Goal) < SnapDistance ? Goal : next;
    }

    private void Show(float depth)
    {
        if (depth > 0 != _depth > 0)
            Cover(depth > 0 ? _haze : null);
        _depth = depth;
        _haze.SetColor(_color, _white.WithAlpha(Haze * depth));
        _animation.Speed = Calc.Lerp(1, SleepingSpeed, depth);
    }

    private void Cover(Material? material)
    {
        foreach (var picture in _pictures)
            foreach (var renderer in picture.GetAllBelow<SpriteRenderer>(Search.All))
                renderer.Material = material;
    }
}
