/*
 * Places a bow wave ahead of the boat and a trail behind it, and sets their rates from speed and
 * depth. The base class holds the CanPool flag that OnFrame waits for, and switches the emitters'
 * objects along with it.
 */
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>The bow wave and the trail of a boat, which change places when it goes backwards.</summary>
public sealed class BoatWaterParticles : BoatWaterEffect
{
    internal ParticleEmitter _waterParticles = null!;

    /// <summary>Stays behind, at the other end.</summary>
    internal ParticleEmitter _trail = null!;
    internal float _rightSidePositionX = 2;
    internal float _leftSidePositionX = -2;

    private const float DropsPerUnit = 3;
    private const float MovingSpeed = 1;

    /// <summary>A boat that is deeper raises no bow wave.</summary>
    private const float DeepestWave = 0.6f;

    private BoatDrag _boat = null!;

    private protected override ReadOnlySpan<ParticleEmitter> Emitters => new[] { _waterParticles, _trail };

    protected override void OnWake() => _boat = SceneObject.GetAbove<BoatDrag>()!;

    protected override void OnStart()
    {
        // The base subscribes DisablePooling to the start of a scene load; without this call the
        // effect would not end there.
        base.OnStart();
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, InitializeParticles);
    }

    protected override void OnFrame()
    {
        if (!CanPool)
            return;
        var speed = _boat.rigid.Velocity.X;
        // Positive below the surface, so a boat in the air has a negative depth and both rates are
        // 0.
        var depth = -BoatFloat.HeightAboveWater(Transform.Position);
        var isMoving = MathF.Abs(speed) > MovingSpeed;
        var rate = depth > 0 && isMoving ? DropsPerUnit : 0;
        _trail.RatePerUnit = rate;
        // At depth 0.8 and speed 4 the trail gets 3 and the bow wave 0.
        _waterParticles.RatePerUnit = depth < DeepestWave ? rate : 0;
        if (!isMoving)
            return;
        var (ahead, behind) = speed > 0 ? (_rightSidePositionX, _leftSidePositionX) : (_leftSidePositionX, _rightSidePositionX);
        _waterParticles.Transform.LocalPosition = (ahead, 0, 0);
        // A negative X scale mirrors the wave for a boat going left.
        _waterParticles.Transform.Scale = new Vector3(MathF.Sign(speed), 1, 1);
        _trail.Transform.LocalPosition = (behind, 0, 0);
    }
}
