using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Has a plate ready: as soon as one is served, there is the next.</summary>
internal sealed class PlateStand : Component
{
    internal Func<Plate> _make = null!;

    /// <summary>Leads bottles to the top of the pile.</summary>
    internal readonly RotatorToTargetData _aim = new() { _speed = 11 };

    /// <summary>Where drops fall that miss it.</summary>
    internal ConfigurePositionInBounds _around = null!;

    /// <summary>An empty plate was touched, and nothing is about to land on it.</summary>
    internal readonly SceneEvent _lacksPancakes = new();

    private int _pancakesOnTheirWay;
    private int _bottlesAtWork;

    /// <summary>The child was quicker than the pancakes and their sauce.</summary>
    private bool _isCalled;

    public Plate Plate { get; private set; } = null!;

    protected override void OnWake() => PutPlate();

    /// <summary>Lets a pancake come to where it will lie.</summary>
    public void Call(SceneObject pancake) => pancake.Get<Pancake>()!.LeapTo(Plate.PlaceFor(_pancakesOnTheirWay++)).OnDone(() =>
    {
        _pancakesOnTheirWay--;
        ServeIfCalled();
    });

    /// <summary>It was tapped, and comes to squirt.</summary>
    public void AwaitBottle() => _bottlesAtWork++;

    /// <summary>It has squirted.</summary>
    public void ReleaseBottle()
    {
        _bottlesAtWork--;
        ServeIfCalled();
    }

    /// <summary>Once all pancakes are there that are in the air, and all that comes onto them.</summary>
    public void Serve()
    {
        _isCalled = _pancakesOnTheirWay > 0 || _bottlesAtWork > 0;
        if (!_isCalled && !Plate.IsEmpty)
            Plate._delivery.FlyToGuest();
    }

    public void CheckPancakes()
    {
        if (Plate.IsEmpty && _pancakesOnTheirWay == 0)
            _lacksPancakes.Raise();
    }

    public void Aim() => _aim._targetPosition = Plate.Top;

    private void ServeIfCalled()
    {
        if (_isCalled)
            Serve();
    }

    private void PutPlate()
    {
        _isCalled = false;
        Plate = _make();
        Plate._dish._served.Add(_ => PutPlate());
        Aim();
    }
}
