namespace Playhouse.Games.Cars;

/// <summary>Wheels in its water throw up drops and push waves along, the more the faster they are.</summary>
internal sealed class WadingWheels : Component, ITriggerStay
{
    internal WaterSurface _water = null!;
    internal ParticleEmitter _drops = null!;

    private const float DropsPerUnit = 1.2f;
    private const float WavePerSpeed = 0.15f;
    private const float HighestWave = 4;

    public void OnTriggerStay(Collider other)
    {
        if (other.Body is not { } wheel || !other.SceneObject.IsWheel())
            return;
        var speed = MathF.Abs(wheel.Velocity.X);
        var at = new Vector3(other.Transform.Position.X, _water.Line);
        _water.Wave(at, width: 2.5f, MathF.Min(HighestWave, speed * WavePerSpeed));
        _drops.EmitAt(at, (int)(speed * Clock.FrameTime * DropsPerUnit + Chance.Share()));
    }
}
