namespace Playhouse.Games.Planes;

/// <summary>A plant that grows as long as it rains on it, and begins anew at a touch.</summary>
public sealed class Growing : Component, ITriggerStay, IPointerDown
{
    /// <summary>How fast it grows, as a share of what is left, a second.</summary>
    internal float _growthSpeed = 0.25f;

    /// <summary>The state of its animator in which it begins anew.</summary>
    internal NameId _resetState = "Reset";

    /// <summary>The name of the object in which plants grow.</summary>
    internal const string Area = "GrowthArea";

    private static readonly NameId Growth = "growth";

    private Animator _animator = null!;
    private float _growth;

    protected override void OnWake() => _animator = SceneObject.GetBelow<Animator>()!;

    protected override void OnEnable() => Reset();

    public void OnTriggerStay(Collider other)
    {
        if (other.SceneObject.Name != Area)
            return;
        _growth = Calc.Lerp(_growth, 1, Calc.Clamp01(Clock.FrameTime * _growthSpeed));
        _animator.Set(Growth, _growth);
    }

    public void OnPointerDown(PointerEvent pointer) => Reset();

    public void Reset()
    {
        Log.Info("Reset");
        _growth = 0;
        _animator.Set(Growth, 0f);
        _animator.Play(_resetState);
    }
}
