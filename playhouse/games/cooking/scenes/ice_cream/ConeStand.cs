namespace Playhouse.Games.Cooking;

/// <summary>Has a cone ready: as soon as one is served, there is the next.</summary>
internal sealed class ConeStand : Component
{
    internal Func<Cone> _make = null!;

    private int _ballsOnTheirWay;

    public Cone Cone { get; private set; } = null!;

    protected override void OnWake() => PutCone();

    /// <summary>Lets a ball come to where it will lie.</summary>
    public void Call(SceneObject ball) => ball.Get<Ball>()!.FlyTo(Cone.PlaceFor(_ballsOnTheirWay++)).OnDone(() => _ballsOnTheirWay--);

    private void PutCone()
    {
        Cone = _make();
        Cone._dish._served.Add(_ => PutCone());
    }
}
