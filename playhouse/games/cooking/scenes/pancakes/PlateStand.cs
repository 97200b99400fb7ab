using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Has a plate ready: as soon as one is served, there is the next.</summary>
internal sealed class PlateStand : Component
{
    internal Func<Plate> _make = null!;

    /// <summary>Leads bottles to the top of the pile.</summary>
    internal RotatorToTargetData _aim = null!;

    /// <summary>Where drops fall that miss it.</summary>
    internal ConfigurePositionInBounds _around = null!;
    internal Action _showWhatIsMissing = null!;

    private int _pancakesOnTheirWay;

    /// <summary>The child was quicker than the pancakes.</summary>
    private bool _isCalled;

    public Plate Plate { get; private set; } = null!;

    private static GameplayPieceChannel Channel => Bus.GetChannel<GameplayPieceChannel>();

    protected override void OnWake() => PutPlate();

    protected override void OnEnable()
    {
        Channel.GetSignal<GameplayPieceChannel.OnGameplayPieceClicked>().AddListener(Call);
        Channel.GetSignal<GameplayPieceChannel.ToMainObjectPieceAdded>().AddListener(Aim);
        Channel.GetSignal<GameplayPieceChannel.PieceOverflowedSignal>().AddListener(Bounce);
    }

    protected override void OnDisable()
    {
        Channel.GetSignal<GameplayPieceChannel.OnGameplayPieceClicked>().RemoveListener(Call);
        Channel.GetSignal<GameplayPieceChannel.ToMainObjectPieceAdded>().RemoveListener(Aim);
        Channel.GetSignal<GameplayPieceChannel.PieceOverflowedSignal>().RemoveListener(Bounce);
    }

    /// <summary>Lets a pancake come to where it will lie.</summary>
    public void Call(SceneObject pancake) => pancake.Get<Pancake>()!.LeapTo(Plate.PlaceFor(_pancakesOnTheirWay++)).OnDone(() =>
    {
        _pancakesOnTheirWay--;
        if (_isCalled)
            Serve();
    });

    /// <summary>Once all pancakes are there that are in the air.</summary>
    public void Serve()
    {
        _isCalled = _pancakesOnTheirWay > 0;
        if (_isCalled)
            return;
        if (Plate.IsEmpty)
            _showWhatIsMissing();
        else
            Plate.FlyToGuest();
    }

    private void PutPlate()
    {
        Plate = _make();
        Plate._dish._served.Add(_ => PutPlate());
        Aim();
    }

    private void Aim() => _aim._targetPosition = Plate.Top;

    private void Bounce() => Plate.Bounce();
}
