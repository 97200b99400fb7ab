namespace Playhouse.Games.MagicSchool;

/// <summary>Counts the crystals on the plate, knows what is to be done next, and judges in the end.</summary>
public sealed class CrystalsFormula : Component
{
    /// <summary>A crystal is missing on the plate.</summary>
    public const int IsShort = -1;

    /// <summary>The plate holds what the formula asks for, and nothing else.</summary>
    public const int IsRight = 0;

    /// <summary>A crystal has to go back to the chest.</summary>
    public const int IsTooMuch = 1;

    public const int HasNoHint = 2;

    /// <summary>Crystals for which the plate has a place.</summary>
    internal int _placesOnPlate;

    /// <summary>A crystal has come onto the plate, or left it. With whether that was right.</summary>
    internal readonly SceneEvent<bool> _moved = new();

    private readonly List<DragObject> _addedWrongCrystals = [];
    private Term[] _terms = [];
    private bool _gameStarted;

    /// <summary>The next step, such as <see cref="IsShort"/>.</summary>
    public int formulaState { get; private set; } = HasNoHint;

    /// <summary>The crystal that is missing or too much.</summary>
    public DragObject? targetCrystal { get; private set; }

    private bool IsPlateFull => _addedWrongCrystals.Count + _terms.Sum(static term => term.Added.Count) >= _placesOnPlate;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ResetTheGameSignal>(), ResetFormula);
        ListenUntilDisabled(Signals.Get<CheckFormulaSignal>(), CheckIFCorrect);
        ListenUntilDisabled(Signals.Get<DropObjectInPlateSignal>(), GetObjectDroppedOnThePlate);
        ListenUntilDisabled(Signals.Get<RemoveObjectFromPlateSignal>(), GetCrystalRemovedFromPlate);
        ListenUntilDisabled(Signals.Get<TargetColorsAndAmountSignal>(), GetTargetColorsAndamounts);
        ListenUntilDisabled(Signals.Get<CheckFormulaStateSignal>(), FormulaState);
        ListenUntilDisabled(Signals.Get<CanDragSignal>(), CheckIfGameStarted);
    }

    public void GetTargetColorsAndamounts(TargetColors colors, TargetAmounts amounts) => _terms =
    [
        new(colors.targetColor1, amounts.targetAmount1, []),
        new(colors.targetColor2, amounts.targetAmount2, []),
        new(colors.targetColor3, amounts.targetAmount3, []),
    ];

    public void ResetFormula()
    {
        _addedWrongCrystals.Clear();
        foreach (var term in _terms)
            term.Added.Clear();
    }

    public void GetObjectDroppedOnThePlate(DragObject crystal)
    {
        var alike = CrystalsLike(crystal);
        alike.Add(crystal);
        _moved.Raise(alike.Count <= AmountOf(crystal.color));
    }

    public void GetCrystalRemovedFromPlate(DragObject crystal)
    {
        var alike = CrystalsLike(crystal);
        alike.Remove(crystal);
        _moved.Raise(alike.Count >= AmountOf(crystal.color));
    }

    public void FormulaState(DragObject[] crystals)
    {
        (formulaState, targetCrystal) = FindNextStep(crystals);
        Signals.Get<FormulaStateSignal>().Dispatch(formulaState, targetCrystal);
        SetCheckMarkSignal();
    }

    public void SetCheckMarkSignal()
    {
        foreach (var (index, term) in _terms.Index())
            Signals.Get<SetCheckMarkSignal>().Dispatch(index + 1, term.IsExact);
    }

    /// <summary>A crystal of another color spoils the potion too, but lights no light.</summary>
    public void CheckIFCorrect()
    {
        foreach (var (index, term) in _terms.Index())
            if (!term.IsExact)
                Signals.Get<SetRedLightsSignal>().Dispatch(index + 1, true);
        var isCorrect = _addedWrongCrystals.Count == 0 && Array.TrueForAll(_terms, static term => term.IsExact);
        Signals.Get<IfFormulaCorrectSignal>().Dispatch(isCorrect);
    }

    public void ShowHintWithoutDelay()
    {
        if (_gameStarted)
            Signals.Get<ShowHintWithoutDelaySignal>().Dispatch(formulaState, targetCrystal);
    }

    private List<DragObject> CrystalsLike(DragObject crystal)
    {
        foreach (var term in _terms)
            if (term.Color == crystal.color)
                return term.Added;
        return _addedWrongCrystals;
    }

    private int AmountOf(DropObjectColor color) => _terms.Sum(term => term.Color == color ? term.Amount : 0);

    /// <summary>Looks at one term after the other, and last at what belongs to none of them.</summary>
    private (int State, DragObject? Crystal) FindNextStep(DragObject[] crystals)
    {
        // What is missing would find no place.
        if (IsPlateFull && FindTooMuch() is { } tooMuch)
            return (IsTooMuch, tooMuch);
        foreach (var term in _terms)
        {
            if (term.Added.Count > term.Amount)
                return (IsTooMuch, term.Added[0]);
            if (term.Added.Count < term.Amount)
                return Array.FindLast(crystals, crystal => crystal.color == term.Color && crystal.IsInChest) is { } missing
                    ? (IsShort, missing)
                    : (HasNoHint, null);
        }
        return _addedWrongCrystals is [var wrong, ..] ? (IsTooMuch, wrong) : (IsRight, null);
    }

    private DragObject? FindTooMuch()
    {
        foreach (var term in _terms)
            if (term.Added.Count > term.Amount)
                return term.Added[0];
        return _addedWrongCrystals.FirstOrDefault();
    }

    private void CheckIfGameStarted(bool canDrag) => _gameStarted = canDrag;

    private readonly record struct Term(DropObjectColor Color, int Amount, List<DragObject> Added)
    {
        public bool IsExact => Added.Count == Amount;
    }
}
