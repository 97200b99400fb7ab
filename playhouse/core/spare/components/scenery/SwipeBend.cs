namespace Playhouse.Core;

/// <summary>
/// A flower or a lamp that lags behind when it is moved sideways, and swings back. Its animator blends by a number from 0, bent to
/// the left, over 0.5, straight, to 1.
/// </summary>
public sealed class SwipeBend : Component
{
    internal float _movementThreshold = 1;
    internal float _bendThreshold = 0.5f;
    internal float _forwardDuration = 0.4f;
    internal float _backwardDuration = 0.8f;
    internal string _animatorIsMoved = "IsMoved";
    internal string _animatorBend = "Bend";

    // Bent by less than this, it is straight again.
    private const float MinBend = 0.1f;

    private Animator? _animator;
    private float _lastObjectPosition;
    private float _currnetBend;
    private Coroutine? _bendAnimation;

    protected override void OnEnable()
    {
        // A bend ends half way when its object is switched off.
        if (_bendAnimation is { IsRunning: false })
            Straighten();
    }

    protected override void OnStart()
    {
        _animator = Get<Animator>();
        if (_animator == null)
        {
            Log.Error($"Animator not founded: {SceneObject.Name}");
            Enabled = false;
            return;
        }
        Straighten();
        _lastObjectPosition = Transform.Position.X;
    }

    protected override void OnFrame()
    {
        // Small ways add up until they are long enough.
        var offset = (_lastObjectPosition - Transform.Position.X) * _movementThreshold;
        if (offset == 0 || MathF.Abs(offset) < _bendThreshold)
            return;
        _lastObjectPosition = Transform.Position.X;
        Bend(offset, _forwardDuration);
    }

    private void Bend(float offset, float seconds)
    {
        _bendAnimation?.Stop();
        _bendAnimation = StartCoroutine(BendTo(Calc.Clamp(offset, -1, 1), seconds));
    }

    private IEnumerator<Wait> BendTo(float target, float seconds)
    {
        var (from, begin) = (_currnetBend, Clock.Time);
        for (var progress = 0f; progress < 1; progress = (Clock.Time - begin) / seconds)
        {
            // Without a duration it is there at once.
            _currnetBend = seconds > 0 ? Calc.Lerp(from, target, progress) : target;
            Show(isMoved: true);
            yield return Wait.EndOfFrame;
        }
        if (MathF.Abs(_currnetBend) > MinBend)
            Bend(0, _backwardDuration);
        else
            Straighten();
    }

    private void Straighten()
    {
        _bendAnimation?.Stop();
        _currnetBend = 0;
        Show(isMoved: false);
    }

    private void Show(bool isMoved)
    {
        _animator!.Set(_animatorIsMoved, isMoved);
        _animator.Set(_animatorBend, _currnetBend * 0.5f + 0.5f);
    }
}
