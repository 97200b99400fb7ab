namespace Playhouse.Games.MagicSchool;

/// <summary>A fruit on the table, with another pattern for each potion.</summary>
public sealed class PotionsFruit : Component
{
    /// <summary>Stands for the sorting order that the fruit has on the table.</summary>
    internal const int StartOrder = -1000;

    /// <summary>Shows the pattern.</summary>
    internal SpriteRenderer _pattern = null!;

    private SortingGroup _sortingGroup = null!;
    private int _startSortingOrder;
    private Vector3 _startPosition;
    private Tween? _tweenSequence;

    /// <summary>Whether the fruit is in the cauldron, or flies there.</summary>
    public bool isInsideCauldron { get; set; }

    public PatternType patternType { get; set; }

    protected override void OnWake()
    {
        _sortingGroup = Get<SortingGroup>()!;
        _startSortingOrder = _sortingGroup.Order;
        _startPosition = Transform.Position;
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<PotionsResetTheGameSignal>(), ResetFruit);

    public void SetSortingOrder(int order) => _sortingGroup.Order = order == StartOrder ? _startSortingOrder : order;

    /// <summary>Ends the move before, which then doesn't arrive.</summary>
    public void MoveToPosition(Vector3 position, float seconds, Action? onComplete = null)
    {
        Stay();
        _tweenSequence = Transform.MoveTo(position, seconds).Ease(Ease.Linear).OnDone(onComplete);
    }

    /// <summary>Brings the fruit back to its place on the table.</summary>
    public void MoveToPosition(float seconds) => MoveToPosition(_startPosition, seconds, () => SetSortingOrder(StartOrder));

    /// <summary>Stops the fruit where it is, as when a finger takes it.</summary>
    public void Stay() => _tweenSequence?.Kill();

    public void SetUpFruit(Sprite sprite) => _pattern.Sprite = sprite;

    public void ResetFruit()
    {
        isInsideCauldron = false;
        patternType = PatternType.nothing;
        MoveToPosition(0.1f);
        SetSortingOrder(StartOrder);
    }
}
