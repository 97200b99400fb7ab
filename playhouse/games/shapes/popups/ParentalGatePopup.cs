using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Keeps children out by a sum. One answer closes it, right or wrong.</summary>
public sealed class ParentalGatePopup : PopupForm
{
    public const string TypeName = "ParentalGate";

    internal int _number1 = 10;
    internal int _maxValue = 19;
    internal int _maxAnswerValue = 40;
    internal Label _questionText = null!;
    internal Label _answer1Text = null!;
    internal Label _answer2Text = null!;
    internal Label _answer3Text = null!;

    private readonly int[] _answers = new int[3];
    private int _number2;

    public EventHandlers<ParentalGatePopup> AccessGrantedEvent { get; } = new();
    public EventHandlers<ParentalGatePopup> AccessDeniedEvent { get; } = new();

    private int Sum => _number1 + _number2;

    /// <returns>Null when it is there already, or gates are shut for now.</returns>
    public static ParentalGatePopup? Ask() => GateLock.TryPass() ? Show<ParentalGatePopup>(TypeName) : null;

    /// <summary>Shows a form to whoever passes the gate.</summary>
    /// <param name="formName">The name of the popup behind the gate.</param>
    /// <param name="deactivateAction">Runs once that popup has gone.</param>
    public static void Show(string formName, Action? deactivateAction = null) =>
        Ask()?.OnAccessGrantedAction(() => PopupForm.Show(formName)?.OnDeactivateAction(deactivateAction));

    protected override void OnDispose()
    {
        ForgetHandlers();
        base.OnDispose();
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        OnUpdateState();
    }

    protected override void OnUpdateState()
    {
        base.OnUpdateState();
        GenerateValues();
        SetValues();
    }

    public ParentalGatePopup OnAccessGrantedAction(Action action)
    {
        AccessGrantedEvent.Add(_ => action());
        return this;
    }

    public ParentalGatePopup OnAccessDeniedAction(Action action)
    {
        AccessDeniedEvent.Add(_ => action());
        return this;
    }

    /// <param name="textAtButton">The text of the answer that was tapped.</param>
    public void CheckAnswer(Label textAtButton)
    {
        // Two fingers may tap two answers at once.
        if (!IsOpen || !GateLock.TryPass())
            return;
        var isRight = int.TryParse(textAtButton.Text, out var answer) && answer == Sum;
        GateLock.NoteAnswer(isRight);
        if (isRight)
            CompleteQuiz();
        else
            FailQuiz();
    }

    public void CompleteQuiz()
    {
        Hide();
        AccessGrantedEvent.RaiseOnce(this);
        ForgetHandlers();
    }

    public void FailQuiz()
    {
        AccessDeniedEvent.RaiseOnce(this);
        ForgetHandlers();
        Hide();
    }

    private void GenerateValues()
    {
        _number2 = Chance.Range(1, _maxValue - _number1 + 1);
        foreach (ref var answer in _answers.AsSpan())
        {
            int drawn;
            do
                drawn = Chance.Range(_number1, _maxAnswerValue + 1);
            while (_answers.Contains(drawn));
            answer = drawn;
        }
        if (!_answers.Contains(Sum))
            _answers[Chance.Range(0, _answers.Length)] = Sum;
    }

    private void SetValues()
    {
        _questionText.Text = $"{_number1} + {_number2} =";
        _answer1Text.Text = $"{_answers[0]}";
        _answer2Text.Text = $"{_answers[1]}";
        _answer3Text.Text = $"{_answers[2]}";
    }

    private void ForgetHandlers()
    {
        AccessGrantedEvent.Clear();
        AccessDeniedEvent.Clear();
    }
}
