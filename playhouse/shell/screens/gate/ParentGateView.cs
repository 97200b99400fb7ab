namespace Playhouse.Shell;

/// <summary>Shows a gate's sum and its answers.</summary>
public class ParentGateView : Component
{
    internal Label _questionText = null!;
    internal Label[] _answerTexts = [];
    internal Image[] _answerImages = [];

    /// <summary>Where buttons have a grey side below their face: it takes the same color.</summary>
    internal Image[] _answerSides = [];

    public int AnswersAmount => _answerTexts.Length;

    public virtual void SetQuestionText(int firstNumber, int secondNumber) => _questionText.Text = $"{firstNumber}+{secondNumber}=";

    public virtual void SetAnswerText(int index, string text) => _answerTexts[index].Text = text;

    public virtual void SetAnswerColor(int index, Color color)
    {
        _answerImages[index].Color = color;
        _answerSides.ElementAtOrDefault(index)?.Color = color;
    }

    public virtual void SetAnswerSprite(int index, Sprite? sprite) => _answerImages[index].Sprite = sprite;
}
