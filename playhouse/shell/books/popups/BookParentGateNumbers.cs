using System.Globalization;

namespace Playhouse.Shell;

/// <summary>Keeps small children out by a sum with three answers. One wrong tap closes it.</summary>
public sealed class BookParentGateNumbers : Popup
{
    private const int _answersCount = 3;

    /// <summary>The only gate in use, that of the fair's languages, sets another one each time.</summary>
    internal int _number1 = 10;

    /// <summary>The largest sum.</summary>
    internal int _maxValue = 19;

    /// <summary>The largest wrong answer.</summary>
    internal int _maxAnswerValue = 40;
    internal Label _questionText = null!;

    /// <summary>Each lies on a button of its own.</summary>
    internal Label[] _answerTexts = [];
    internal float[] _xPosition = [450, 0, -450];

    private readonly int[] _answers = new int[_answersCount];
    private int _number2;
    private Action? onSuccess;
    private Action? onFail;

    private int Sum => _number1 + _number2;

    public void Show(Action? onSuccess) => Show(onSuccess, null);

    public void Show(Action? onSuccess, Action? onFail)
    {
        if (!GateLock.TryPass() || !TryShow(onComplete: null))
            return;
        (this.onSuccess, this.onFail) = (onSuccess, onFail);
        SetExercise();
    }

    /// <summary>Closed without an answer, it tells nobody.</summary>
    public override void Hide()
    {
        onSuccess = onFail = null;
        base.Hide();
    }

    /// <param name="label">On the answer that was tapped.</param>
    public void CheckAnswer(Label label)
    {
        if (!GateLock.TryPass())
            return;
        var (succeeded, failed) = (onSuccess, onFail);
        (onSuccess, onFail) = (null, null);
        var isRight = int.Parse(label.Text, CultureInfo.InvariantCulture) == Sum;
        GateLock.NoteAnswer(isRight);
        if (isRight)
        {
            Hide();
            succeeded?.Invoke();
        }
        else
        {
            failed?.Invoke();
            Hide();
        }
    }

    private void SetExercise()
    {
        _number2 = Chance.Range(1, _maxValue - _number1 + 1);
        for (var i = 0; i < _answersCount; i++)
        {
            int answer;
            do
                answer = Chance.Range(_number1, _maxAnswerValue + 1);
            while (answer == Sum || _answers.Contains(answer));
            _answers[i] = answer;
        }
        _answers[0] = Sum;

        _questionText.Text = $"{_number1} + {_number2} =";
        _xPosition.Shuffle();
        for (var i = 0; i < _answersCount; i++)
        {
            _answerTexts[i].Text = _answers[i].ToString(CultureInfo.InvariantCulture);
            var button = _answerTexts[i].SceneObject.GetAbove<PressedButton>()!.Transform;
            button.LocalPosition = button.LocalPosition with { X = _xPosition[i] };
        }
    }
}
