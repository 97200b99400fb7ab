/*
 * Picks one of three screen shapes from the main camera's aspect when it starts, then sets the
 * width of the emitter's box and the object's local X from the two fields for that shape.
 * CheckAspect can be called again to apply them anew, but it goes by the stored shape and doesn't
 * measure the camera.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>A shine of particles that is as wide, and as far to the side, as the screen's shape allows.</summary>
public sealed class GarageParticleShine : Component
{
    internal float _shapeX16_9 = 17;
    internal float _positionX16_9 = 695;
    internal float _shapeX4_3 = 10;
    internal float _positionX4_3 = 583;
    internal float _shapeX_19_5_9 = 10;
    internal float _positionX19_5_9 = 583;

    private ParticleEmitter _particleSystem = null!;

    internal ScreenType screenType { get; private set; }

    protected override void OnWake() => _particleSystem = Get<ParticleEmitter>()!;

    protected override void OnStart()
    {
        // The widest shape is tested first: 1920 x 1080 gives 1.78 and takes the second arm, 4:3
        // gives 1.33 and falls to the last.
        screenType = Camera.Main!.Aspect switch
        {
            > 2.1f => ScreenType.Type19_5x9,
            > 1.6f => ScreenType.Type16x9,
            _ => ScreenType.Type4x3,
        };
        CheckAspect();
    }

    public void PlayParticle() => _particleSystem.Play();

    public void CheckAspect()
    {
        if (screenType == ScreenType.Type4x3)
            ChangeParameters(_shapeX4_3, _positionX4_3);
        else if (screenType == ScreenType.Type16x9)
            ChangeParameters(_shapeX16_9, _positionX16_9);
        else
            ChangeParameters(_shapeX_19_5_9, _positionX19_5_9);
    }

    public void ChangeParameters(float shapeScale, float position)
    {
        // An emitter of another shape keeps its size, and only the object moves.
        if (_particleSystem.Shape is BoxShape area)
            area.Size = area.Size with { X = shapeScale, Z = 0 };
        Transform.LocalPosition = Transform.LocalPosition with { X = position, Z = 0 };
    }
}
