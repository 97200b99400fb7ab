/*
 * Plays one sequence at a time, held in _tweenSequence: a reset that shrinks the scroll to nothing
 * and moves it back to zero, or a show that presents the formula. A picked potion starts a reset,
 * jumps it to its end and then builds the show; the end of a round starts only the reset. When the
 * show is done it dispatches the signals that unlock dragging and the ready button, so one still
 * under way is killed, not finished.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>Presents the formula term by term, and then makes room for the crystals. Between two rounds it is hidden.</summary>
public sealed class CrystalsFormulaScroll : Component
{
    internal readonly SceneEvent FormulaMove = new();
    internal readonly SceneEvent FormulaShow = new();
    /// <summary>
    /// Raised three times in a show, as each term starts to pop up.
    /// </summary>
    internal readonly SceneEvent CrystalShowInFormula = new();

    /// <summary>The place at which the scroll stays while the child plays.</summary>
    internal Transform _scrollAwayPosition = null!;
    internal CrystalsPotion[] _potions = [];
    internal Transform _scrollPart1 = null!;
    internal Transform _scrollPart2 = null!;
    internal Transform _scrollPart3 = null!;
    internal Transform _plusSign1 = null!;
    internal Transform _plusSign2 = null!;
    internal Transform _equalSign = null!;

    /// <summary>Seconds of one step of a thing that pops up.</summary>
    private const float Pop = 0.1f;

    /// <summary>
    /// Stays null until a pick matches one of _potions; a pick without a match leaves the former
    /// value.
    /// </summary>
    private Transform? _currentPotion;
    private Sequence? _tweenSequence;

    protected override void OnWake() => Transform.Scale = Vector3.Zero;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<TargetPotionColorSignal>(), SetupScroll);
        ListenUntilDisabled(Signals.Get<StopCrystalsGameSignal>(), ResetScroll);
    }

    public void SetupScroll(PotionColor potionColor)
    {
        ResetScroll();
        if (Array.FindLast(_potions, potion => potion.color == potionColor) is { } potion)
            _currentPotion = potion.Transform;
        AnimateScroll();
    }

    public void ResetScroll()
    {
        // Finished, a show that is still under way would let the child play.
        _tweenSequence?.Kill();
        _tweenSequence = new Sequence()
            .Append(Scale(Transform, 0, 0.3f))
            .Join(Transform.MoveTo(Vector3.Zero, 0.3f).Ease(Ease.Linear))
            .OnDone(HideParts);
    }

    public void PlayFormulaMoveSound() => FormulaMove.Raise();

    /// <summary>
    /// Runs once the scroll itself has shrunk, so the parts don't vanish while it can still be
    /// seen. It covers every potion, since the one shown last may differ from the next.
    /// </summary>
    private void HideParts()
    {
        foreach (var potion in _potions)
            potion.Transform.Scale = Vector3.Zero;
        foreach (var part in (ReadOnlySpan<Transform>)[_scrollPart1, _scrollPart2, _scrollPart3, _plusSign1, _plusSign2, _equalSign])
            part.Scale = Vector3.Zero;
    }

    private void AnimateScroll()
    {
        // Completes the reset that SetupScroll has just begun, so that HideParts runs before
        // anything pops up and the shrinking doesn't compete with the growing. Called without that
        // reset, this could finish an older show and unlock play.
        _tweenSequence?.Finish();
        _tweenSequence = new Sequence()
            .Interval(0.5f)
            .Call(FormulaShow.Raise)
            .Append(Transform.ScaleTo(1.5f, 0.3f).Ease(Ease.OutSine))
            .Append(Transform.ScaleTo(1.2f, 0.2f).Ease(Ease.OutSine))
            .Interval(0.3f);

        // Each thing begins a step before the one in front of it has settled.
        PopUp(_scrollPart1, at: 1.3f);
        // Small by 1.5, large by 1.6, held until 1.7 and settled at 1.8 seconds.
        PopUp(_plusSign1, at: 1.4f, rest: Pop);
        PopUp(_scrollPart2, at: 1.6f);
        PopUp(_plusSign2, at: 1.7f, rest: Pop);
        PopUp(_scrollPart3, at: 1.9f);
        PopUp(_equalSign, at: 2);
        if (_currentPotion != null)
            PopUp(_currentPotion, at: 2.1f, small: 0.25f, large: 0.55f, settled: 0.416f);
        // These are the starting times of the three scroll parts above, and have to change along
        // with them.
        foreach (var at in (ReadOnlySpan<float>)[1.3f, 1.6f, 1.9f])
            _tweenSequence.InsertCall(at, CrystalShowInFormula.Raise);

        _tweenSequence
            .Interval(0.5f)
            .Call(PlayFormulaMoveSound)
            .Append(Transform.MoveTo(_scrollAwayPosition.Position, 1).Ease(Ease.InOutSine))
            .Join(Scale(Transform, 1, 1))
            .Ease(Ease.InSine)
            .OnDone(LetPlay);
    }

    /// <param name="rest">Seconds for which it stays large.</param>
    private void PopUp(Transform thing, float at, float small = 0.55f, float large = 1.3f, float settled = 1, float rest = 0) =>
        _tweenSequence!
            .Insert(at, Scale(thing, small, Pop))
            .Insert(at + Pop, Scale(thing, large, Pop))
            .Insert(at + 2 * Pop + rest, Scale(thing, settled, Pop));

    private static Tween Scale(Transform thing, float end, float seconds) => thing.ScaleTo(end, seconds).Ease(Ease.Linear);

    private static void LetPlay()
    {
        Signals.Get<CanDragSignal>().Dispatch(true);
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
    }
}
