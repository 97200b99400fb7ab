using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The place of the plate, to which pancakes and bottles come.</summary>
internal sealed class PlateStand : PileStand<Plate>
{
    /// <summary>Leads bottles to the top of the pile.</summary>
    internal readonly RotatorToTargetData _aim = new() { _speed = 11 };

    /// <summary>Where drops fall that miss the plate.</summary>
    internal ConfigurePositionInBounds _around = null!;

    /// <summary>Raised when an empty plate was touched, and nothing is about to land on it.</summary>
    internal readonly SceneEvent _lacksPancakes = new();

    private int _bottlesAtWork;

    /// <summary>Whether the plate was tapped while pancakes or sauce were still on their way.</summary>
    private bool _isCalled;

    public Plate Plate => Current;

    public override void Renew()
    {
        _isCalled = false;
        base.Renew();
        Aim();
    }

    /// <summary>Counts a bottle that was tapped, and is on its way to squirt.</summary>
    public void AwaitBottle() => _bottlesAtWork++;

    /// <summary>Stops counting a bottle that has squirted.</summary>
    public void ReleaseBottle()
    {
        _bottlesAtWork--;
        ServeIfCalled();
    }

    /// <summary>Serves the plate once all pancakes and toppings on their way have landed.</summary>
    public void Serve()
    {
        _isCalled = PiecesOnTheirWay > 0 || _bottlesAtWork > 0;
        if (!_isCalled && !Plate.IsEmpty)
            Plate._delivery.FlyToGuest();
    }

    public void CheckPancakes()
    {
        if (Plate.IsEmpty && PiecesOnTheirWay == 0)
            _lacksPancakes.Raise();
    }

    public void Aim() => _aim._targetPosition = Plate.Top;

    private protected override Tween Fetch(SceneObject pancake, Vector2 place) => pancake.Get<Pancake>()!.LeapTo(place);

    private protected override void Receive()
    {
        base.Receive();
        ServeIfCalled();
    }

    private void ServeIfCalled()
    {
        if (_isCalled)
            Serve();
    }
}
