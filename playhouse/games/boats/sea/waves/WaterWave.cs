/*
 * Moves its object over a fixed distance in duration seconds and stirs the water at its place in
 * each step. After a run it rests for interval seconds, then begins again at the start. With an
 * ObjectView on the object, it is enabled and disabled as it enters and leaves the view.
 */
namespace Playhouse.Games.Boats;

/// <summary>A wave that wanders over the water, rests, and begins anew.</summary>
public sealed class WaterWave : Component
{
    internal WaterSurface water = null!;

    /// <summary>Its way; a negative one goes to the left.</summary>
    internal float distance = -10;
    internal float duration = 3;
    internal float interval = 3;
    internal float width = 2;
    internal float velocity = 4;

    private const float Spread = 2;

    private Vector3 _startPosition;
    private Vector3 _endPosition;
    private float _elapsed;
    private bool _wait;

    protected override void OnWake()
    {
        if (Get<ObjectView>() is not { } view)
            return;
        view.CallWhenIn.Add(() => Enabled = true);
        view.CallWhenOut.Add(() => Enabled = false);
    }

    protected override void OnStart()
    {
        _startPosition = Transform.Position;
        _endPosition = _startPosition + (distance, 0, 0);
    }

    protected override void OnStep()
    {
        if (_wait)
            return;
        if (_elapsed > duration)
        {
            _elapsed = 0;
            _wait = true;
            this.Timeout(interval, () => _wait = false);
        }
        // The step that ends a run goes on to here, so the wave is back near its start before it
        // rests.
        _elapsed += Clock.FrameTime;
        Transform.Position = Calc.Lerp(_startPosition, _endPosition, _elapsed / duration);
        water.Wave(Transform.Position, width, velocity);
    }

    protected override void OnDisable() => _wait = false;

    /// <summary>Half as strong, and a little to the side.</summary>
    public void SetWeaker()
    {
        width /= 2;
        velocity /= 2;
        // The shift lasts only if this is called before OnStart, which takes the position as the
        // start of the way.
        Transform.Position += (Chance.Range(-Spread, Spread), 0, 0);
    }
}
