/*
 * Builds a pepper mill that hangs on a joint and sheds pepper when shaken. The joint moves the
 * body, the ShakeDetector watches both, and each shake asks the pinch, which lets one through only
 * after PinchTime. A pinch emits grains twice over, some to be seen and some to hit guests and
 * whatever is on the seasoned layer.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Builds the pepper mill.</summary>
internal static class PepperMillFactory
{
    /// <summary>Strength of a shake, low enough for small hands.</summary>
    private const float Threshold = 70;

    /// <summary>Seconds between two pinches of pepper, however hard the mill is shaken.</summary>
    private const float PinchTime = 0.12f;
    /// <summary>
    /// For each of the two emitters, so a pinch lets out twice as many.
    /// </summary>
    private const int Grains = 6;

    public static PepperMill AddTo(SceneObject room, Cafe cafe, Vector2 at)
    {
        var thing = room.Add(Content.Figure("pepper-mill"), at);
        var group = thing.Add(new SortingGroup { Order = SoupSortingOrders.Mill });
        thing.Add(new CornerTouchFilter());
        thing.Add(new BoxCollider { Size = (1.4f, 2.2f), IsTrigger = true });
        StandingShadow.AddTo(thing, width: 1.3f, foot: (0.05f, -1));
        var player = thing.Add(new ClipPlayer());
        thing.WithTouchReaction(PepperMillAnimations.Shaken, "pick-up");

        var body = thing.Add(new Body { Mass = 1, Inertia = 1.2f, CenterOfMass = (0, 0), AngularDrag = 4 });
        // The anchor lies 0.35 above the center of mass, so the body swings below the point that
        // is led instead of only sliding along with it.
        var joint = thing.Add(new TargetJoint { Anchor = (0, 0.35f), Frequency = 16, Damping = 0.8f });
        var shakes = thing.Add(new ShakeDetector
        {
            _rigidBody2D = body,
            _targetJoint2D = joint,
            _thresholdShakeVelocity = Threshold,
        });
        var mill = thing.Add(new PepperMill
        {
            _body = body,
            _joint = joint,
            _shakes = shakes,
            _group = group,
            _wishes = cafe.Wishes,
        });
        // Detector and mill refer to each other, so this link can be made only when both exist.
        shakes._filter = mill;
        AddPepper(thing, shakes, player);
        thing.OnClick(_ => mill.FlyToGuest());
        return mill;
    }

    private static void AddPepper(SceneObject thing, ShakeDetector shakes, ClipPlayer player)
    {
        var hole = thing.Get<Figure>()!.Part("hole");
        var seen = SoupParticles.Pepper();
        var felt = SoupParticles.Pepper();
        felt.HitLayers = 1 << Layers.Guests | 1 << Layers.Seasoned;
        hole.Add("Seen", seen);
        // The detector sits on the object of the felt grains, so it hears of their hits and not of
        // the seen ones.
        var hits = hole.Add("Felt", felt).Add(new ParticleCollisionDetector());
        var sneeze = hole.Add(new SneezeReactionDispatcher());
        var spice = hole.Add(new SoupSpiceScaleAllower());
        hits._collided.Add(hit => sneeze.React(hit.Get<Collider>()));
        hits._collided.Add(spice.SetToScale);

        // Shakes that come sooner than PinchTime after a pinch are dropped: at 0.12 seconds there
        // are at most about eight pinches in a second.
        var pinch = thing.Add(new PermittedAction { _filter = thing.Add(new ByTimeRestriction { _delay = PinchTime }) });
        shakes._onShake.Add(pinch.DoAction);
        pinch._permittedEvent.Add(() =>
        {
            seen.Emit(Grains);
            felt.Emit(Grains);
            player.Play(PepperMillAnimations.Shaken);
            Content.Sound("pepper-shake").PlayOnce();
        });
    }
}
