namespace Playhouse.Games.Cars;

/// <summary>Birds fly up when the car comes, and each post of the bridge whooshes past a quick one.</summary>
public sealed class BridgeSounds : Component, ITriggerEnter, ITriggerStay
{
    internal SoundClip? birds;
    internal float birdsVol = 0.7f;
    internal SoundClip? columnPass;
    internal float columnsVol = 0.8f;
    internal float minCarSpeed = 25;

    /// <summary>Seconds between two posts.</summary>
    internal float delay = 0.25f;

    private SoundSource _birds = null!;
    private SoundSource _columns = null!;
    private Body? _car;
    private float _lastTime;

    protected override void OnWake()
    {
        _birds = SceneObject.Add(new SoundSource { Clip = birds, Volume = birdsVol });
        _columns = SceneObject.Add(new SoundSource { Volume = columnsVol });
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsCars.Car)
            return;
        // Its wheels come one after the other.
        if (!_birds.IsPlaying)
            _birds.Play();
        _car ??= other.SceneObject.Get<Body>();
    }

    public void OnTriggerStay(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsCars.Car || Clock.Time <= _lastTime + delay
            || _car.Alive() is not { } car || MathF.Abs(car.Velocity.X) < minCarSpeed)
            return;
        _columns.PlayOnce(columnPass);
        _lastTime = Clock.Time;
    }
}
