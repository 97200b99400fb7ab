/*
 * Runs a jelly monster's meal by switching its parts on and off as their actions come in. In_Sight
 * readies the stretching and eating parts, Eat stores the plane and has it pulled in, and Timer_On
 * holds it and starts the liberator's timer. Touch_On may then let taps count. When the timer
 * ends, or Touch_Counter_Completed cuts it short, the liberator sends Release, and the monster
 * spits and goes back to watching. Parts send actions from within their own methods, so one
 * PerformAction call can run inside another.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>
/// A jelly monster: it stretches towards the plane, swallows it, and spits it out after a while, or as soon as the child has tickled it
/// three times.
/// </summary>
public sealed class JellyMonsterMediator : SoleComponent<JellyMonsterMediator>, IJellyMonsterMediator
{
    internal JellyMonsterMouth _mouth = null!;
    internal JellyMonsterScalling _scalling = null!;
    internal JellyMonsterTouchReaction _touchReaction = null!;

    private const string _jellyInTrigger = "JellyInTrigger";

    private static readonly NameId Eat = "Eat";
    private static readonly NameId Eject = "Eject";
    private static readonly NameId Mouth = "Mouth";
    private static readonly NameId Wiggle = "Wiggle";

    private JellyMonsterBodySurveillance _bodySurveillance = null!;
    private JellyMonsterEating _eating = null!;
    private JellyMonsterLiberator _liberator = null!;
    private JellyMonsterParticle _particle = null!;
    private Animator _jellyMonsterAnimator = null!;
    private JellyMonsterAction _prevAction;

    /// <summary>Null in a sky without one.</summary>
    public static JellyMonsterMediator? Instance => instance;

    /// <summary>The plane that was eaten.</summary>
    public PlaneHitTrigger? PlaneHitTrigger { get; private set; }

    /// <inheritdoc cref="PlaneHitTrigger"/>
    internal PlaneBehaviour? Plane => PlaneHitTrigger.Alive()?.planeBehaviour.Alive();

    /// <summary>Not while a plane is inside: it could touch what hangs there.</summary>
    public bool canBalloonPop { get; private set; } = true;

    protected override void OnWake()
    {
        Publish();
        _bodySurveillance = Get<JellyMonsterBodySurveillance>()!;
        _eating = Get<JellyMonsterEating>()!;
        _liberator = Get<JellyMonsterLiberator>()!;
        _particle = Get<JellyMonsterParticle>()!;
        _jellyMonsterAnimator = SceneObject.GetBelow<Animator>(Search.All)!;
    }

    protected override void OnEnable() => Watch();

    protected override void OnDisable()
    {
        // SpitOut is the other place that sets this back, and it doesn't run if the monster is
        // switched off in the middle of a meal.
        canBalloonPop = true;
        Plane?.Rescue(this);
    }

    public void PerformAction(JellyMonsterAction action)
    {
        switch (action)
        {
            case JellyMonsterAction.In_Sight:
                _scalling.Enabled = _eating.Enabled = true;
                break;
            case JellyMonsterAction.Eat:
                Swallow();
                break;
            case JellyMonsterAction.Touch_On:
                // Taps count only if the action just before was Timer_On, so a stalk that is down
                // before the plane is inside leaves them off.
                _touchReaction.Enabled = _prevAction == JellyMonsterAction.Timer_On;
                break;
            case JellyMonsterAction.Timer_On:
                Hold();
                break;
            case JellyMonsterAction.Wiggle:
                _jellyMonsterAnimator.Set(Wiggle);
                break;
            case JellyMonsterAction.Touch_Counter_Completed:
                // The timer already runs since Hold, and a second Notify makes the liberator
                // release at once.
                _liberator.Notify();
                break;
            case JellyMonsterAction.Release:
                SpitOut();
                break;
        }
        // Written last, so that the cases above still see the action before. After a release by
        // tickling it ends as Touch_Counter_Completed, since the inner Release call returns first.
        _prevAction = action;
    }

    private void Swallow()
    {
        _scalling.Notify();
        _jellyMonsterAnimator.Set(Mouth);
        _jellyMonsterAnimator.Set(Eat);
        // Must come before the eating part is notified, which reads the plane from here. The mouth
        // forgets its own reference when it is switched on again, while this one stays until the
        // next meal.
        PlaneHitTrigger = _mouth.PlaneHitTrigger;
        _mouth.Enabled = false;
        _eating.Notify();
    }

    private void Hold()
    {
        // Switching it on clears its timer flag, so the Notify below starts the timer and doesn't
        // release.
        _liberator.Enabled = true;
        canBalloonPop = false;
        HeroPlanes.instance?.SetHeroTrigger(_jellyInTrigger);
        // The mouth is off by now, but its stay events still keep the plane at its place.
        _mouth.Notify();
        _bodySurveillance.Notify();
        _bodySurveillance.Enabled = false;
        _liberator.Notify();
    }

    private void SpitOut()
    {
        // Switching the mouth on again ends its hold on the plane and starts its rest of 3
        // seconds. Switching the liberator off puts the sorting layers back.
        Watch();
        HeroPlanes.instance?.PlayStunAnimation();
        canBalloonPop = true;
        _jellyMonsterAnimator.Set(Mouth);
        _jellyMonsterAnimator.Set(Eject);
        if (Plane is { } plane)
            _particle.SetParticle(plane.Orientation);
    }

    private void Watch()
    {
        _scalling.Enabled = _liberator.Enabled = _touchReaction.Enabled = false;
        _bodySurveillance.Enabled = _mouth.Enabled = true;
    }
}
