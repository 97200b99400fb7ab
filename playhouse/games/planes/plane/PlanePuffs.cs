/*
 * Builds two puff emitters on a plane and plays them as the flying state changes. AddTo makes
 * smoke at the exhaust and dust at wheel depth, hands both to players and adds the component last.
 * While enabled, it listens to the shared AirVehicleFlyingStateSignal, which
 * PlaneBehaviour.SetFlyingState dispatches, and Follow picks the player for the state.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Lets a plane smoke as its engine starts, and raise dust where its wheels come down.</summary>
internal sealed class PlanePuffs : Component
{
    private PlayParticles _start = null!;
    private AudioAndParticles _touchDown = null!;

    public static void AddTo(SceneObject plane, Figure figure)
    {
        var smoke = AddPuffs(figure.Part("exhaust"), "Smoke", at: default, way: ((-5, -2), (1, 4)));
        var dust = AddPuffs(figure.SceneObject, "Dust", at: (0, -PlaneBuilder.WheelDepth), way: ((-5, 1), (0.5f, 3)));
        var source = new SoundSource();
        var touchDown = new AudioAndParticles { _audio = Content.Sound("planes/touch-down"), _source = source, _particles = dust };
        plane.Add("Wheels", source, touchDown);
        var start = new PlayParticles { _particles = [smoke, dust] };
        plane.Add("Puffs", start);
        // Both players are set before the component is added, so Follow has them from the first
        // signal it hears.
        plane.Add(new PlanePuffs { _start = start, _touchDown = touchDown });
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<AirVehicleFlyingStateSignal>(), Follow);

    /// <summary>
    /// The engine's start plays smoke and dust together, a landing only the dust with its sound.
    /// Other states leave running puffs alone.
    /// </summary>
    private void Follow(AirVehicleFlyingState state)
    {
        if (state == AirVehicleFlyingState.StartEngine)
            _start.PlayAllParticles();
        else if (state == AirVehicleFlyingState.Landing)
            _touchDown.PlayAudioAndParticles();
    }

    /// <summary>Sizes and speeds are those of the drawing.</summary>
    private static ParticleEmitter AddPuffs(SceneObject part, string name, Vector3 at, MotionOverLife way)
    {
        // It waits for a player, and as it doesn't loop, each play comes to an end by itself.
        var puffs = new ParticleEmitter
        {
            Sprites = [Content.Art("planes/dust-puff")],
            PlayOnEnable = false,
            Loops = false,
            Order = PlaneTrail.Order,
            Shape = new BoxShape { Size = (2, 0.3f) },
            Duration = 0.7f,
            Burst = 3,
            Rate = 14,
            Life = (0.6f, 1.1f),
            Size = (1.4f, 2.6f),
            Turn = (0, 360),
            Velocity = way,
            SizeOverLife = Curve.Line((0, 0.4f), (1, 1.5f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 0.9f), (1, 0)] },
        };
        part.Add(name, at, puffs);
        return puffs;
    }
}
