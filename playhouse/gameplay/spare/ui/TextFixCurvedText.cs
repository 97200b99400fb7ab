namespace Playhouse.Gameplay;

/// <summary>Bends a label like <see cref="CurvedText"/>, but only when its owner says so.</summary>
public sealed class TextFixCurvedText : Component
{
    internal Label _textComponent = null!;
    internal Curve _vertexCurve = TextWarp.Arch();

    /// <summary>The curve's height in pixels, for each letter of the text.</summary>
    internal float _curveScale = 1;

    private Coroutine? _warp;

    /// <summary>Bends the present text or, while there is none, the next.</summary>
    public void StartWarp()
    {
        StopWarp();
        _warp = StartCoroutine(TextWarp.Bend(_textComponent, _vertexCurve, _curveScale));
    }

    /// <summary>Waits no longer for a text. What is bent stays so.</summary>
    public void StopWarp()
    {
        _warp?.Stop();
        _warp = null;
    }
}
