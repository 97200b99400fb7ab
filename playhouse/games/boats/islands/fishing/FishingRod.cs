namespace Playhouse.Games.Boats;

/// <summary>Goes with the hand that holds it.</summary>
public sealed class FishingRod : Component
{
    internal FishingHero _fishingHero = null!;

    private Transform? _rodPosition;
    private Transform? _initialParent;
    private Vector3 _initialLocalPosition;
    private Quaternion _initialRotation;
    private Vector3 _initialScale;

    protected override void OnWake()
    {
        _initialParent = Transform.Parent;
        (_initialLocalPosition, _initialRotation, _initialScale) = (Transform.LocalPosition, Transform.LocalRotation, Transform.Scale);
    }

    protected override void OnLateFrame()
    {
        if (_rodPosition.Alive() is { } hand)
            Transform.SetPositionXY(hand.Position);
    }

    public void Initialize()
    {
        _rodPosition = _fishingHero.fishingRodPosition?.rodPosition;
        Transform.LocalRotation = Quaternion.Identity;
    }

    public void ResetObject()
    {
        _rodPosition = null;
        Transform.SetParent(_initialParent);
        (Transform.LocalPosition, Transform.LocalRotation, Transform.Scale) = (_initialLocalPosition, _initialRotation, _initialScale);
    }
}
