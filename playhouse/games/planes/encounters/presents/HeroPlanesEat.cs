using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The pilot's mouth. It opens as a present comes near, eats what can be eaten, and wants nothing of the rest.</summary>
public sealed class HeroPlanesEat : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    /// <summary>A part of the pilot's object.</summary>
    internal Transform MouthPosition = null!;

    /// <summary>From his mouth to where he is hit by what he refuses, in his own units.</summary>
    internal Vector3 _refusalOffset = (0.75f, 0.45f);

    // In seconds. He munches and licks his mouth until the first is over.
    private const float LaughAnimationDelay = 2.4f;
    private const float RefusalDelay = 0.9f;
    private const float HeroCloseMouthDelay = 0.8f;

    /// <summary>Seconds for the longest way to him.</summary>
    private const float _tweenGrabTime = 1;
    private const float MinGrabTime = 0.35f;

    /// <summary>Units a second, on a way that is shorter.</summary>
    private const float GrabSpeed = 2.5f;

    /// <summary>The share of that way after which he opens his mouth or says no.</summary>
    private const float AnswersAfter = 0.55f;

    /// <summary>How near to his mouth he takes it out of the hand, in units.</summary>
    private const float BiteReach = 1.4f;

    private const float _tweenRotationDegrees = 360;

    /// <summary>The share of its size that a thing which he doesn't eat keeps.</summary>
    private const float RefusedSize = 0.8f;

    private const string _openMouthTrigger = "OpenMouth";
    private const string _closeMouthTrigger = "CloseMouth";
    private const string _noTrigger = "No";
    private const string _eatTrigger = "Eat";
    private const string _surprise = "Wow";

    private HeroPlanes _hero = null!;
    private Vector3 _ediblePos;
    private Vector3 _nonEdiblePos;
    private bool _isMouthOpen;
    private bool _isArguing;
    private bool _presentMovingToMouth;
    private PresentContent? _present;
    private Sequence? _tween;

    protected override void OnWake()
    {
        _ediblePos = MouthPosition.LocalPosition;
        _nonEdiblePos = _ediblePos + _refusalOffset;
    }

    protected override void OnEnable()
    {
        Get<Collider>()!.Enabled = true;
        ListenUntilDisabled(Signals.Get<HeroPresentGrabSignal>(), GrabPresent);
        ListenUntilDisabled(Signals.Get<HeroReactToPresentSignal>(), LookAt);
    }

    protected override void OnStart()
    {
        if (SceneObject.GetAbove<HeroPlanes>() is { } hero)
        {
            _hero = hero;
            return;
        }
        Log.Error($"{SceneObject.Name} has no HeroPlanes above it, whose mouth it could be");
        Enabled = false;
    }

    /// <summary>Switches off its area, which would take the fingers that paint in the garage.</summary>
    protected override void OnDisable()
    {
        Get<Collider>()?.Enabled = false;
        ResetHeroPlanesEat();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (_isArguing || _isMouthOpen || PresentOf(other) is not { PresentMoving: true } present)
            return;
        CancelDelays(CloseMouth);
        if (present.Edible)
            OpenMouth(present);
        else
            Argue();
    }

    /// <summary>It may have been carried right to his mouth.</summary>
    public void OnTriggerStay(Collider other)
    {
        if (!_presentMovingToMouth && PresentOf(other) is { PresentMoving: true } present && DistanceTo(present) < BiteReach)
            present.GivePresent();
    }

    /// <summary>One that never arrives must not keep him waiting. Whatever else flies past him doesn't count.</summary>
    public void OnTriggerExit(Collider other)
    {
        if ((!_isArguing && !_isMouthOpen) || (other.Alive() != null && PresentOf(other) == null))
            return;
        CancelDelays(CloseMouth);
        Delay(CloseMouth, HeroCloseMouthDelay);
    }

    public void OpenMouth(PresentContent present)
    {
        if (_isMouthOpen || _presentMovingToMouth)
            return;
        _isMouthOpen = true;
        Gape(present);
    }

    /// <summary>Says no to a thing, once.</summary>
    public void Argue()
    {
        if (_isArguing)
            return;
        _isArguing = true;
        _hero.SetHeroTrigger(_noTrigger);
    }

    /// <summary>Closes his mouth, unless something is about to fly into it.</summary>
    public void CloseMouth()
    {
        if (_presentMovingToMouth)
            return;
        if (_isMouthOpen)
        {
            _hero.SetHeroTrigger(_closeMouthTrigger);
            _hero.DisableStalking();
        }
        _isMouthOpen = _isArguing = false;
    }

    /// <summary>Brings a present to him. He is done with the one before.</summary>
    public void GrabPresent(PresentContent? present)
    {
        if (present == null)
        {
            _hero.DisableStalking();
            return;
        }
        var wasOpen = _isMouthOpen;
        if (_present != present)
            ResetHeroPlanesEat();
        _present = present;
        _presentMovingToMouth = true;
        if (present.Edible && !wasOpen)
            Gape(present);
        present.Transform.SetParent(_hero.Transform);
        MovePresentToHero();
    }

    public void MovePresentToHero()
    {
        if (_present.Alive() is not { } present)
            return;
        var thing = present.Transform;
        var seconds = Calc.Clamp(DistanceTo(present) / GrabSpeed, MinGrabTime, _tweenGrabTime);
        _tween?.Kill();
        _tween = new Sequence()
            .Append(thing.TurnBy(_tweenRotationDegrees - Calc.AngleBetween(0, thing.Angle), seconds))
            .Join(thing.ScaleTo(present.Edible ? Vector3.Zero : thing.Scale * RefusedSize, seconds).Ease(Ease.InQuart))
            .Join(thing.MoveLocalTo(present.Edible ? _ediblePos : _nonEdiblePos, seconds).Ease(Ease.InSine))
            .Call(PlayHeroAnimations);
        _tween.InsertCall(seconds * AnswersAfter, present.Edible ? KeepMouthOpen : Argue);
    }

    /// <summary>Lets him eat or refuse the present that has reached him.</summary>
    public void PlayHeroAnimations()
    {
        _hero.DisableStalking();
        if (_present.Alive() is not { } present)
            return;
        _tween?.Kill();
        _tween = new Sequence();
        if (present.Edible)
        {
            _hero.SetHeroTrigger(_eatTrigger);
            _tween.Interval(LaughAnimationDelay).Call(_hero.PlayRandomLaughAnimation);
        }
        else
        {
            _tween.Interval(RefusalDelay).Call(_hero.PlayRandomLaughAnimation);
            if (present.Get<RejectedItem>() is { } way)
                _tween.Insert(0, way.Fly());
        }
        _tween.Call(ResetHeroPlanesEat);
    }

    /// <summary>Empties his mouth. What was in it goes back to where it came from.</summary>
    public void ResetHeroPlanesEat()
    {
        _tween?.Kill();
        CancelDelays(CloseMouth);
        _isMouthOpen = _isArguing = _presentMovingToMouth = false;
        var present = _present;
        _present = null;
        present.Alive()?.OnGrabCompleted();
    }

    private static PresentContent? PresentOf(Collider other) =>
        other.Get<SelectAHeroOnTouch>() == null ? null : other.SceneObject.GetAbove<PresentContent>();

    private float DistanceTo(PresentContent present) => ((Vector2)(present.Transform.Position - MouthPosition.Position)).Length;

    private void LookAt(PresentEdibility present)
    {
        if (_presentMovingToMouth)
            return;
        _hero.PlayAnimation(_surprise);
        _hero.EnableStalking(present.Transform);
    }

    private void KeepMouthOpen()
    {
        if (!_hero.heroAnimator.IsIn(_openMouthTrigger))
            _hero.SetHeroTrigger(_openMouthTrigger);
    }

    private void Gape(PresentContent present)
    {
        // One from before, for a mouth that had closed by itself, would close it at once.
        _hero.heroAnimator.Reset(_closeMouthTrigger);
        _hero.SetHeroTrigger(_openMouthTrigger);
        _hero.EnableStalking(present.Transform);
    }
}
