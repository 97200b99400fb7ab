namespace Playhouse.Shell;

/// <summary>Keeps small children out: three digits that are written as words have to be typed.</summary>
public sealed class ParentGate : Popup
{
    private const int DIGIT_COUNT = 3;

    internal Label lblQuestion = null!;
    internal Label lblAnswer = null!;

    private readonly int[] _rnd = new int[DIGIT_COUNT];
    private readonly int[] _res = new int[DIGIT_COUNT];
    private int _curentNumber = -1;
    private Action<bool>? actionResult;

    protected override void OnEnable() => Draw();

    /// <param name="result">Gets true when it was passed, false when it was closed.</param>
    public override void Show(Action<bool>? result)
    {
        Draw();
        Show(result, static _ => { });
    }

    public void Show(Action<bool>? result, Action<bool>? onComplete)
    {
        actionResult = result;
        base.Show(onComplete);
    }

    public override void Hide(Action? onComplete)
    {
        base.Hide(onComplete);
        lblQuestion.Text = lblAnswer.Text = "";
        Answer(isPassed: false);
    }

    public void BtnDigitClick(int digit)
    {
        _res[++_curentNumber] = digit;
        ShowTexts();
        if (_curentNumber < DIGIT_COUNT - 1)
            return;
        if (!_res.AsSpan().SequenceEqual(_rnd))
        {
            Draw();
            return;
        }
        base.Hide(null);
        Answer(isPassed: true);
    }

    private void Draw()
    {
        _curentNumber = -1;
        for (var i = 0; i < DIGIT_COUNT; i++)
            _rnd[i] = Chance.Range(0, 10);
        ShowTexts();
    }

    private void ShowTexts()
    {
        lblQuestion.Text = string.Concat(_rnd.Select(WordOf));
        lblAnswer.Text = string.Join(' ', _res.Take(_curentNumber + 1));
    }

    /// <summary>Green once it was typed, with the comma behind it.</summary>
    private string WordOf(int digit, int place)
    {
        var word = Languages.Text($"{digit}") + (place < DIGIT_COUNT - 1 ? ", " : "");
        return place <= _curentNumber && _res[place] == digit ? $"<color=#129700>{word}</color>" : word;
    }

    private void Answer(bool isPassed)
    {
        var asked = actionResult;
        actionResult = null;
        asked?.Invoke(isPassed);
    }
}
