using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A cone from its first ball to the last lick.</summary>
internal sealed class Cone : Component
{
    internal ConfigurableObjectsStack _stack = null!;
    internal BaseOverlaidPiece _piece = null!;
    internal Dish _dish = null!;
    internal ObjectIdentifier _identifier = null!;

    /// <summary>What the child takes hold of, and what the cone is pulled after.</summary>
    internal Carriable _hand = null!;
    internal SequencedDelayedAnimationPlayer _licks = null!;
    internal StackReactionDispatcher _reaction = null!;

    private const float CatchUpTime = 0.12f;

    private Vector2 _home;

    protected override void OnWake()
    {
        _home = Transform.Position;
        _hand._pickedUp.Add(_dish.PickUp);
        _hand._letGo.Add(_ => LetGo());
        _dish._refused.Add(GoHome);
        _dish._served.Add(BeEaten);
    }

    /// <summary>Where the next ball is to be let go.</summary>
    /// <param name="further">How many others are on their way.</param>
    public Vector2 PlaceFor(int further) => _home + new Vector2(0, Balls.Step * (_stack.GetObjectsStack().Count + further + 1) + 0.35f);

    public void FlyToGuest()
    {
        if (_dish.IsOnItsWay)
            return;
        _hand.Enabled = false;
        _dish.FlyToGuest();
    }

    /// <summary>The tower trails the hand: it is judged once it is there.</summary>
    private void LetGo()
    {
        _hand.Stay();
        _hand.Enabled = false;
        Delay(_dish.LetGo, CatchUpTime);
    }

    private void GoHome()
    {
        _hand.Enabled = true;
        _hand.Home = _home;
    }

    private void BeEaten(SceneObject guest)
    {
        _piece.DisableOverlay();
        Get<SortingGroup>()!.Order = IceCreamOrders.Served;
        _reaction.Freeze(guest);
        _licks.BeginScale();
    }
}
