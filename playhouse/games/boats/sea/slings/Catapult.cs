using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>
/// An elastic band that every boat pushes along. One that a finger pushes into it flies back as soon as it is let go, and one that sails or
/// is led on slips through: then the band is behind it, and can be drawn from there.
/// </summary>
public sealed class Catapult : Component, ITriggerEnter, ITriggerExit
{
    /// <summary>The animator's number "Bend" at rest.</summary>
    internal const float Straight = 0.5f;

    /// <summary>How much that number changes for a boat whose middle is at the band.</summary>
    internal const float Bend = 0.2f;

    internal Animator anim = null!;

    /// <summary>Where the band is tied.</summary>
    internal SceneObject root = null!;
    internal ParticleEmitter _particleSystem = null!;

    /// <summary>Units a second: a faster boat rushes past.</summary>
    internal float maxSpeed = 18;

    /// <summary>Units a second, across and up, that a band gives ahead when it is drawn all the way.</summary>
    internal Vector2 _throw = (20, 10);

    /// <summary>Units a second, across and up, that it gives back to where the trip began: a hop that stays in the picture.</summary>
    internal Vector2 _throwBack = (5, 10);

    /// <summary>The force with which a band that is drawn all the way pulls a boat that it will throw ahead.</summary>
    internal float _pull = 44;

    /// <summary>The force that holds back a boat on its way ahead, which a finger leads through.</summary>
    internal float _pullBack = 30;

    /// <summary>The force that slows a boat down, for each unit a second.</summary>
    internal float _toughness = 9;
    internal readonly SceneEvent _onThrow = new();

    private const float BendEasing = 0.3f;
    private const float SettleSeconds = 2;

    /// <summary>Half lengths of the boat by which it has drawn the band all the way. The hero isn't behind a post yet.</summary>
    private const float FullyDrawn = 0.7f;

    /// <summary>Half lengths of the boat at which the band slips over it: its middle is past the posts.</summary>
    private const float Slipping = 1.4f;

    /// <summary>Half lengths of the boat that a finger must push it. A tap moves it less.</summary>
    private const float MinWay = 0.25f;

    /// <summary>The share of a throw that a boat gets which has hardly touched the band.</summary>
    private const float MinPower = 0.5f;
    private const float MinParticleForce = 1.5f;

    private static readonly NameId _draw = "Draw";
    private static readonly NameId _bend = "Bend";

    private Sound? play;

    /// <summary>The one in the band.</summary>
    private BoatDrag? _boat;

    /// <summary>Half of its length.</summary>
    private float _offset;

    /// <summary>The least that it has pushed the band since a finger holds it.</summary>
    private float _minPushed;

    /// <summary>A finger draws the band with it.</summary>
    private bool _isDrawn;
    private Tween? _tween;

    public bool directionFromLeftToRight { get; private set; } = true;

    private float Way => directionFromLeftToRight ? 1 : -1;

    protected override void OnWake()
    {
        play = Get<Sound>();
        ListenUntilDestroyed(Island.onOpenAction, ResetCatapult);
    }

    protected override void OnStart() => ResetCatapult();

    protected override void OnStep()
    {
        if (_boat.Alive() is not { } boat)
            return;
        if (PushedBy(boat) >= Slipping)
            SlipOver(boat);
        if (!boat.isDraging)
        {
            if (_isDrawn)
                ApplyForce(PowerOf(boat));
            _minPushed = PushedBy(boat);
            return;
        }
        if (!_isDrawn && MathF.Abs(boat.rigid.Velocity.X) > maxSpeed)
            return;
        _minPushed = MathF.Min(_minPushed, PushedBy(boat));
        _isDrawn = PushedBy(boat) - _minPushed > MinWay;
        var pull = directionFromLeftToRight ? -_pullBack * FadingAt(PushedBy(boat)) : _pull * PowerOf(boat);
        boat.rigid.AddForce((pull - _toughness * boat.rigid.Velocity.X, 0));
    }

    protected override void OnFrame()
    {
        if (_boat.Alive() is { } boat)
            anim.Set(_bend, Calc.Lerp(anim.GetFloat(_bend), Straight + Way * Bend * PushedBy(boat), FrameEasing.ShareOf(BendEasing)));
    }

    protected override void OnPause(bool paused) => _isDrawn = false;

    protected override void OnDisable() => _boat = null;

    protected override void OnDestroy() => _tween?.Kill();

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsBoat.boatTag || BoatDrag.instance is not { } boat)
            return;
        _boat = boat;
        (_minPushed, _isDrawn) = (0, false);
        _offset = other.WorldBounds.Size.X / 2;
        directionFromLeftToRight = boat.Transform.Position.X < root.Transform.Position.X;
        _tween?.Kill();
        anim.Set(_draw, true);
    }

    public void OnTriggerExit(Collider other)
    {
        if (_boat != null && other.Alive()?.SceneObject.Tag == ConstantsBoat.boatTag)
            ResetCatapult();
    }

    /// <summary>The band springs back.</summary>
    public void ResetCatapult()
    {
        (_boat, _isDrawn) = (null, false);
        anim.Set(_draw, false);
        _tween?.Kill();
        _tween = Tweens.To(anim, static a => a.GetFloat(_bend), static (a, bend) => a.Set(_bend, bend), Straight, SettleSeconds)
            .Ease(Ease.OutElastic);
    }

    /// <summary>Throws the boat back to where it came from, and up.</summary>
    /// <param name="power">From 0 to 1, as far as the band is drawn.</param>
    public void ApplyForce(float power)
    {
        if (_boat.Alive() is not { } boat)
            return;
        var (x, y) = (directionFromLeftToRight ? _throwBack : _throw) * Calc.Lerp(MinPower, 1, power);
        x *= -Way;
        boat.rigid.Velocity = Vector2.Zero;
        boat.rigid.AddImpulse((x * boat.rigid.Mass, y * boat.rigid.Mass));
        _particleSystem.Force = ((MinParticleForce, x), (MinParticleForce, y));
        PlaySound();
        _particleSystem.Play();
        ResetCatapult();
        _onThrow.Raise();
    }

    public void PlaySound() => play?.PlaySoundClip2(0, volume: 1);

    private void SlipOver(BoatDrag boat)
    {
        directionFromLeftToRight = !directionFromLeftToRight;
        (_minPushed, _isDrawn) = (PushedBy(boat), false);
    }

    /// <summary>The share of its pull, which fades until it slips over the boat.</summary>
    private static float FadingAt(float pushed) => MathF.Min(pushed / FullyDrawn, (Slipping - pushed) / (Slipping - FullyDrawn));

    private float PowerOf(BoatDrag boat) => Calc.Clamp01(PushedBy(boat) / FullyDrawn);

    /// <summary>How far the boat's end has pushed the band, in half lengths of the boat: 0 as it touches it.</summary>
    private float PushedBy(BoatDrag boat) =>
        Calc.Clamp(1 + Way * (boat.Transform.Position.X - root.Transform.Position.X) / _offset, 0, Slipping);
}
