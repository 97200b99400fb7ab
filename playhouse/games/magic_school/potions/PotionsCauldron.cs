namespace Playhouse.Games.MagicSchool;

/// <summary>Takes the fruits in. The last right one makes the potion, a wrong one spoils it.</summary>
public sealed partial class PotionsCauldron : Component
{
    /// <summary>The sorting order of a fruit that falls in.</summary>
    internal const int OrderBehindRim = 21;

    private const int IsMade = -1;
    private static readonly NameId _correct = "correct";
    private static readonly NameId _wrong = "wrong";

    /// <summary>The place above the rim to which fruits fly first.</summary>
    internal Transform _beforeDropPos = null!;
    internal Transform _insidePos = null!;
    internal Animator _cauldronAnimator = null!;

    /// <summary>Shown when the potion is made.</summary>
    internal SceneObject _magicFVX = null!;

    /// <summary>Shown when it is spoiled.</summary>
    internal SceneObject _wrongPotion = null!;

    internal readonly SceneEvent FruitsDropInCauldron = new();
    internal readonly SceneEvent Boiling = new();
    internal readonly SceneEvent StopBoiling = new();
    internal readonly SceneEvent FinalMagic = new();
    internal readonly SceneEvent CoollectedAll = new();
    internal readonly SceneEvent WrongFruit = new();
    internal readonly SceneEvent WrongPotion = new();

    private PatternType _targetPattern;
    private int _collectedFruitsCount;
    private bool _isSpoiled;

    /// <summary>Fruits that are still missing; -1 once the potion is made.</summary>
    public int targetPatternsCount { get; private set; }

    protected override void OnStart()
    {
        ListenUntilDestroyed(Signals.Get<PotionsTargetPotionColorSignal>(), GetPotionColor);
        ListenUntilDestroyed(Signals.Get<PotionsResetTheGameSignal>(), ResetCauldron);
        ListenUntilDestroyed(Signals.Get<SetTargetPatternSignal>(), GetTargetPatternAndAmount);
        ListenUntilDestroyed(Signals.Get<DropFruitSignal>(), DropInside);
        ListenUntilDestroyed(MSScenesManager.instance?.LoadSceneCompleted, ResetCauldron);
    }

    public void GetTargetPatternAndAmount(PatternType pattern, int count)
    {
        _targetPattern = pattern;
        targetPatternsCount = count;
    }

    /// <summary>The fruit counts at once, and shows what it does when it has landed.</summary>
    public void DropInside(PotionsFruit fruit)
    {
        GetGameState(fruit);
        fruit.MoveToPosition(_beforeDropPos.Position, 0.6f, () =>
        {
            fruit.SetSortingOrder(OrderBehindRim);
            fruit.MoveToPosition(_insidePos.Position, 0.3f, () => Land(fruit));
        });
    }

    public void ResetCauldron()
    {
        _isSpoiled = false;
        _collectedFruitsCount = 0;
        ClearSoup();
        _cauldronAnimator.Reset();
        _magicFVX.Active = _wrongPotion.Active = false;
    }

    /// <summary>Called by the clip of a potion that is made.</summary>
    public void OnRightPotionAnimationEnd()
    {
        FinalMagic.Raise();
        _magicFVX.Active = true;
    }

    /// <summary>Called by the clip of a spoiled potion.</summary>
    public void OnWrongPotionAnimationEnd()
    {
        WrongPotion.Raise();
        _wrongPotion.Active = true;
    }

    private void GetGameState(PotionsFruit fruit)
    {
        if (fruit.patternType == _targetPattern)
        {
            _collectedFruitsCount++;
            targetPatternsCount--;
            if (targetPatternsCount > 0)
                return;
        }
        Signals.Get<DragEnabledSignal>().Dispatch(false);
    }

    private void Land(PotionsFruit fruit)
    {
        FruitsDropInCauldron.Raise();
        if (_isSpoiled || targetPatternsCount == IsMade)
            return;
        if (fruit.patternType != _targetPattern)
        {
            Spoil();
            return;
        }
        ColorSoup();
        if (targetPatternsCount == 0)
            Complete();
    }

    private void Complete()
    {
        targetPatternsCount = IsMade;
        CoollectedAll.Raise();
        _cauldronAnimator.Set(_correct);
        Signals.Get<HideTutorialSignal>().Dispatch();
        Signals.Get<PotionsAddElementCountSignal>().Dispatch();
        Signals.Get<HideTutorialButtonSignal>().Dispatch();
    }

    private void Spoil()
    {
        _isSpoiled = true;
        _collectedFruitsCount = targetPatternsCount = 0;
        WrongFruit.Raise();
        Signals.Get<HideTutorialSignal>().Dispatch();
        SpoilSoup();
        _cauldronAnimator.Set(_wrong);
        Signals.Get<HideTutorialButtonSignal>().Dispatch();
    }
}
