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

    /// <summary>Somebody waits for its answer.</summary>
    internal bool IsAsking => actionResult != null;

    /// <param name="result">Gets true when it was passed, false when it was closed or may not open now.</param>
    public override void Show(Action<bool>? result) => Show(result, isShown =>
    {
        if (!isShown)
            result?.Invoke(false);
    });

    /// <param name="result">Gets true when it was passed, false when it was closed.</param>
    /// <param name="onComplete">Gets true when its entrance is over, and false at once when it may not open now.</param>
    public void Show(Action<bool>? result, Action<bool>? onComplete)
    {
        if (!GateLock.TryPass())
        {
            onComplete?.Invoke(false);
            return;
        }
        if (!TryShow(onComplete))
            return;
        actionResult = result;
        Draw();
    }

    public override void Hide(Action? onComplete)
    {
        base.Hide(onComplete);
        lblQuestion.Text = lblAnswer.Text = "";
        Answer(isPassed: false);
    }

    public void BtnDigitClick(int digit)
    {
        // It was answered, and is on its way out.
        if (_curentNumber == DIGIT_COUNT - 1 || !GateLock.TryPass())
            return;
        _res[++_curentNumber] = digit;
        ShowTexts();
        if (_curentNumber < DIGIT_COUNT - 1)
            return;
        var isRight = _res.AsSpan().SequenceEqual(_rnd);
        GateLock.NoteAnswer(isRight);
        if (!isRight)
        {
            Hide();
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
