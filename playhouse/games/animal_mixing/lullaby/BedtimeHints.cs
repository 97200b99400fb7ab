namespace Playhouse.Games.AnimalMixing;

/// <summary>Has the hand pull the blanket, then the lamp's cord.</summary>
internal sealed class BedtimeHints : TutorialHints<Transform>
{
    internal LullabyController _controller = null!;
    internal TutorialDrag _hand = null!;

    // Where the hand takes hold, and how far it pulls.
    internal Transform _blanket = null!;
    internal Vector2 _blanketWay;
    internal Transform _cord = null!;
    internal Vector2 _cordWay;

    protected override bool KnowsStep => GameWithLoadableAssetInitializer.Instance.IsPassTutorial;

    protected override Transform? NextTarget() => !_controller.IsCovered ? _blanket : !_controller.IsLightOff ? _cord : null;

    protected override void Show(Transform handle)
    {
        _hand.end = (Vector2)handle.Position + (handle == _blanket ? _blanketWay : _cordWay);
        _hand.PlayFingerAnimation(handle);
    }

    protected override void Hide() => _hand.StopFingerTutorial();
}
