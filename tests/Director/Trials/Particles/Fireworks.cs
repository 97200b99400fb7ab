using Stage;

namespace Director.Trials;

/// <summary>A rocket for each tap, which bursts at the top of its way in a color of its own.</summary>
internal sealed class Fireworks : Component
{
    internal ParticleEmitter _rockets = null!;
    internal ParticleEmitter _tail = null!;
    internal ParticleEmitter _sparks = null!;
    internal Color[] _colors = [];
    internal SoundClip? _bang;

    private int _shots;

    public void Launch(Vector3 to)
    {
        // It starts that much lower, and its life ends when it has risen so far.
        _rockets.EmitAt(to - new Vector3(0, 3.6f), 1);
        _rockets.Particles[^1].Color = _colors[_shots++ % _colors.Length];
    }

    protected internal override void OnLateFrame()
    {
        foreach (ref readonly var rocket in _rockets.Particles)
        {
            _tail.EmitAt(rocket.Position, 1);
            if (rocket.Age + Clock.FrameTime < rocket.Life)
                continue;
            _sparks.StartColor = (rocket.Color, Color.Lerp(rocket.Color, Color.White, 0.3f));
            _sparks.EmitAt(rocket.Position, 90);
            _bang?.PlayOnce();
        }
    }
}
