using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The hero's mouth. It opens for what a finger holds before it, if that can be eaten.</summary>
public sealed class HeroEat : SoleComponent<HeroEat>, ITriggerStay, ITriggerExit
{
    /// <summary>He can't eat under water, nor before and after the trip.</summary>
    internal bool isActive = true;
    internal Transform mouthPosition = null!;
    internal Collider eatCollider = null!;
    internal Hero _hero = null!;

    private const float ChewDelay = 0.25f;
    private const float CloseSeconds = 1;
    private const float ArgueSeconds = 1;
    private const float JumpSeconds = 0.5f;
    private const float ShrinkSeconds = 0.7f;
    private const float ReturnSeconds = 0.3f;

    /// <summary>The scale of what is held at his mouth: at its full size it would hide his face.</summary>
    private const float BiteScale = 0.5f;

    /// <summary>The sorting order of what he eats.</summary>
    private const int BeforeFace = 5;

    /// <summary>Units a second. What is slower hasn't left his mouth: the boat has slid away from it.</summary>
    private const float Still = 1;

    /// <summary>Units from where the boat slid away at which food counts as taken away.</summary>
    private const float TakenAway = 0.5f;

    private static readonly NameId _isOpenMouth = "isOpenMouth";
    private static readonly NameId _isFearing = "isFearing";
    private static readonly NameId _cake = "Cake";

    private bool _isEating;

    /// <summary>Something is on its way into his mouth.</summary>
    private bool _isChewing;
    private bool _isArguing;
    private ObjectDrag? _food;

    /// <summary>Held at his mouth, though he can't eat it.</summary>
    private ObjectDrag? _refused;

    /// <summary>Where a finger held food still as the boat slid away from it.</summary>
    private Vector2? _leftAt;

    /// <summary>He chews, or his mouth is open for something.</summary>
    public bool isEating => _isEating;

    public bool HasEaten { get; private set; }

    /// <summary>What a finger holds at his mouth.</summary>
    public ObjectDrag? entered { get => field.Alive(); set; }

    protected override void OnWake() => Publish();

    protected override void OnFrame()
    {
        Stow();
        if (_leftAt is { } place && entered is { } held && Vector2.Distance(held.Transform.Position, place) > TakenAway)
            Forget(held);
        // What he waited for may be gone.
        if (entered == null && !_isChewing && _hero.heroAnimation.GetBool(_isOpenMouth))
            Mouth(false);
        if (entered is not { IsTouching: false } thing || !CanEat())
            return;
        entered = null;
        if (thing.isDroppedToBoat)
        {
            thing.IsEating = false;
            Mouth(false);
            return;
        }
        _isChewing = true;
        Delay(Chew, ChewDelay);
        Eat(thing);
    }

    protected override void OnDisable() => Swallow();

    public void OnTriggerStay(Collider other)
    {
        if (!isActive || entered != null || _isEating || _isArguing || _hero.heroAnimation.GetBool(_isFearing))
            return;
        if (other.Alive()?.Get<ObjectDrag>() is not { IsOffered: true } thing)
            return;
        thing.SetScale(BiteScale, ReturnSeconds);
        if (thing.IsEatable)
        {
            entered = thing;
            _leftAt = null;
            thing.IsEating = true;
            Mouth(true);
            return;
        }
        _isArguing = true;
        _refused = thing;
        _hero.PlayAnimation(_hero.no);
        Delay(() => _isArguing = false, ArgueSeconds);
    }

    public void OnTriggerExit(Collider other)
    {
        if (_refused.Alive() is { } toy && other.Alive()?.Get<ObjectDrag>() == toy)
        {
            toy.SetScale(1, ReturnSeconds);
            _refused = null;
        }
        if (entered is not { } thing || other.Alive()?.Get<ObjectDrag>() != thing)
            return;
        if (thing is { IsTouching: true, rigid.Velocity.Length: < Still })
            _leftAt = thing.Transform.Position;
        else
            Forget(thing);
    }

    public bool CanEat() => !_hero.isUnderWater && !_hero.heroAnimation.IsIn(_cake);

    public void Mouth(bool open)
    {
        _hero.SetBoolAnimation(_isOpenMouth, open);
        if (open)
            _isEating = true;
        else
            Delay(() => _isEating = false, CloseSeconds);
    }

    public void Eat(ObjectDrag thing)
    {
        _food = thing;
        thing.Transform.SetParent(_hero.Transform);
        thing.Stop();
        thing.SetInActive();
        thing.SetOrder(BeforeFace);
        if (thing.Get<SpriteRenderer>() is { Sprite: { } food })
            mouthPosition.SceneObject.Add(Crumbs.Make(food)).Destroy(Crumbs.Seconds);
        Tweens.Kill(thing.Transform);
        thing.Transform.JumpLocalTo(mouthPosition.LocalPosition, 1, 1, JumpSeconds);
        thing.SetScale(0, ShrinkSeconds, thing.SceneObject.Destroy);
    }

    public void ResetEating()
    {
        Swallow();
        _isArguing = false;
    }

    private void Forget(ObjectDrag thing)
    {
        thing.IsEating = false;
        thing.SetScale(1, ReturnSeconds);
        entered = null;
        Mouth(false);
    }

    /// <summary>What he doesn't eat, and nobody takes away again, he puts to the other things.</summary>
    private void Stow()
    {
        if (_refused.Alive() is not { IsTouching: false } thing)
            return;
        _refused = null;
        thing.SetScale(1, ReturnSeconds);
        if (thing is { isActive: true, canDropToBoat: true })
            DropToBoat.Instance?.DropIn(thing, withChase: false, DropToBoat.DropSeconds, DropToBoat.JumpPower);
    }

    /// <summary>He leaves the sea with an empty mouth: what would take food and crumbs away ends with the scene.</summary>
    private void Swallow()
    {
        _isEating = _isChewing = false;
        _food.Alive()?.SceneObject.Destroy();
        foreach (var crumbs in mouthPosition.Children)
            crumbs.SceneObject.Destroy();
    }

    private void Chew()
    {
        _hero.PlayAnimationFromBeginning(_hero.eat);
        Mouth(false);
        _isChewing = false;
        HasEaten = true;
        Content.Sound("munch").PlayOnce();
    }
}
