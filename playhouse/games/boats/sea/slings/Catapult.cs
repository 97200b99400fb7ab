using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>An elastic band: a boat that a finger pushes into it flies back as soon as it is let go.</summary>
public sealed class Catapult : Component, ITriggerEnter, ITriggerExit
{
    internal Animator anim = null!;

    /// <summary>Where the band is tied.</summary>
    internal SceneObject root = null!;
    internal ParticleEmitter _particleSystem = null!;

    /// <summary>Units a second: a faster boat rushes past.</summary>
    internal float maxSpeed = 10;

    // Of "Bend", which is in the middle at rest.
    private const float Straight = 0.5f;
    private const float MostBent = 0.2f;
    private const float BendEasing = 0.1f;
    private const float SettleSeconds = 2;

    /// <summary>Of a band that is drawn all the way.</summary>
    private static readonly Vector2 _throw = (40, 30);
    private const float LeastParticleForce = 1.5f;

    private static readonly NameId _draw = "Draw";
    private static readonly NameId _bend = "Bend";

    private Sound? play;
    private SceneObject? _boat;
    private Body? _boatBody;
    private float _boatSize;
    private float _offset;
    private Tween? _tween;

    public bool directionFromLeftToRight { get; private set; } = true;

    protected override void OnStart()
    {
        play = Get<Sound>();
        ResetCatapult();
    }

    protected override void OnFrame()
    {
        if (!anim.GetBool(_draw) || _boat.Alive() is not { } boat)
            return;
        var power = PowerOf(boat.Transform.Position.X);
        var goal = Straight + (directionFromLeftToRight ? MostBent : -MostBent) * power;
        anim.Set(_bend, Calc.Lerp(anim.GetFloat(_bend), goal, FrameEasing.ShareOf(BendEasing)));
        if (BoatDrag.instance is not { isDraging: true })
            ApplyForce(power);
    }

    protected override void OnDestroy() => _tween?.Kill();

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsBoat.boatTag || BoatDrag.instance is not { } drag)
            return;
        (_boat, _boatBody) = (other.SceneObject, drag.rigid);
        if (MathF.Abs(_boatBody.Velocity.X) > maxSpeed)
            return;
        directionFromLeftToRight = _boatBody.Velocity.X > 0;
        if (!drag.isDraging)
            return;
        _tween?.Kill();
        anim.Set(_draw, true);
        _boatSize = other.WorldBounds.Size.X;
        _offset = _boatSize / 2;
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.boatTag)
            ResetCatapult();
    }

    /// <summary>The band springs back.</summary>
    public void ResetCatapult()
    {
        anim.Set(_draw, false);
        _tween?.Kill();
        _tween = Tweens.To(anim, static a => a.GetFloat(_bend), static (a, bend) => a.Set(_bend, bend), Straight, SettleSeconds)
            .Ease(Ease.OutElastic);
    }

    /// <summary>Throws the boat back to where it came from, and up.</summary>
    public void ApplyForce(float power)
    {
        var (x, y) = _throw * MathF.Abs(power);
        if (directionFromLeftToRight)
            x = -x;
        _boatBody.Alive()?.AddImpulse((x, y));
        _particleSystem.Force = ((LeastParticleForce, x), (LeastParticleForce, y));
        PlaySound();
        _particleSystem.Play();
        ResetCatapult();
    }

    public void PlaySound() => play?.PlaySoundClip2(0, volume: 1);

    private float PowerOf(float boat)
    {
        var band = root.Transform.Position.X;
        return directionFromLeftToRight
            ? Calc.InverseLerp(boat - _offset, band, boat)
            : 1 - Calc.InverseLerp(band, boat + _offset, boat);
    }
}
