using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hangs in the pot, and brings soup to the bowl: by itself after a tap, or in the child's hand.</summary>
internal sealed class Ladle : Component
{
    internal Draggable _hand = null!;
    internal SortingGroup _group = null!;

    /// <summary>The only part that is seen while the ladle hangs in the pot.</summary>
    internal SceneObject _grip = null!;
    internal WaterlineMask _waterline = null!;

    /// <summary>The soup in it.</summary>
    internal SceneObject _soup = null!;
    internal ParticleEmitter _stream = null!;
    internal Pot _pot = null!;
    internal DishStand<Bowl> _bowls = null!;

    /// <summary>Permits while fingers can take the ladle.</summary>
    internal DefaultFilter _isFree = null!;

    private const float LiftTime = 0.2f;
    private const float WayTime = 0.3f;
    private const float PourTime = 0.45f;
    private const float PourAngle = 48;
    private const float Reach = 2.3f;

    /// <summary>Local y of the soup's surface, in the space of the floating food.</summary>
    private const float Depth = 0.15f;

    /// <summary>Place where the ladle tilts, counted from the foot of the bowl.</summary>
    private static readonly Vector2 _overBowl = (0.55f, 1.7f);
    private static readonly Vector2 _rim = (0, 1);

    private SceneObject _home = null!;
    private Vector3 _place;
    private float _angle;

    /// <summary>Whether it moves by itself.</summary>
    public bool IsAtWork => !_isFree.IsPermitted();

    /// <summary>Waits for vegetables that are still on their way into the pot.</summary>
    private Wait AllIsIn => Wait.While(() => _pot.IsExpecting);

    /// <summary>The bowl that it fills next.</summary>
    private Bowl Bowl => _bowls.Current;

    protected override void OnWake()
    {
        _home = SceneObject.Parent!;
        _place = Transform.LocalPosition;
        _angle = Transform.Angle;
        _soup.Active = false;
        _waterline._surface = (_place.X, Depth);
        _hand._pickedUp.Add(Lift);
        _hand._released.Add(_ => LetGo());
        _hand._slipped.Add(SlipBack);
    }

    public void Tap()
    {
        if (_pot.IsEmpty)
            _pot.MissFood();
        else if (Bowl.IsFull)
            Bowl._crockery.Beckon();
        else
            StartCoroutine(Bring());
    }

    /// <summary>Brings soup because the empty bowl was tapped, unless the ladle is at work or in a hand.</summary>
    public void Call()
    {
        if (!IsAtWork && !_hand.IsDragged)
            Tap();
    }

    /// <summary>Takes the ladle out of the pot, and draws it before everything else.</summary>
    private void Lift()
    {
        SceneObject.SetParent(_pot.SceneObject.Parent);
        _group.Order = SoupSortingOrders.Ladle;
        _waterline.Enabled = false;
        _soup.Active = !_pot.IsEmpty;
    }

    private void LetGo()
    {
        _hand.Stay();
        var isOverBowl = Vector2.Distance(Transform.Position, (Vector2)Bowl.Transform.Position + _rim) < Reach;
        if (isOverBowl && _pot.IsEmpty)
            _pot.MissFood();
        StartCoroutine(isOverBowl && !_pot.IsEmpty && !Bowl.IsFull ? Bring() : Return());
    }

    private IEnumerator<Wait> Bring()
    {
        LetFingersTake(false);
        Bowl.Await();
        yield return AllIsIn;
        Lift();
        if (Transform.Position.X < _home.Transform.Position.X + Reach)
            yield return Transform.MoveYTo(_home.Transform.Position.Y + 1.5f, LiftTime).Ease(Ease.OutSine);
        // Its handle leans away from the guest behind the bowl.
        Transform.TurnTo(PourAngle / 2, WayTime);
        yield return Transform.MoveTo((Vector2)Bowl.Transform.Position + _overBowl, WayTime).Ease(Ease.InOutSine);

        // More may have been thrown in meanwhile.
        yield return AllIsIn;
        Bowl.Fill(_pot, PourTime);
        Content.Sound("ladle-fill").PlayOnce();
        _stream.Restart();
        yield return Transform.TurnTo(PourAngle, PourTime / 3);
        yield return Wait.Seconds(PourTime * 2 / 3);
        _soup.Active = false;
        StartCoroutine(Return());
    }

    private IEnumerator<Wait> Return()
    {
        LetFingersTake(false);
        Vector2 place = _home.Transform.ToWorld(_place);
        Transform.TurnTo(_angle, WayTime);
        yield return Transform.MoveTo(place + (0, 1.3f), WayTime).Ease(Ease.InOutSine);
        DipIn();
        yield return Transform.MoveLocalTo(_place, LiftTime).Ease(Ease.InSine);
        _soup.Active = false;
        LetFingersTake(true);
    }

    private void DipIn()
    {
        SceneObject.SetParent(_home);
        _group.Order = 0;
        _waterline.Enabled = true;
    }

    /// <summary>At once, as the finger's tap follows.</summary>
    private void SlipBack()
    {
        _hand.Stay();
        DipIn();
        Transform.LocalPosition = _place;
        _soup.Active = false;
    }

    /// <summary>Lets fingers take the ladle. While they can't, they reach the bowl behind it.</summary>
    private void LetFingersTake(bool mayTake)
    {
        _isFree.SetState(mayTake);
        Get<Collider>()!.Enabled = mayTake;
    }
}
