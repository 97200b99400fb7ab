namespace Playhouse.Games.Planes;

/// <summary>A train that comes from either side, and more often from the left.</summary>
public sealed class CandyTrainAnimation : Component
{
    internal NameId _startSide = "StartSide";

    private Animator _trainAnimator = null!;

    protected override void OnWake() => _trainAnimator = Get<Animator>()!;

    protected override void OnEnable()
    {
        _trainAnimator.Reset();
        _trainAnimator.Set(_startSide, Chance.Range(-1f, 2) < 0 ? -1 : 1);
    }
}
