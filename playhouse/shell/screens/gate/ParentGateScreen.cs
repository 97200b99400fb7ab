namespace Playhouse.Shell;

/// <summary>
/// Asks a sum that small children can't do. Each showing ends with one report: the answer that closed it, or that it was left
/// without one.
/// </summary>
public class ParentGateScreen : BaseScreen
{
    private static readonly PerRun<ParentGateScreen?> _reporting = new();

    internal ParentGateView _view = null!;
    internal ParentGateButtonsColorMode _buttonsColorMode;
    internal Color[] _answerColors = [Color.Parse("#fbb500"), Color.Parse("#ff7e00")];
    internal Color _rightAnswerColor = Color.Parse("#33bb13");
    internal Sprite?[] _answerSprites = [];
    internal Sprite? _rightAnswerSprite;
    internal int _firstNumberMinValue = 1;
    internal int _firstNumberMaxValue = 9;
    internal int _secondNumberMinValue = 1;
    internal int _secondNumberMaxValue = 9;

    /// <summary>A wrong answer brings a new sum instead of closing the gate.</summary>
    internal bool _mayUpdateOnFail;

    private ParentGateNumbers _parentGateNumbers = null!;

    /// <summary>Locked: it was answered or left, or is not yet shown.</summary>
    private bool isClickToAnswer = true;

    /// <summary>Wrong answers of this showing that brought a new sum.</summary>
    public int FailTriesCount { get; private set; }

    protected override void OnEnable() => Begin();

    protected override void OnShow()
    {
        // One that was still fading out is not enabled anew, and its sum has been tried.
        if (isClickToAnswer)
            Begin();
        isClickToAnswer = false;
    }

    protected override void OnDismissed() => CloseParentGate();

    public void CheckAnswer(Label textAtButton)
    {
        if (int.TryParse(textAtButton.Text, out var answer))
            CompleteQuiz(answer);
        else
            Log.Info("not right text in parent gate answer buttons");
    }

    /// <summary>Reports that it is left without an answer; hiding it is for others.</summary>
    public void CloseParentGate()
    {
        if (isClickToAnswer)
            return;
        isClickToAnswer = true;
        Report(Signals.Get<ParentGateCloseSignal>().Dispatch);
    }

    /// <summary>For listeners: all gates share their signals, and several may be open.</summary>
    internal static bool IsOtherReporting(BaseScreen? own) => _reporting.Value is { } gate && gate != own;

    protected virtual void OnQuizComplete(bool isPassed) => Signals.Get<ParentalGatePassedSignal>().Dispatch(isPassed);

    private void Begin()
    {
        RefreshParentGate();
        FailTriesCount = 0;
    }

    private void RefreshParentGate()
    {
        _parentGateNumbers = new ParentGateNumbers(
            _firstNumberMinValue, _firstNumberMaxValue, _secondNumberMinValue, _secondNumberMaxValue);
        var row = _parentGateNumbers.GenerateValues(_view.AnswersAmount);
        _view.SetQuestionText(_parentGateNumbers.FirstNumber, _parentGateNumbers.SecondNumber);
        for (var i = 0; i < row.Length; i++)
            _view.SetAnswerText(i, $"{row[i]}");

        if (_buttonsColorMode is ParentGateButtonsColorMode.RightAnswerColorTint or ParentGateButtonsColorMode.RandomColorTint)
            Deal(row, _answerColors, _rightAnswerColor, _view.SetAnswerColor);
        else
            Deal(row, _answerSprites, _rightAnswerSprite, _view.SetAnswerSprite);
    }

    private void Deal<TLook>(int[] row, TLook[] wrong, TLook right, Action<int, TLook> show)
    {
        List<TLook> looks = [.. wrong.Shuffle()];
        looks.Insert(_buttonsColorMode is ParentGateButtonsColorMode.RandomColorTint or ParentGateButtonsColorMode.RandomSpriteChange
            ? Chance.Range(0, looks.Count + 1)
            : row.FindIndex(_parentGateNumbers.IsRightAnswer), right);
        for (var i = 0; i < row.Length; i++)
            show(i, looks[i]);
    }

    private void CompleteQuiz(int answer)
    {
        if (isClickToAnswer || !GateLock.TryPass())
            return;
        var isPassed = _parentGateNumbers.IsRightAnswer(answer);
        GateLock.NoteAnswer(isPassed);
        if (isPassed || !_mayUpdateOnFail)
        {
            isClickToAnswer = true;
            Signals.Get<HideActiveScreenSignal>().Dispatch();
        }
        else
        {
            RefreshParentGate();
            FailTriesCount++;
        }
        Report(() => OnQuizComplete(isPassed));
    }

    private void Report(Action dispatch)
    {
        var outer = _reporting.Value;
        _reporting.Value = this;
        try
        {
            dispatch();
        }
        finally
        {
            _reporting.Value = outer;
        }
    }
}
